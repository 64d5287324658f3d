namespace Tessary.Platform.Scenes;

public sealed partial class Node
{
    private Vector2 localPosition, localScale = Vector2.One;
    private float localRotation, depth;
    private Matrix3x2 localToWorld;
    private bool worldIsStale = true;

    /// <summary>Where this node's pivot lies from the parent's pivot; y grows upwards.</summary>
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

    /// <summary>In degrees, counter-clockwise; not wrapped at 360.</summary>
    public float LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            InvalidateWorld();
        }
    }

    /// <summary>Distance from the viewer, added to the parent's; among equal sorting orders the nearer lies on top.</summary>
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
    /// The pivot's place in the world. Under an overlay canvas that is a screen pixel, counted from the bottom left.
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

    /// <summary>The product of the scales from the top of the scene down to here.</summary>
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

    /// <summary>A world point in this node's local coordinates; the origin while the node is scaled to nothing.</summary>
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

    // Below a stale node everything is stale already.
    private void InvalidateWorld()
    {
        if (worldIsStale)
            return;
        worldIsStale = true;
        foreach (var child in children)
            child.InvalidateWorld();
    }
}
