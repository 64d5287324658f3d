namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>
/// Shows a marker at each edge of a scroll view towards which the player can scroll. The "min" border is at the left or lower
/// edge.
/// </summary>
public sealed class ScrollRectBorders : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;
    [Wired] private readonly CanvasGroup minBorder = null!, maxBorder = null!;
    [Wired] private readonly float hideBelow = 0.01f;

    protected override void OnWake() => scrollRect.ValueChanged += OnScrolled;

    protected override void OnDestroy() => scrollRect.ValueChanged -= OnScrolled;

    private void OnScrolled(Vector2 position)
    {
        var axis = scrollRect.Horizontal ? Axis.Horizontal : Axis.Vertical;
        var canScroll = scrollRect.Content.Size.Along(axis) > scrollRect.Viewport.Size.Along(axis);
        minBorder.Alpha = canScroll && position.Along(axis) >= hideBelow ? 1 : 0;
        maxBorder.Alpha = canScroll && position.Along(axis) <= 1 - hideBelow ? 1 : 0;
    }
}
