/*
 * Plays effects on a progress bar when it restarts, while ordinary setup and progress calls do
 * nothing. Each target reacts to ResetProgress alone: one fades a group out and in, one hides the
 * elements and replays their entrance, and one moves a marker while it is shrunk to nothing.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Only reacts when the player has won a grand prize and the progress bar starts again from the beginning.</summary>
public abstract class ResettingProgressTarget : AbstractTheaterEventProgressTarget
{
    public override void SetupProgress(int currentProgress)
    {
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
    }
}

public sealed class TheaterEventFadeProgressElementsFullProgressTarget : ResettingProgressTarget
{
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly float fadeAwayDuration = 0.5f, delayFadeIn = 1, fadeInDuration = 1;

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        var sequence = new Sequence().For(this);
        if (fadeAwayDuration == 0)
            canvasGroup.Alpha = 0;
        else
            sequence.Insert(0, canvasGroup.TweenAlpha(0, fadeAwayDuration));
        // Counted from the start of the sequence: with 0.5 for fading away and a delay of 1, the
        // group fades in from 1.5 to 2.5 seconds.
        sequence.Insert(fadeAwayDuration + delayFadeIn, canvasGroup.TweenAlpha(1, fadeInDuration));
    }
}

/// <summary>Hides the progress bar's elements briefly when the bar starts again after a grand prize.</summary>
public sealed class TheaterEventRevealElementsOnResetProgressTarget : ResettingProgressTarget
{
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly Node container = null!;
    [Wired] private readonly float delayToReveal = 0.5f;

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        canvasGroup.Alpha = 0;
        Tween.After(delayToReveal, () =>
        {
            foreach (var element in container.GetAllInChildren<AbstractTheaterEventProgressBarElementComponent>())
            {
                // SetState overwrites IsActive, so the state is saved first. Going through false
                // makes a reached element see a change and play its OnReached animation again,
                // just as the group becomes visible.
                var wasActive = element.IsActive;
                element.SetState(false);
                element.SetState(wasActive);
            }

            canvasGroup.Alpha = 1;
        }).For(this);
    }
}

/// <summary>After a grand prize, moves a marker on the progress bar to its new place.</summary>
public sealed class TransformResetProgressTarget : ResettingProgressTarget
{
    [Wired] private readonly Node target = null!;
    [Wired] private readonly Vector2 startPosition;
    [Wired] private readonly float stepDuration = 0.25f;
    [Wired] private readonly Ease shrinkEase = Ease.Linear, growEase = Ease.Linear;

    private Sequence? sequence;

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        sequence?.Complete();
        // With no time for the animation, the marker is placed at once and its scale is left
        // alone.
        if (animationTime == 0 || stepDuration == 0)
        {
            Place();
            return;
        }

        // The move happens at scale 0, so the jump to the new place is not seen.
        sequence = new Sequence().For(this)
            .Append(target.TweenScale(0, stepDuration).WithEase(shrinkEase))
            .AppendCallback(Place)
            .Append(target.TweenScale(1, stepDuration).WithEase(growEase));
    }

    public override bool HasFinishedAnimation() => sequence?.IsPlaying != true;

    /// <summary>
    /// Reads Bar.Progress when it runs, after the shrinking, and not the value passed to
    /// ResetProgress. Progress counts from 1 and positions from 0, so progress 3 gives the position
    /// of index 2.
    /// </summary>
    private void Place() =>
        target.LocalPosition = Bar.Progress > 0 ? Bar.GetProgressElementPosition(Bar.Progress - 1) : startPosition;
}
