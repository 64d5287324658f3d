namespace Tessary.World.Features;

/// <summary>A player's board in a merge event.</summary>
internal sealed class MergeBoard
{
    public const int Width = 8, Size = 40;

    /// <summary>The pieces by position, from 1 to <see cref="Size"/>.</summary>
    public SortedDictionary<int, string> Pieces { get; set; } = [];

    public List<MergeOrder> Orders { get; set; } = [];

    public int Completed { get; set; }

    public int FreePosition() => Enumerable.Range(1, Size).FirstOrDefault(position => !Pieces.ContainsKey(position));
}

/// <param name="Kind">The order's index in <see cref="MergeTheme.Orders"/>.</param>
/// <param name="OpensAt">Players can complete the order only after this time, in Unix seconds.</param>
internal sealed record MergeOrder(int Kind, long OpensAt = 0);
