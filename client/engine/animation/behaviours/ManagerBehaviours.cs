/*
 * Lets the states of an animator control the managers on its node. Each class holds the names and
 * settings for one manager call and makes it when its state is entered; the base class finds the
 * manager and skips the call if there is none. The parallax class differs: it only stores the
 * manager on entry and does its work in each update.
 */
namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class ExecuteMethodBehaviour : ManagerBehaviour<AnimatorMethodCallManager>
{
    /// <summary>
    /// A name without a set is logged as an error, while the other managers treat it as an empty
    /// set.
    /// </summary>
    public string MethodSetName { get; set; } = "";

    protected override void InternalOnStateEnter(AnimatorMethodCallManager manager) => manager.ExecuteMethodSet(MethodSetName);
}

public sealed class PauseAnimationBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    /// <summary>
    /// True sets the speed of the animators to 0 and false sets it to 1, so a different speed from
    /// before the pause is not restored.
    /// </summary>
    public bool IsPaused { get; set; }

    protected override void InternalOnStateEnter(AnimatorManager manager) =>
        manager.ChangePlaybackSpeed(AnimationSetName, IsPaused ? 0 : 1);
}

public sealed class PlayAnimationStateBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    public string AnimationStateName { get; set; } = "";

    /// <summary>
    /// Starts the whole set in one call and also enables animators that were disabled.
    /// </summary>
    protected override void InternalOnStateEnter(AnimatorManager manager) =>
        manager.PlayAllFromState(AnimationSetName, AnimationStateName);
}

/// <summary>Starts the animators of a set one after another, <see cref="Delay"/> seconds apart.</summary>
public sealed class PlayAnimationStateWithDelayBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    public string AnimationStateName { get; set; } = "";

    /// <summary>
    /// With three animators and a delay of 0.5, the second starts about half a second after the
    /// first, and the third about one second after it.
    /// </summary>
    public float Delay { get; set; }

    protected override void InternalOnStateEnter(AnimatorManager manager) =>
        manager.PlayAllFromStateWithDelays(AnimationSetName, AnimationStateName, Delay);
}

/// <summary>Scrolls a set of images while the animator is in this behaviour's state.</summary>
public sealed class PlayParallaxBehaviour : ManagerBehaviour<RawImageManager>
{
    /// <summary>
    /// Kept from the state's entry, because OnUpdate receives only the animator. It is null until a
    /// manager was found, and OnUpdate then moves nothing.
    /// </summary>
    private RawImageManager? rawImageManager;

    public string RawImageSetName { get; set; } = "";

    public bool IsRunning { get; set; }

    public override void OnUpdate(Animator animator)
    {
        // Checked in each update, so scrolling can be switched on and off while the state is
        // active.
        if (IsRunning)
            rawImageManager?.MoveLayers(RawImageSetName);
    }

    protected override void InternalOnStateEnter(RawImageManager manager) => rawImageManager = manager;
}

public sealed class PlaySkeletalAnimationBehaviour : ManagerBehaviour<SkeletalAnimationManager>
{
    public string SetName { get; set; } = "";

    public string AnimationName { get; set; } = "";

    public bool IsLooping { get; set; }

    protected override void InternalOnStateEnter(SkeletalAnimationManager manager) =>
        manager.Play(SetName, AnimationName, IsLooping);
}

public sealed class StopAllTimelinesBehaviour : ManagerBehaviour<SequencePlayerManager>
{
    /// <summary>
    /// Needs no set name, because it stops the players of all sets; StopTimelineBehaviour stops
    /// just one set.
    /// </summary>
    protected override void InternalOnStateEnter(SequencePlayerManager manager) => manager.StopAllDirectors();
}

public sealed class StopTimelineBehaviour : ManagerBehaviour<SequencePlayerManager>
{
    public string DirectorSetName { get; set; } = "";

    protected override void InternalOnStateEnter(SequencePlayerManager manager) => manager.StopDirector(DirectorSetName);
}

public sealed class TriggerAnimationBehaviour : ManagerBehaviour<AnimatorManager>
{
    public string AnimationSetName { get; set; } = "";

    public string TriggerName { get; set; } = "";

    protected override void InternalOnStateEnter(AnimatorManager manager) => manager.TriggerAll(AnimationSetName, TriggerName);
}
