namespace Tessary.Client.Game.Events.Merge;

/// <summary>What a position of the board holds; most positions without anything have no cell at all.</summary>
/// <param name="Content">The id of the piece.</param>
public sealed record MergeBoardCell(int Position, string? Content)
{
    private const string Empty = "empty", PlaceholderContent = "Placeholder";

    /// <summary>A piece is on its way here.</summary>
    public bool IsPlaceholder { get; private init; }

    public bool IsEmpty => string.IsNullOrEmpty(Content) || IsCellMarkedAsEmpty(Content);

    public static MergeBoardCell Placeholder(int position) => new(position, PlaceholderContent) { IsPlaceholder = true };

    public static bool IsCellMarkedAsEmpty(string? content) => Empty.Equals(content, StringComparison.OrdinalIgnoreCase);
}
