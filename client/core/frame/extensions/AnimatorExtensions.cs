namespace Tessary.Client.Core.Frame.Extensions;

public static class AnimatorExtensions
{
    /// <summary>Returns the clip with this name. If there is none, reports an error and returns null.</summary>
    public static Clip? GetAnimationClip(this Animator animator, string animationClipName)
    {
        if (animator.Machine?.FindClip(animationClipName) is { } clip)
            return clip;
        ErrorTracking.RecordException(
            "AnimationClipNotFoundException",
            $"No animation clip with name {animationClipName} found in animator in scenenode {animator.Node.Name}");
        return null;
    }

    /// <summary>Sets the trigger immediately. If the animator is inactive, sets the trigger in the next frame instead.</summary>
    public static void PlayTrigger(this Animator animator, Component routineProvider, AnimatorKey trigger)
    {
        if (animator.IsActiveAndEnabled)
            animator.SetTrigger(trigger);
        else
            routineProvider.StartRoutine(SetTriggerNextFrame(animator, trigger));
    }

    private static IEnumerator SetTriggerNextFrame(Animator animator, AnimatorKey trigger)
    {
        yield return null;
        animator.SetTrigger(trigger);
    }
}
