namespace Tessary.Platform.Scenes;

/// <summary>The position and size of a node in its parent. The properties of <see cref="Node"/> explain each value.</summary>
public readonly record struct Placement(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 SizeDelta)
{
    /// <summary>The node covers its parent exactly.</summary>
    public static Placement Fill => new(Vector2.Zero, Vector2.One, new Vector2(0.5f), Vector2.Zero, Vector2.Zero);

    /// <summary>
    /// Returns a placement with a fixed size. Both anchors and the pivot are the same: (0, 1) is the top left corner.
    /// </summary>
    public static Placement At(Vector2 anchor, Vector2 position, Vector2 size) => new(anchor, anchor, anchor, position, size);

    /// <summary>Returns a placement with a fixed size in the centre of the parent.</summary>
    public static Placement Centered(Vector2 size) => At(new Vector2(0.5f), Vector2.Zero, size);

    /// <summary>Returns a copy whose lower left and upper right corners have the given distances from the anchors.</summary>
    public Placement WithOffsets(Vector2 min, Vector2 max) =>
        this with { SizeDelta = max - min, Position = min + (max - min) * Pivot };
}
