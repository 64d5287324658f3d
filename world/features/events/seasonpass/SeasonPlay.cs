namespace Tessary.World.Features;

/// <summary>How far a player is in a season.</summary>
internal sealed class SeasonPlay
{
    /// <summary>The season's id; 0 before the first.</summary>
    public int Occasion { get; set; }

    public bool HasPass { get; set; }

    /// <summary>The levels whose reward was claimed, each with the index of the reward that the player picked.</summary>
    public Dictionary<int, int> Claimed { get; set; } = [];

    /// <summary>The day of the season, counted from 0, that the daily quests are of; -1 before the first.</summary>
    public int Day { get; set; } = -1;

    public bool HasOpenedDailyChest { get; set; }

    /// <summary>The week that the weekly quests are of.</summary>
    public int Week { get; set; } = -1;

    /// <summary>The weekly quests that are still to come, by their plans' ids.</summary>
    public List<int> Queue { get; set; } = [];

    public int WeeklyCollected { get; set; }

    /// <summary>How many blessings the experience beyond the last level has brought.</summary>
    public int BlessingsEarned { get; set; }
}
