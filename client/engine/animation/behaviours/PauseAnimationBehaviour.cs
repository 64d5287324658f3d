/*
 * Sets the playback speed of a named animator set to 0 or 1 when the state is entered.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class PauseAnimationBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    public bool IsPaused { get; set; }

    protected override void InternalOnStateEnter(AnimatorManager manager) =>
        manager.ChangePlaybackSpeed(AnimationSetName, IsPaused ? 0 : 1);
}
