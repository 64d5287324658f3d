/*
 * Presents the player's season progress from an API record. Plain values are read from the record
 * on each access, while the two quest countdowns and the claimed levels are set once, at
 * construction.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

public interface ISeasonPassEventProperty
{
    RemainingTime NextDailyQuestsIn { get; }

    RemainingTime NextWeeklyQuestsIn { get; }

    int AvailableWeeklyQuestRerolls { get; }

    int WeeklyQuestsTotal { get; }

    int WeeklyQuestsCompleted { get; }

    /// <summary>Maps each claimed level to the index of the reward that the player chose.</summary>
    IReadOnlyDictionary<int, int> ClaimedLevels { get; }

    bool HasSeasonPass { get; }

    /// <summary>The price of the next level in diamonds.</summary>
    int PremiumNextLevel { get; }

    bool HasClaimedDailyChest { get; }

    /// <summary>
    /// Null if the record names no offer.
    /// </summary>
    string? SeasonPassOfferId { get; }
}

/// <summary>The player's progress in the season.</summary>
public sealed class SeasonPassEventProperty(SeasonPassPropertyVO vo) : ISeasonalEventProperty, ISeasonPassEventProperty
{
    /// <summary>
    /// The initializer runs once, so each read gives the RemainingTime made at construction. An
    /// expression body would build a new one from the same nextDailyQuestsIn on each read.
    /// </summary>
    public RemainingTime NextDailyQuestsIn { get; } = new(vo.nextDailyQuestsIn);

    public RemainingTime NextWeeklyQuestsIn { get; } = new(vo.nextWeeklyQuestsIn);

    public int AvailableWeeklyQuestRerolls => vo.availableWeeklyQuestRerolls;

    public int WeeklyQuestsTotal => vo.weeklyQuestsTotal;

    public int WeeklyQuestsCompleted => vo.weeklyQuestsCompleted;

    /// <summary>
    /// Empty if the record has no claimed levels, so callers need no null check. An entry 3 to 1
    /// means that the player chose reward index 1 at level 3.
    /// </summary>
    public IReadOnlyDictionary<int, int> ClaimedLevels { get; } = vo.claimedLevels ?? [];

    public bool HasSeasonPass => vo.hasSeasonPass;

    public int PremiumNextLevel => vo.premiumNextLevel;

    public bool HasClaimedDailyChest => vo.hasClaimedDailyChest;

    public string? SeasonPassOfferId => vo.seasonPassOfferId;
}
