namespace Tessary.Platform.Ui.Layouts;

/// <summary>A component that asks for a size for its node. Call <see cref="Layout.MarkDirty"/> when the answer changes.</summary>
public interface ILayoutElement
{
    /// <summary>
    /// For each value the highest priority that asks for one wins: graphics and groups have 0, a layout element 1.
    /// </summary>
    int LayoutPriority => 0;

    LayoutSize Measure(Axis axis);
}
