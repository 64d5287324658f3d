namespace Tessary.World.Features;

/// <summary>How far a player is in a season.</summary>
internal sealed class SeasonPlay
{
    /// <summary>The season's id; 0 while the player is in no season.</summary>
    public int Occasion { get; set; }

    public bool HasPass { get; set; }

    /// <summary>The levels whose reward was claimed, each with the index of the reward that the player picked.</summary>
    public Dictionary<int, int> Claimed { get; set; } = [];

    /// <summary>The day of the season to which the current daily quests belong, from 0; -1 before the first quests.</summary>
    public int Day { get; set; } = -1;

    public bool HasOpenedDailyChest { get; set; }

    /// <summary>The week of the season to which the current weekly quests belong, from 0; -1 before the first quests.</summary>
    public int Week { get; set; } = -1;

    /// <summary>The weekly quests that the player will get later. Each number is the id of a <see cref="QuestPlan"/>.</summary>
    public List<int> Queue { get; set; } = [];

    public int WeeklyCollected { get; set; }

    /// <summary>How many blessings the player has earned after reaching the last level of the season.</summary>
    public int BlessingsEarned { get; set; }
}
