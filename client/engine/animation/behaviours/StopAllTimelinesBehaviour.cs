/*
 * Stops the directors through the SequencePlayerManager on state entry, without naming a set.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class StopAllTimelinesBehaviour : ManagerBehaviour<SequencePlayerManager>
{
    protected override void InternalOnStateEnter(SequencePlayerManager manager) => manager.StopAllDirectors();
}
