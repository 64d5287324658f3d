namespace Tessary.Platform.Geometry;

/// <summary>Computes with an <see cref="Alignment"/>.</summary>
public static class Alignments
{
    /// <summary>The share of spare room that lies left of and above the content: 0, a half or 1.</summary>
    public static Vector2 FromTopLeft(this Alignment alignment) => new((int)alignment % 3 / 2f, (int)alignment / 3 / 2f);
}
