namespace Tessary.Platform.Ui.Layouts;

/// <summary>A component that asks for a size for its node. When that size changes, call <see cref="Layout.MarkDirty"/>.</summary>
public interface ILayoutElement
{
    /// <summary>
    /// If several components of a node ask for a size, the highest priority wins. Graphics and layout groups have priority 0, and
    /// a <see cref="LayoutElement"/> has 1 by default.
    /// </summary>
    int LayoutPriority => 0;

    LayoutSize Measure(Axis axis);
}
