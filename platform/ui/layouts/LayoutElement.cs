namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Overrides the sizes that its node asks for in a layout. A negative value leaves that size to the node's other components.
/// </summary>
public class LayoutElement : Component, ILayoutElement
{
    public float MinWidth { get; set => Change(ref field, value); } = -1;

    public float MinHeight { get; set => Change(ref field, value); } = -1;

    public float PreferredWidth { get; set => Change(ref field, value); } = -1;

    public float PreferredHeight { get; set => Change(ref field, value); } = -1;

    /// <summary>If width is left over, it is divided among the nodes in proportion to this weight.</summary>
    public float FlexibleWidth { get; set => Change(ref field, value); } = -1;

    /// <summary>If height is left over, it is divided among the nodes in proportion to this weight.</summary>
    public float FlexibleHeight { get; set => Change(ref field, value); } = -1;

    /// <summary>Whether the parent's layout group ignores the node, for example because it is a background or a badge.</summary>
    public bool IgnoreLayout { get; set => Change(ref field, value); }

    public int LayoutPriority { get; set => Change(ref field, value); } = 1;

    public virtual LayoutSize Measure(Axis axis) =>
        axis == Axis.Horizontal ? new(MinWidth, PreferredWidth, FlexibleWidth) : new(MinHeight, PreferredHeight, FlexibleHeight);

    protected override void OnEnable() => MarkDirty();

    protected override void OnDisable() => MarkDirty();

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (IsActiveAndEnabled)
            MarkDirty();
    }

    private void MarkDirty()
    {
        Layout.MarkDirty(Node);
        if (Node.Parent is { } parent)
            Layout.MarkDirty(parent);
    }
}
