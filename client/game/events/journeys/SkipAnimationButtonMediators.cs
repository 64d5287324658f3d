namespace Tessary.Client.Game.Events.Journeys;

/// <summary>A button that covers the event's window during an animation. A click skips the animation.</summary>
public abstract class BaseSkipAnimationButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button skipButton = null!;
    [Wired] private readonly Image? fadeImage;
    [Wired] private readonly Ease fadeInEase = Ease.InQuad;
    [Wired] private readonly float fadeInAlphaTarget = 0.3f, fadeOutAlphaTarget, fadeInTime = 1;

    private Tween? fade;

    public void Setup()
    {
        Hide();
        skipButton.RemoveAllListeners();
        skipButton.Clicked += FireSkipButtonSignal;
    }

    public void Hide()
    {
        skipButton.Interactable = false;
        skipButton.Node.SetActive(false);
    }

    public void FadeIn()
    {
        skipButton.Interactable = true;
        skipButton.Node.SetActive(true);
        if (fadeImage is null)
            return;
        fade?.Kill();
        fadeImage.Color = fadeImage.Color with { A = fadeOutAlphaTarget };
        fade = fadeImage.TweenAlpha(fadeInAlphaTarget, fadeInTime).WithEase(fadeInEase);
    }

    protected virtual void FireSkipButtonSignal()
    {
    }
}

public sealed class SkipAnimationButtonMediator : BaseSkipAnimationButtonMediator
{
    [Inject] private readonly SkipEventAnimationSignal.Trigger skipped = null!;

    protected override void FireSkipButtonSignal() => skipped.Fire();

    [Inject]
    private void Listen(StartedEventAnimationSignal started, FinishedEventAnimationSignal finished)
    {
        Subscribe(started, FadeIn);
        Subscribe(finished, Hide);
    }
}

public sealed class ScrollingBackgroundSkipAnimationButtonMediator : BaseSkipAnimationButtonMediator
{
    [Inject] private readonly ScrollingBackgroundAnimationSkipButtonPressedSignal.Trigger skipped = null!;

    protected override void FireSkipButtonSignal() => skipped.Fire();

    [Inject]
    private void Listen(ScrollingBackgroundAnimationStartedSignal started, ScrollingBackgroundAnimationFinishedSignal finished)
    {
        Subscribe(started, FadeIn);
        Subscribe(finished, Hide);
    }
}
