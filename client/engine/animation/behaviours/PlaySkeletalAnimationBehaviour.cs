/*
 * Starts a named animation on a named skeletal set when the state is entered, and passes on
 * whether it should loop.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class PlaySkeletalAnimationBehaviour : ManagerBehaviour<SkeletalAnimationManager>
{
    public string SetName { get; set; } = "";

    public string AnimationName { get; set; } = "";

    public bool IsLooping { get; set; }

    protected override void InternalOnStateEnter(SkeletalAnimationManager manager) =>
        manager.Play(SetName, AnimationName, IsLooping);
}
