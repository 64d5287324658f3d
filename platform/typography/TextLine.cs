namespace Tessary.Platform.Typography;

/// <summary>A line of a laid-out text. Distances are from the top left of the text's box.</summary>
/// <param name="Start">The index of its first character.</param>
/// <param name="End">The index after its last character, without the blanks or the break that end it.</param>
/// <param name="Width">Of those characters.</param>
/// <param name="Size">Of its largest type.</param>
public readonly record struct TextLine(int Start, int End, float Width, float Size)
{
    private const float Ascent = 0.92f, Descent = 0.28f;

    public float Left { get; init; }

    public float Top { get; init; }

    /// <summary>The same for all fonts, so that a borrowed character never moves a line.</summary>
    public float Height => Size * (Ascent + Descent);

    public float Baseline => Top + Size * Ascent;
}
