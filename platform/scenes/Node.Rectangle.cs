namespace Tessary.Platform.Scenes;

// Every node has a rectangle. By default, it fills the parent's rectangle. Outside the UI, parents have no size, so the rectangle
// is only a point.
public sealed partial class Node
{
    private Placement placement = Placement.Fill;

    /// <summary>Anchors, pivot, position and size together. Setting them in one go is faster than one by one.</summary>
    public Placement Placement
    {
        get => placement;
        set
        {
            if (placement == value)
                return;
            placement = value;
            UpdateRectangle();
        }
    }

    /// <summary>The lower left anchor, as a fraction of the parent's rectangle.</summary>
    public Vector2 AnchorMin
    {
        get => placement.AnchorMin;
        set => Placement = placement with { AnchorMin = value };
    }

    /// <summary>The upper right anchor, as a fraction of the parent's rectangle.</summary>
    public Vector2 AnchorMax
    {
        get => placement.AnchorMax;
        set => Placement = placement with { AnchorMax = value };
    }

    /// <summary>
    /// The point around which the node turns and scales, as a fraction of the node's size: (0, 0) is the lower left corner.
    /// </summary>
    public Vector2 Pivot
    {
        get => placement.Pivot;
        set => Placement = placement with { Pivot = value };
    }

    /// <summary>
    /// The distance from the anchors to the pivot. If the two anchors differ, the distance is measured from a point between them.
    /// The pivot decides which point: if the pivot is the centre of the node, for example, the point is midway.
    /// </summary>
    public Vector2 AnchoredPosition
    {
        get => placement.Position;
        set => Placement = placement with { Position = value };
    }

    /// <summary>The node's size minus the distance between its anchors. If both anchors are equal, this is the size.</summary>
    public Vector2 SizeDelta
    {
        get => placement.SizeDelta;
        set => Placement = placement with { SizeDelta = value };
    }

    /// <summary>The lower left corner, relative to the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - SizeDelta * Pivot;
        set => Placement = placement.WithOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner, relative to the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - Pivot);
        set => Placement = placement.WithOffsets(OffsetMin, value);
    }

    /// <summary>The rectangle in local coordinates, whose origin is the pivot.</summary>
    public Rect Rect { get; private set; }

    public Vector2 Size => Rect.Size;

    /// <summary>The rectangle's bounding box in world coordinates. On an overlay canvas, these are screen pixels.</summary>
    public Rect WorldRect => Rect.Transformed(LocalToWorld);

    private Rect ParentRect => above?.Rect ?? default;

    private Vector2 AnchorPoint => ParentRect.Min + ParentRect.Size * (AnchorMin + (AnchorMax - AnchorMin) * Pivot);

    /// <summary>Sets the size of the node, regardless of its anchors.</summary>
    public void SetSize(Vector2 size) => SizeDelta = size - ParentRect.Size * (AnchorMax - AnchorMin);

    private void UpdateRectangle()
    {
        var position = AnchorPoint + AnchoredPosition;
        if (position != localPosition)
        {
            localPosition = position;
            InvalidateWorld();
        }

        var size = ParentRect.Size * (AnchorMax - AnchorMin) + SizeDelta;
        var rect = new Rect(-size * Pivot, size);
        if (rect == Rect)
            return;
        Rect = rect;
        for (var i = 0; i < children.Count; i++)
            children[i].UpdateRectangle();
        if (IsActiveInHierarchy)
            Layout.MarkResized(this);
        Notify(Hook.SizeChanged);
    }
}
