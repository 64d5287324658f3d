namespace Tessary.Client.Engine.Ui.Scrolling;

public sealed class ScrollViewAnimator : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;

    /// <summary>Glides that far to the right, at most to the content's end, and that far down.</summary>
    public void AnimateScroll(float x, float y, float seconds)
    {
        var content = scrollRect.Content;
        var end = Math.Min(scrollRect.Viewport.Size.X - content.Size.X, 0);
        content.KillTweens();
        content.TweenAnchoredPosition(
            new Vector2(Math.Max(content.AnchoredPosition.X - x, end), content.AnchoredPosition.Y + y), seconds);
    }
}
