namespace Tessary.Platform.Scenes;

// Every node has a rectangle. A new one fills its parent, so outside the UI, where no parent has a size, it is a point.
public sealed partial class Node
{
    private Placement placement = Placement.Fill;

    /// <summary>Anchors, pivot, position and size in one; cheaper than setting them one by one.</summary>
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

    /// <summary>The point that is positioned, scaled and turned around, as a fraction of the own rectangle.</summary>
    public Vector2 Pivot
    {
        get => placement.Pivot;
        set => Placement = placement with { Pivot = value };
    }

    /// <summary>
    /// The pivot's offset from the anchors. If the two anchors differ, the offset starts at a point between them: midway, for
    /// example, if the pivot is the centre of the node.
    /// </summary>
    public Vector2 AnchoredPosition
    {
        get => placement.Position;
        set => Placement = placement with { Position = value };
    }

    /// <summary>How much larger than the span of its anchors the node is; with joined anchors, its size.</summary>
    public Vector2 SizeDelta
    {
        get => placement.SizeDelta;
        set => Placement = placement with { SizeDelta = value };
    }

    /// <summary>The lower left corner, seen from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - SizeDelta * Pivot;
        set => Placement = placement.WithOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner, seen from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - Pivot);
        set => Placement = placement.WithOffsets(OffsetMin, value);
    }

    /// <summary>The rectangle in local coordinates, where the pivot is the origin. It follows the anchors at once.</summary>
    public Rect Rect { get; private set; }

    public Vector2 Size => Rect.Size;

    /// <summary>The upright box around the rectangle in the world; under an overlay canvas, in screen pixels.</summary>
    public Rect WorldRect => Rect.Transformed(LocalToWorld);

    private Rect ParentRect => above?.Rect ?? default;

    private Vector2 AnchorPoint => ParentRect.Min + ParentRect.Size * (AnchorMin + (AnchorMax - AnchorMin) * Pivot);

    /// <summary>Gives the node that size, whatever its anchors.</summary>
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
