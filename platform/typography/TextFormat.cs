namespace Tessary.Platform.Typography;

/// <summary>How a text is set in its box.</summary>
/// <param name="Size">The type size, in the box's units.</param>
public readonly record struct TextFormat(float Size)
{
    public Alignment Alignment { get; init; } = Alignment.TopLeft;

    /// <summary>Whether lines break at the box's width.</summary>
    public bool Wrap { get; init; } = true;

    /// <summary>Whether lines break only where the box ends, so that nothing jumps while somebody writes.</summary>
    public bool IsWritten { get; init; }

    /// <summary>The distance of lines, 1 being the usual.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>The size down to which the type shrinks until the text fits; null keeps the size.</summary>
    public float? SmallestSize { get; init; }

    /// <summary>Whether what does not fit is left out and marked by an ellipsis; otherwise it overflows.</summary>
    public bool Ellipsis { get; init; }
}
