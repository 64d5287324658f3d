namespace Tessary.Client.Game.Events.Merge;

/// <summary>A position on the board and its content.</summary>
/// <param name="Content">The id of the piece.</param>
public sealed record MergeBoardCell(int Position, string? Content)
{
    private const string Empty = "empty", PlaceholderContent = "Placeholder";

    /// <summary>Whether the position is reserved for a new piece that the server has not sent yet.</summary>
    public bool IsPlaceholder { get; private init; }

    public bool IsEmpty => string.IsNullOrEmpty(Content) || IsCellMarkedAsEmpty(Content);

    public static MergeBoardCell Placeholder(int position) => new(position, PlaceholderContent) { IsPlaceholder = true };

    public static bool IsCellMarkedAsEmpty(string? content) => Empty.Equals(content, StringComparison.OrdinalIgnoreCase);
}
