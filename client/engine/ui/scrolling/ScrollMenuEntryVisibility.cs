namespace Tessary.Client.Engine.Ui.Scrolling;

public abstract class MenuEntryScrollListener : Component
{
    [Wired] private readonly MenuEntryScrollHighlightComponent scrollEntry = null!;

    protected virtual void OnActiveElementChanged(int index) { }

    protected override void OnWake() => scrollEntry.OnActiveElementChanged += OnActiveElementChanged;

    protected override void OnDestroy() => scrollEntry.OnActiveElementChanged -= OnActiveElementChanged;
}

/// <summary>Fades a group in, and lets it be used, while one menu entry is highlighted.</summary>
public class ScrollMenuEntryVisibility : MenuEntryScrollListener
{
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly float duration = 1;
    [Wired] private readonly int activeIndex = -1;

    protected override void OnActiveElementChanged(int index)
    {
        canvasGroup.Interactable = canvasGroup.BlocksRaycasts = index == activeIndex;
        Fade(canvasGroup, index == activeIndex ? 1 : 0, duration);
    }

    protected virtual void Fade(CanvasGroup group, float alpha, float seconds)
    {
        group.KillTweens();
        group.TweenAlpha(alpha, seconds);
    }
}
