namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>
/// Jumps to the end of a vertical scroll view, and then scrolls smoothly until a given position is as near to the middle as
/// possible.
/// </summary>
public sealed class TargetSnapScrollView : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;
    [Wired] private readonly float scrollAnimationDuration = 1;

    public void SnapTo(Vector2 targetWorldPosition)
    {
        var content = scrollRect.Content;
        var height = scrollRect.Viewport.Size.Y;
        var fromBottom = content.ToLocal(targetWorldPosition).Y - content.Rect.YMin;
        content.KillTweens();

        // Scrolls to the target only to read the content's position there. Then jumps to the end and starts the animation.
        scrollRect.VerticalNormalizedPosition = Math.Clamp(
            (fromBottom - height / 2) / Math.Max(content.Size.Y - height, 1), 0, 1);
        var target = content.AnchoredPosition.Y;
        scrollRect.VerticalNormalizedPosition = 0;
        content.TweenAnchoredY(target, scrollAnimationDuration);
    }
}
