/*
 * Has the AnimatorManager play a named animation state on a whole animator set when this
 * behaviour's own state is entered.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class PlayAnimationStateBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    public string AnimationStateName { get; set; } = "";

    protected override void InternalOnStateEnter(AnimatorManager manager) =>
        manager.PlayAllFromState(AnimationSetName, AnimationStateName);
}
