namespace Tessary.Client.Engine.Ui.Scrolling;

public sealed class ScrollViewAnimator : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;

    /// <summary>
    /// Scrolls smoothly by <paramref name="x"/> to the right and <paramref name="y"/> down, but not beyond the right end.
    /// </summary>
    public void AnimateScroll(float x, float y, float seconds)
    {
        var content = scrollRect.Content;
        var end = Math.Min(scrollRect.Viewport.Size.X - content.Size.X, 0);
        content.KillTweens();
        content.TweenAnchoredPosition(
            new Vector2(Math.Max(content.AnchoredPosition.X - x, end), content.AnchoredPosition.Y + y), seconds);
    }
}
