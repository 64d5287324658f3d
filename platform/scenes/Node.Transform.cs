namespace Tessary.Platform.Scenes;

public sealed partial class Node
{
    private Vector2 localPosition, localScale = Vector2.One;
    private float localRotation, depth;
    private Matrix3x2 localToWorld;
    private bool worldIsStale = true;

    /// <summary>The position of this node's pivot, relative to the parent's pivot. The y axis points upwards.</summary>
    public Vector2 LocalPosition
    {
        get => localPosition;
        set => AnchoredPosition = value - AnchorPoint;
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            InvalidateWorld();
        }
    }

    /// <summary>The rotation in degrees, counter-clockwise. Can be more than 360.</summary>
    public float LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            InvalidateWorld();
        }
    }

    /// <summary>
    /// The distance from the viewer, relative to the parent. Among components with the same sorting order, the nearest is drawn
    /// on top.
    /// </summary>
    public float LocalDepth
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            InvalidateWorld();
        }
    }

    public float Depth
    {
        get
        {
            if (worldIsStale)
                UpdateWorld();
            return depth;
        }
    }

    /// <summary>
    /// The position of the pivot in world coordinates. On an overlay canvas, these are screen pixels from the lower left corner.
    /// </summary>
    public Vector2 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = above?.ToLocal(value) ?? value;
    }

    /// <summary>The rotation in the world, in degrees.</summary>
    public float Rotation
    {
        get => localRotation + (above?.Rotation ?? 0);
        set => LocalRotation = value - (above?.Rotation ?? 0);
    }

    /// <summary>The node's scale, multiplied by the scales of all its ancestors.</summary>
    public Vector2 WorldScale => above is null ? localScale : localScale * above.WorldScale;

    public ref readonly Matrix3x2 LocalToWorld
    {
        get
        {
            if (worldIsStale)
                UpdateWorld();
            return ref localToWorld;
        }
    }

    public Vector2 ToWorld(Vector2 localPoint) => Vector2.Transform(localPoint, LocalToWorld);

    /// <summary>
    /// Converts a point from world coordinates to this node's local coordinates. If the node's scale is 0, returns the origin.
    /// </summary>
    public Vector2 ToLocal(Vector2 worldPoint) =>
        Matrix3x2.Invert(LocalToWorld, out var inverse) ? Vector2.Transform(worldPoint, inverse) : Vector2.Zero;

    private void UpdateWorld()
    {
        var (sin, cos) = localRotation == 0 ? (0, 1) : float.SinCosPi(localRotation / 180);
        var local = new Matrix3x2(
            cos * localScale.X, sin * localScale.X, -sin * localScale.Y, cos * localScale.Y, localPosition.X, localPosition.Y);
        localToWorld = above is null ? local : local * above.LocalToWorld;
        depth = LocalDepth + (above?.Depth ?? 0);
        worldIsStale = false;
    }

    // Marks this node and its descendants as stale. The descendants of a stale node are marked already.
    private void InvalidateWorld()
    {
        if (worldIsStale)
            return;
        worldIsStale = true;
        foreach (var child in children)
            child.InvalidateWorld();
    }
}
