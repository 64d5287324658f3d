namespace Tessary.Platform.Scenes;

// Layout writes sizes into the same place as templates and code do, so the node remembers which of them came from layout.
public sealed partial class Node
{
    private Vector2 sizeByHand, sizeByLayout;

    /// <summary>Gives the node that width or height, whatever its anchors; the other axis stays as it is.</summary>
    public void SetSize(Axis axis, float size) =>
        SizeDelta = SizeDelta.With(axis, size - (ParentRect.Size * (AnchorMax - AnchorMin)).Along(axis));

    /// <summary>The fixed size that a template or code last gave it along that axis; 0 if it has none.</summary>
    internal float OwnSize(Axis axis)
    {
        if (Get<ContentSizeFitter>() is { Enabled: true } fitter && fitter.Fits(axis))
            return 0;
        var size = SizeDelta.Along(axis);
        if (size != sizeByLayout.Along(axis))
            sizeByHand = sizeByHand.With(axis, AnchorMin.Along(axis) == AnchorMax.Along(axis) ? Math.Max(size, 0) : 0);
        return sizeByHand.Along(axis);
    }

    /// <summary>Places it along one axis, at a distance from the parent's left or upper edge.</summary>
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
