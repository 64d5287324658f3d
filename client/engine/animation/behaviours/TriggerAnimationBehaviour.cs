/*
 * Passes a trigger to a named animator set on state entry, not to the animator that entered the
 * state.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class TriggerAnimationBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    public string TriggerName { get; set; } = "";

    protected override void InternalOnStateEnter(AnimatorManager manager) => manager.TriggerAll(AnimationSetName, TriggerName);
}
