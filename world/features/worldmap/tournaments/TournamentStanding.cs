namespace Tessary.World.Features;

/// <summary>A fellowship's results in tournaments. Each fellowship has such a document.</summary>
[SavedAs("TournamentStanding")]
internal sealed class TournamentStanding
{
    public int Occasion { get; set; }

    /// <summary>Each member's points, also of those who have left.</summary>
    public Dictionary<int, int> Points { get; set; } = [];

    public Dictionary<int, int> Goblets { get; set; } = [];

    /// <summary>Points taken from the archive.</summary>
    public int Spent { get; set; }

    /// <summary>
    /// The points that earlier tournaments have left over, up to the archive's size. Every fellowship begins with some.
    /// </summary>
    public int Archive { get; set; } = 180;

    /// <summary>The totals of earlier tournaments, by their ids, for members who have yet to get their prizes.</summary>
    public Dictionary<int, int> Results { get; set; } = [];

    public int Total => Points.Values.Sum() + Spent;
}
