namespace Tessary.Platform.Geometry;

/// <summary>Converts an <see cref="Alignment"/> to numbers.</summary>
public static class Alignments
{
    /// <summary>
    /// The share of the free space that lies to the left of the content (x) and above the content (y): 0, 0.5 or 1.
    /// </summary>
    public static Vector2 FromTopLeft(this Alignment alignment) => new((int)alignment % 3 / 2f, (int)alignment / 3 / 2f);
}
