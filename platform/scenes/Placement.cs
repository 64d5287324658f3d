namespace Tessary.Platform.Scenes;

/// <summary>How a node's rectangle hangs in its parent's; the members are explained on <see cref="Node"/>.</summary>
public readonly record struct Placement(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 SizeDelta)
{
    /// <summary>Covers the parent exactly.</summary>
    public static Placement Fill => new(Vector2.Zero, Vector2.One, new Vector2(0.5f), Vector2.Zero, Vector2.Zero);

    /// <summary>A fixed size, with anchors and pivot in the same spot: (0, 1) is the top left corner.</summary>
    public static Placement At(Vector2 anchor, Vector2 position, Vector2 size) => new(anchor, anchor, anchor, position, size);

    /// <summary>A fixed size around the parent's centre.</summary>
    public static Placement Centered(Vector2 size) => At(new Vector2(0.5f), Vector2.Zero, size);

    /// <summary>The same anchors and pivot, with the corners at these distances from the anchors.</summary>
    public Placement WithOffsets(Vector2 min, Vector2 max) =>
        this with { SizeDelta = max - min, Position = min + (max - min) * Pivot };
}
