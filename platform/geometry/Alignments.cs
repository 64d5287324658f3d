namespace Tessary.Platform.Geometry;

/// <summary>Converts an <see cref="Alignment"/> to numbers.</summary>
public static class Alignments
{
    /// <summary>How much of the free space lies to the left of the content and above it: 0, 0.5 or 1.</summary>
    public static Vector2 FromTopLeft(this Alignment alignment) => new((int)alignment % 3 / 2f, (int)alignment / 3 / 2f);
}
