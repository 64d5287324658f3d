namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>Glides a vertical scroll view, always from its end, until a place of its content lies in the middle.</summary>
public sealed class TargetSnapScrollView : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;
    [Wired] private readonly float scrollAnimationDuration = 1;

    public void SnapTo(Vector2 targetWorldPosition)
    {
        var (content, height) = (scrollRect.Content, scrollRect.Viewport.Size.Y);
        var fromTop = content.Rect.YMax - content.ToLocal(targetWorldPosition).Y;
        var end = Math.Max(content.Size.Y - height, 0);
        content.KillTweens();
        content.AnchoredPosition = content.AnchoredPosition with { Y = end };
        content.TweenAnchoredY(Math.Min(fromTop - height / 2, end), scrollAnimationDuration);
    }
}
