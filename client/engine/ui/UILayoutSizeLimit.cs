namespace Tessary.Client.Engine.Ui;

/// <summary>Limits the size that its node asks for in a layout. A limit below 1 has no effect.</summary>
public sealed class UILayoutSizeLimit : Component, ILayoutElement
{
    private const int LAYOUT_PRIORITY = 2;

    [Wired] private readonly int maxWidth, maxHeight;

    public int LayoutPriority => LAYOUT_PRIORITY;

    public LayoutSize Measure(Axis axis)
    {
        var limit = axis == Axis.Horizontal ? maxWidth : maxHeight;
        if (limit < 1)
            return LayoutSize.None;
        var wish = Layout.Measure(Node, axis, belowPriority: LAYOUT_PRIORITY);
        return new LayoutSize(Math.Min(wish.Min, limit), Math.Min(wish.Preferred, limit));
    }

    protected override void OnEnable() => Layout.MarkDirty(Node);

    protected override void OnDisable() => Layout.MarkDirty(Node);
}
