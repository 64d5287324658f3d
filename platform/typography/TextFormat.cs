namespace Tessary.Platform.Typography;

/// <summary>How a text is set in its box.</summary>
/// <param name="Size">The font size, in the box's units.</param>
public readonly record struct TextFormat(float Size)
{
    public Alignment Alignment { get; init; } = Alignment.TopLeft;

    /// <summary>Whether lines break at the box's width.</summary>
    public bool Wrap { get; init; } = true;

    /// <summary>
    /// Whether a user is typing the text. In other texts, lines may break early to avoid a single word on the last line, which
    /// would make words jump about during typing. Has no effect on centred text.
    /// </summary>
    public bool IsWritten { get; init; }

    /// <summary>The distance between lines, as a multiple of the usual distance.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>
    /// The smallest font size to which the text shrinks until it fits the box. Null if the text must keep its size.
    /// </summary>
    public float? SmallestSize { get; init; }

    /// <summary>
    /// Whether text that does not fit the box is cut off and ends with an ellipsis. Otherwise it overflows the box.
    /// </summary>
    public bool Ellipsis { get; init; }
}
