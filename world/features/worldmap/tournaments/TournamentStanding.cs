namespace Tessary.World.Features;

/// <summary>What a fellowship has won, one document for each.</summary>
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
    /// What earlier tournaments left over, as far as there is room for it. The first did so before the world was made.
    /// </summary>
    public int Archive { get; set; } = 180;

    /// <summary>The totals of those that have ended, by their ids, for members who have yet to get their prizes.</summary>
    public Dictionary<int, int> Results { get; set; } = [];

    public int Total => Points.Values.Sum() + Spent;
}
