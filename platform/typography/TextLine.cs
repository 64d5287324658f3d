namespace Tessary.Platform.Typography;

/// <summary>A line of a laid-out text. Distances are from the top left of the text's box.</summary>
/// <param name="Start">The index of the line's first character.</param>
/// <param name="End">
/// The index after the line's last character. The line break does not count, nor do the spaces where a long line wraps.
/// </param>
/// <param name="Width">The width of the line's text.</param>
/// <param name="Size">The largest font size in the line.</param>
public readonly record struct TextLine(int Start, int End, float Width, float Size)
{
    private const float Ascent = 0.92f, Descent = 0.28f;

    public float Left { get; init; }

    public float Top { get; init; }

    /// <summary>The height is the same for all fonts. So a character from a fallback font never moves the line.</summary>
    public float Height => Size * (Ascent + Descent);

    public float Baseline => Top + Size * Ascent;
}
