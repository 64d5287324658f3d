namespace Tessary.Platform.Typography;

/// <summary>How a text is laid out in its box.</summary>
/// <param name="Size">The font size, in the box's units.</param>
public readonly record struct TextFormat(float Size)
{
    public Alignment Alignment { get; init; } = Alignment.TopLeft;

    /// <summary>Whether lines break at the box's width.</summary>
    public bool Wrap { get; init; } = true;

    /// <summary>
    /// Whether a user is typing the text. If not, lines may break early, so that the last line has more than one word. During
    /// typing, this would make words jump from line to line. Has no effect on centred text.
    /// </summary>
    public bool IsBeingTyped { get; init; }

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
