/*
 * Has the SequencePlayerManager stop the directors under one set name when the state is entered.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class StopTimelineBehaviour : ManagerBehaviour<SequencePlayerManager>
{
    public string DirectorSetName { get; set; } = "";

    protected override void InternalOnStateEnter(SequencePlayerManager manager) => manager.StopDirector(DirectorSetName);
}
