namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// Covers an area while the game waits for the server. Blocks touches immediately, but becomes visible only if the wait is long.
/// </summary>
public sealed class BlockingSpinner : Component, IVeil
{
    private const float LOADING_BLOCKER_DELAY = 1, FADE_IN_DURATION = 2;

    private Tween? fadeInTween;

    private CanvasGroup Look => field ??= Node.GetOrAdd<CanvasGroup>();

    public bool IsShown() => Node.ActiveSelf;

    public void Show()
    {
        if (IsShown())
            return;
        Set(active: true, alpha: 0);
        fadeInTween = Look.TweenAlpha(1, FADE_IN_DURATION).WithDelay(LOADING_BLOCKER_DELAY).WithEase(Ease.InSine);
    }

    public void ShowImmediate() => Set(active: true, alpha: 1);

    public void Hide() => Set(active: false, alpha: 0);

    public void CleanUpTween()
    {
        fadeInTween?.Complete();
        fadeInTween = null;
    }

    private void Set(bool active, float alpha)
    {
        if (IsDestroyed)
            return;
        CleanUpTween();
        Look.Alpha = alpha;
        Node.SetActive(active);
    }
}
