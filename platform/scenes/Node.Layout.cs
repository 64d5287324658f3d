namespace Tessary.Platform.Scenes;

// Layout groups overwrite the size that a template or other code has set. So a node remembers that size for the next layout.
public sealed partial class Node
{
    private Vector2 sizeByHand, sizeByLayout;

    /// <summary>Sets the width or height of the node, regardless of its anchors.</summary>
    public void SetSize(Axis axis, float size) =>
        SizeDelta = SizeDelta.With(axis, size - (ParentRect.Size * (AnchorMax - AnchorMin)).Along(axis));

    /// <summary>
    /// The width or height that was set by a template or other code, but not by a layout group. 0 if the node has no fixed size
    /// along this axis.
    /// </summary>
    internal float OwnSize(Axis axis)
    {
        if (Get<ContentSizeFitter>() is { Enabled: true } fitter && fitter.Fits(axis))
            return 0;
        var size = SizeDelta.Along(axis);
        if (size != sizeByLayout.Along(axis))
            sizeByHand = sizeByHand.With(axis, AnchorMin.Along(axis) == AnchorMax.Along(axis) ? Math.Max(size, 0) : 0);
        return sizeByHand.Along(axis);
    }

    /// <summary>Sets the node's size along one axis, and its distance from the left or upper edge of the parent.</summary>
    internal void PlaceByLayout(Axis axis, float start, float size)
    {
        OwnSize(axis);
        sizeByLayout = sizeByLayout.With(axis, size);
        var (anchor, position) = axis == Axis.Horizontal ? (0, start + size * Pivot.X) : (1, -start - size * (1 - Pivot.Y));
        Placement = new Placement(
            AnchorMin.With(axis, anchor), AnchorMax.With(axis, anchor), Pivot,
            AnchoredPosition.With(axis, position), SizeDelta.With(axis, size));
    }
}
