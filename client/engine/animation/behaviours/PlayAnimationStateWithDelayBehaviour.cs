namespace Tessary.Client.Engine.Animation.Behaviours;

/// <summary>Starts the animators of a set one after another, <see cref="Delay"/> seconds apart.</summary>
public sealed class PlayAnimationStateWithDelayBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    public string AnimationStateName { get; set; } = "";

    public float Delay { get; set; }

    protected override void InternalOnStateEnter(AnimatorManager manager) =>
        manager.PlayAllFromStateWithDelays(AnimationSetName, AnimationStateName, Delay);
}
