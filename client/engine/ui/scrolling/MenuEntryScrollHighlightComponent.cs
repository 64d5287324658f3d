namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>
/// Highlights the menu entry of the section to which the player has scrolled. The sections are the children of a horizontal
/// scroll view's content.
/// </summary>
public sealed class MenuEntryScrollHighlightComponent : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;

    /// <summary>
    /// A section counts as reached when its left edge is at most this far to the right of the viewport's left edge, in viewport
    /// widths.
    /// </summary>
    [Wired] private readonly float highlightThreshold = 0.5f;

    /// <summary>One entry for each section, in the same order.</summary>
    [Wired] private readonly HighlightableMenuEntry[] menuEntries = [];

    private float[] childHighlightPositions = [];
    private int selectedIndex = -1;
    private float cachedContentWidth = -1, cachedViewPortWidth;

    /// <summary>Raised with the index of the highlighted entry.</summary>
    public event Action<int>? OnActiveElementChanged;

    /// <summary>
    /// Returns the normalised scroll position from which each section's menu entry is highlighted. If the content fits into the
    /// viewport, only the first entry can be highlighted.
    /// </summary>
    public static float[] CalculateHighlightPositions(
        IReadOnlyList<float> childLocalPositions, float viewPortWidth, float contentWidth, float highlightPosition) =>
    [
        .. childLocalPositions.Select((x, index) => contentWidth > viewPortWidth
            ? Math.Max(0, x - childLocalPositions[0] - viewPortWidth * highlightPosition) / (contentWidth - viewPortWidth)
            : index == 0 ? 0 : float.PositiveInfinity),
    ];

    public bool HasLatestChildPositions() => cachedContentWidth == scrollRect.Content.Size.X;

    protected override void OnStart()
    {
        OnScrolled(scrollRect.NormalizedPosition);
        scrollRect.ValueChanged += OnScrolled;
    }

    private void OnScrolled(Vector2 position)
    {
        if (!HasLatestChildPositions() || cachedViewPortWidth != scrollRect.Viewport.Size.X)
            UpdateChildPositions();
        var index = 0;
        while (index + 1 < childHighlightPositions.Length && position.X >= childHighlightPositions[index + 1])
            index++;
        if (index == selectedIndex)
            return;
        selectedIndex = index;
        for (var i = 0; i < menuEntries.Length; i++)
            menuEntries[i].SetHighlight(i == index);
        OnActiveElementChanged?.Invoke(index);
    }

    private void UpdateChildPositions()
    {
        cachedContentWidth = scrollRect.Content.Size.X;
        cachedViewPortWidth = scrollRect.Viewport.Size.X;
        childHighlightPositions = CalculateHighlightPositions(
            [.. scrollRect.Content.Children.Select(child => child.LocalPosition.X)],
            cachedViewPortWidth, cachedContentWidth, highlightThreshold);
        if (childHighlightPositions.Length != menuEntries.Length)
        {
            ErrorTracking.RecordException(
                "MenuEntryAndChildCountDoNotMatch",
                $"Menu entry count (${menuEntries.Length}) and child count (${childHighlightPositions.Length}) do not match.");
        }
    }
}
