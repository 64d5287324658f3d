namespace Tessary.Client.Engine.Ui.Lists;

public enum ScrollDirection
{
    Horizontal,
    Vertical,
}

/// <summary>
/// Turns a scroll view into a list of any length. Only the visible items and a few next to them have views. Scrolling reuses
/// these views for other items. The template must anchor the content to the top or left edge of the viewport.
/// </summary>
public sealed partial class RecyclerScrollview : Component, IDataSetChangeListener
{
    private const int DEFAULT_NUMBER_OF_INVISIBLE_ITEMS = 1;
    private const float DEFAULT_SPACING_BETWEEN_ITEMS = 20, SCROLL_TO_POSITION_BUFFER = 5;

    [Wired] private readonly ScrollView scrollViewRect = null!;
    [Wired] private readonly ScrollDirection scrollDirection = ScrollDirection.Vertical;
    [Wired] private readonly float focusOnItemOffset, startPadding, spacingBetweenSlots = DEFAULT_SPACING_BETWEEN_ITEMS;
    [Wired] private readonly int itemsToCreateOverSize = DEFAULT_NUMBER_OF_INVISIBLE_ITEMS;
    [Wired] private readonly bool shouldTrackActiveItem, isCenteredWhenShort;
    [Wired] private float endPadding;

    private IViewAdapter adapter = new EmptyViewAdapter();
    private int itemCount;
    private float currentTotalContentSize;
    private Routine? scrollToPositionRoutine;

    /// <summary>Raised when an item becomes the <see cref="ActiveItem"/>. The argument is the index of the item.</summary>
    public event Action<int>? OnActiveItemChanged;

    /// <summary>
    /// The index of the item in the middle of the viewport. Stays -1 if the list is empty, or if the template does not set
    /// <c>shouldTrackActiveItem</c>.
    /// </summary>
    public int ActiveItem { get; set; } = -1;

    public Node ViewPort => scrollViewRect.Viewport;

    public float ViewPortWidth => ViewPort.Size.X;

    private Node Content => scrollViewRect.Content;

    private Axis Axis => scrollDirection == ScrollDirection.Vertical ? Axis.Vertical : Axis.Horizontal;

    private float ViewSize => ViewPort.Size.Along(Axis);

    /// <summary>How far the list is scrolled from its start.</summary>
    private float ViewStart
    {
        get => Axis == Axis.Vertical ? Content.AnchoredPosition.Y : -Content.AnchoredPosition.X;
        set => Content.AnchoredPosition = Content.AnchoredPosition.With(Axis, Axis == Axis.Vertical ? value : -value);
    }

    /// <summary>
    /// Shows the items of another adapter. The list keeps its scroll position, unless the new list is too short.
    /// </summary>
    public void SetAdapter(IViewAdapter? newAdapter)
    {
        adapter.UnregisterDataSetChangeListener(this);
        RemoveAllViews();
        ClearPools();
        adapter = newAdapter ?? new EmptyViewAdapter();
        adapter.RegisterDataSetChangeListener(this);
        OnDataSetInvalidated();
    }

    /// <summary>Sets the space after the last item. Takes effect at the next <see cref="OnDataSetInvalidated"/>.</summary>
    public void SetEndPadding(int padding) => endPadding = padding;

    public float GetContentSizeWithoutPadding() => currentTotalContentSize - startPadding - endPadding;

    public void SetPosition(int itemIndex) => SetPositionAnchoredLayout(itemIndex, 0);

    public void SetToStart() => SetPosition(0);

    public void SetToEnd() => SetPosition(itemCount - 1);

    /// <summary>Jumps to an item, which then lies at the start of the viewport (0), at its end (1) or in between.</summary>
    public void SetPositionAnchoredLayout(int itemIndex, float anchorLerp)
    {
        if (itemCount == 0)
            return;
        StopScrollingToElement();
        ViewStart = AnchoredItemPosition(itemIndex, anchorLerp);
        FillList();
    }

    public void ScrollToPosition(int itemIndex, float animationDuration) =>
        ScrollToPositionAnchoredLayout(itemIndex, animationDuration, 0);

    /// <summary>
    /// Scrolls smoothly to the position to which <see cref="SetPositionAnchoredLayout"/> would jump. The scrolling starts in the
    /// next frame, and stops if the player drags the list.
    /// </summary>
    public void ScrollToPositionAnchoredLayout(int itemIndex, float animationDuration, float anchorLerp)
    {
        if (itemCount == 0)
            return;
        StopScrollingToElement();
        scrollToPositionRoutine = StartRoutine(Glide(itemIndex, animationDuration, anchorLerp));
    }

    public void StopScrollingToElement()
    {
        StopScrolling();
        scrollToPositionRoutine?.Stop();
    }

    public void StopScrolling() => scrollViewRect.StopMovement();

    public void OnDataSetChanged()
    {
        for (var i = firstItemIndex; i <= LastItemIndex; i++)
            OnItemChanged(i);
    }

    public void OnItemChanged(int itemIndex)
    {
        if (itemIndex >= firstItemIndex && itemIndex <= LastItemIndex)
            adapter.UpdateView(shown[itemIndex - firstItemIndex].View, itemIndex);
    }

    /// <summary>Fills the list again. The list stays scrolled to the same index.</summary>
    public void OnDataSetInvalidated()
    {
        Setup();
        var offset = itemCount > 0 ? ViewStart - firstVisible.Start : -startPadding;
        RemoveAllViews();
        ActiveItem = -1;
        itemCount = adapter.GetItemCount();
        currentTotalContentSize = (float)StartOf(itemCount) + endPadding;
        Content.SetSize(Axis, currentTotalContentSize);
        if (isCenteredWhenShort)
            Center();
        var index = Math.Clamp(firstVisible.Index, 0, Math.Max(itemCount - 1, 0));
        firstVisible = (index, StartOf(index));
        ViewStart = Reachable(firstVisible.Start + offset);
        FillList();
    }

    protected override void OnWake() => Setup();

    protected override void OnDestroy() => adapter.UnregisterDataSetChangeListener(this);

    // Centres a list that is shorter than the viewport. A longer list is anchored to the viewport's start, because `ViewStart` is
    // measured from there.
    private void Center()
    {
        Layout.RebuildNow(Node);
        var anchor = currentTotalContentSize < ViewSize ? 0.5f : Axis == Axis.Horizontal ? 0 : 1;
        (Content.AnchorMin, Content.AnchorMax) = (Content.AnchorMin.With(Axis, anchor), Content.AnchorMax.With(Axis, anchor));
        Content.Pivot = Content.Pivot.With(Axis, anchor);
        Content.SetSize(Axis, currentTotalContentSize);
    }

    private float SizeOf(int index) =>
        Axis == Axis.Vertical ? adapter.GetHeightForViewAtPosition(index) : adapter.GetWidthForViewAtPosition(index);

    private double StartOf(int index)
    {
        double start = startPadding;
        for (var i = 0; i < index; i++)
            start += SizeOf(i) + spacingBetweenSlots;
        return start;
    }

    private float Reachable(double position) => (float)Math.Clamp(position, 0, Math.Max(currentTotalContentSize - ViewSize, 0));

    private float AnchoredItemPosition(int index, float anchor)
    {
        Layout.RebuildNow(Node);
        index = Math.Clamp(index, 0, itemCount - 1);
        anchor = Math.Clamp(anchor, 0, 1);
        var position = StartOf(index) + anchor * (SizeOf(index) - ViewSize);
        return Reachable(Axis == Axis.Horizontal ? position - focusOnItemOffset * (1 - 2 * anchor) : position);
    }

    private IEnumerator Glide(int index, float duration, float anchor)
    {
        yield return null;
        if (itemCount == 0)
            yield break;
        var start = ViewStart;
        var target = AnchoredItemPosition(index, anchor);
        var time = 0f;
        while ((time += Time.Delta) < duration && Math.Abs(ViewStart - target) > SCROLL_TO_POSITION_BUFFER)
        {
            ViewStart = float.Lerp(start, target, time / duration);
            yield return null;
            if (scrollViewRect.IsDragging)
                yield break;
        }

        ViewStart = Reachable(target);
    }
}
