using Tessary.Client.Core.Libraries.Pools;

namespace Tessary.Client.Engine.Ui.Lists;

// Creates views for the visible items and a few items next to them. Views that are no longer needed are kept in pools for reuse.
public sealed partial class RecyclerScrollview
{
    private readonly Dictionary<int, ObjectPoolService<Node>> objectPoolsByType = [];
    private readonly List<(Node View, int Type)> shown = [];
    private int firstItemIndex, generation;

    // The first visible item and its position. The search for other items begins with this item, which keeps it fast in long
    // lists.
    private (int Index, double Start) firstVisible;

    // The parent of the pooled views. This node is as large as the viewport, so that a pooled row keeps its width and the layout
    // of its texts.
    private Node? spareViews;

    private int LastItemIndex => firstItemIndex + shown.Count - 1;

    private void Setup()
    {
        if (spareViews is not null)
            return;
        spareViews = new Node("spareViews", ViewPort);
        spareViews.SetActive(false);
        while (Content.Children is [.., var placeholder])
            placeholder.DestroyNow();
        scrollViewRect.ValueChanged += _ => FillList();
    }

    private void FillList()
    {
        if (itemCount == 0)
            return;
        FindFirstVisible();
        var spare = Math.Max(itemsToCreateOverSize, 1);
        var last = Math.Min(Math.Max(ItemAt(ViewStart + ViewSize) + spare, 2 * spare - 1), itemCount - 1);
        var first = Math.Max(Math.Min(firstVisible.Index - spare, last - 2 * spare + 1), 0);

        // First puts unneeded views back into the pools, so that the new items can reuse them.
        for (; shown.Count > 0 && firstItemIndex < first; firstItemIndex++)
            PoolView(0);
        while (shown.Count > 0 && LastItemIndex > last)
            PoolView(shown.Count - 1);
        if (shown.Count == 0)
            firstItemIndex = first;

        // Filling a row can make the adapter invalidate the list. In that case, the list has already been filled again, and
        // `generation` has changed. This method must then stop.
        var current = generation;
        while (current == generation && firstItemIndex > first)
            AddView(--firstItemIndex);
        while (current == generation && LastItemIndex < last)
            AddView(LastItemIndex + 1);
        if (shouldTrackActiveItem && current == generation)
            UpdateActiveItem();
    }

    private void FindFirstVisible()
    {
        var (index, start) = firstVisible;
        while (index > 0 && start - spacingBetweenSlots >= ViewStart)
            start -= SizeOf(--index) + spacingBetweenSlots;
        while (index < itemCount - 1 && start + SizeOf(index) < ViewStart)
            start += SizeOf(index++) + spacingBetweenSlots;
        firstVisible = (index, start);
    }

    /// <summary>
    /// The index of the item at a position, or the item count if the position lies behind the last item. The position must not
    /// lie before the first visible item. The gap after an item counts as part of that item.
    /// </summary>
    private int ItemAt(float position)
    {
        var (index, start) = firstVisible;
        while (index < itemCount && (start += SizeOf(index) + spacingBetweenSlots) <= position)
            index++;
        return index;
    }

    private void UpdateActiveItem()
    {
        var middle = ItemAt(ViewStart + ViewSize / 2);
        if (middle == itemCount || middle == ActiveItem)
            return;
        ActiveItem = middle;
        OnActiveItemChanged?.Invoke(middle);
    }

    private void AddView(int index)
    {
        var type = adapter.GetViewTypeAtPosition(index);
        var view = (objectPoolsByType.GetValueOrDefault(type) ?? AddPool(type)).GetObject()!;
        shown.Insert(index - firstItemIndex, (view, type));
        view.SetParent(Content);
        view.SiblingIndex = index - firstItemIndex;
        view.LocalScale = Vector2.One;
        Place(view, index);
        view.SetActive(true);
        view.Get<AlternatingRow>()?.SetIndex(index);
        adapter.UpdateView(view, index);
    }

    private void Place(Node view, int index)
    {
        var (at, start) = firstVisible;
        while (at > index)
            start -= SizeOf(--at) + spacingBetweenSlots;
        while (at < index)
            start += SizeOf(at++) + spacingBetweenSlots;
        view.LocalPosition = view.LocalPosition.With(Axis, Axis == Axis.Vertical
            ? Content.Rect.YMax - (float)start - SizeOf(index) * (1 - view.Pivot.Y)
            : Content.Rect.XMin + (float)start + SizeOf(index) * view.Pivot.X);
    }

    private ObjectPoolService<Node> AddPool(int type) => objectPoolsByType[type] = new(ObjectPoolType.AutoExpand)
    {
        FactoryMethod = () =>
            adapter.CreateView(type) ?? throw new InvalidOperationException($"{adapter} made no view of type {type} for {Node}."),
    };

    private void PoolView(int place)
    {
        var (view, type) = shown[place];
        shown.RemoveAt(place);
        view.SetActive(false);
        view.SetParent(spareViews);
        objectPoolsByType[type].AddObject(view);
    }

    private void RemoveAllViews()
    {
        generation++;
        while (shown.Count > 0)
            PoolView(shown.Count - 1);
    }

    private void ClearPools()
    {
        spareViews.RemoveAllChildren();
        objectPoolsByType.Clear();
    }
}
