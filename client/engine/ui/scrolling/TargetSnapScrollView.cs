namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>Glides a vertical scroll view, always from its end, until a place of its content lies in the middle.</summary>
public sealed class TargetSnapScrollView : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;
    [Wired] private readonly float scrollAnimationDuration = 1;

    public void SnapTo(Vector2 targetWorldPosition)
    {
        var (content, height) = (scrollRect.Content, scrollRect.Viewport.Size.Y);
        var fromBottom = content.ToLocal(targetWorldPosition).Y - content.Rect.YMin;
        content.KillTweens();

        // The places of both ends depend on where the content is anchored.
        scrollRect.VerticalNormalizedPosition = Math.Clamp(
            (fromBottom - height / 2) / Math.Max(content.Size.Y - height, 1), 0, 1);
        var target = content.AnchoredPosition.Y;
        scrollRect.VerticalNormalizedPosition = 0;
        content.TweenAnchoredY(target, scrollAnimationDuration);
    }
}
