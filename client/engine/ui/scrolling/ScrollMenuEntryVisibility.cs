/*
 * Relays each change of the highlighted menu entry to a subclass, which shows its controls if the
 * index is its own and hides them otherwise. Fade is virtual, so a subclass can change how the
 * group fades but not when.
 */
namespace Tessary.Client.Engine.Ui.Scrolling;

public abstract class MenuEntryScrollListener : Component
{
    [Wired] private readonly MenuEntryScrollHighlightComponent scrollEntry = null!;

    protected virtual void OnActiveElementChanged(int index) { }

    /// <summary>
    /// The highlight component raises its first event in its OnStart, so a later subscription would
    /// miss the initial entry.
    /// </summary>
    protected override void OnWake() => scrollEntry.OnActiveElementChanged += OnActiveElementChanged;

    protected override void OnDestroy() => scrollEntry.OnActiveElementChanged -= OnActiveElementChanged;
}

/// <summary>Shows a group of controls only while a certain menu entry is highlighted. Fades the group in and out.</summary>
public class ScrollMenuEntryVisibility : MenuEntryScrollListener
{
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly float duration = 1;
    /// <summary>
    /// Event indices start at 0, so the default of -1 matches no entry and the group stays hidden.
    /// </summary>
    [Wired] private readonly int activeIndex = -1;

    protected override void OnActiveElementChanged(int index)
    {
        // Input switches at once, while the alpha takes the whole duration to follow.
        canvasGroup.Interactable = canvasGroup.BlocksRaycasts = index == activeIndex;
        Fade(canvasGroup, index == activeIndex ? 1 : 0, duration);
    }

    protected virtual void Fade(CanvasGroup group, float alpha, float seconds)
    {
        // Stops a fade that is still running, so that two tweens do not compete for the alpha.
        group.KillTweens();
        group.TweenAlpha(alpha, seconds);
    }
}
