namespace Tessary.World.Features;

/// <summary>The results of one fellowship in its tournaments.</summary>
[SavedAs("TournamentStanding")]
internal sealed class TournamentStanding
{
    public int Occasion { get; set; }

    /// <summary>
    /// The points of each member in the current tournament, by player id. Members who have left the fellowship are included.
    /// </summary>
    public Dictionary<int, int> Points { get; set; } = [];

    public Dictionary<int, int> Goblets { get; set; } = [];

    /// <summary>How many points the fellowship has taken from its <see cref="Archive"/> for the current tournament.</summary>
    public int Spent { get; set; }

    /// <summary>
    /// Unused points of earlier tournaments. The fellowship can unlock chests with them. Every fellowship begins with some.
    /// </summary>
    public int Archive { get; set; } = 180;

    /// <summary>
    /// The fellowship's total points in earlier tournaments, by the tournaments' ids. Needed for members who have not received
    /// their prizes yet.
    /// </summary>
    public Dictionary<int, int> Results { get; set; } = [];

    public int Total => Points.Values.Sum() + Spent;
}
