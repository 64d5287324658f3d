namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>Scrolls a horizontal scroll view smoothly to a child of its content.</summary>
public sealed class TargetedScrollComponent : Component
{
    [Wired] private readonly ScrollView scrollRect = null!;
    [Wired] private readonly float scrollDuration = 1;

    private int targetIndex, scrolledIndex;
    private bool isReady;

    /// <summary>
    /// Scrolls to the child with this index. If the component is not awake yet, the scrolling begins when it starts.
    /// </summary>
    public void ScrollToChild(int index)
    {
        targetIndex = index;
        var children = scrollRect.Content.Children;
        if (!isReady || index < 0 || index >= children.Count)
            return;
        scrollRect.KillTweens();
        Layout.RebuildNow(Node);
        var scrollable = scrollRect.Content.Size.X - scrollRect.Viewport.Size.X;
        if (scrollable <= 0)
            return;
        scrolledIndex = index;
        var distance = children[index].LocalPosition.X - children[0].LocalPosition.X;
        scrollRect.TweenHorizontal(Math.Min(distance / scrollable, 1), scrollDuration);
    }

    protected override void OnWake() => isReady = true;

    protected override void OnStart()
    {
        if (targetIndex != scrolledIndex)
            ScrollToChild(targetIndex);
    }
}
