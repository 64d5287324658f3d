using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>
/// All that others ask about the season. Every answer is worked out anew. Without a season there is nothing, and level 0.
/// </summary>
public interface ISeasonPassDataProvider
{
    bool IsSeasonActive();

    bool HasReachedSeasonBlessings();

    /// <summary>The last regular level.</summary>
    int GetSeasonBlessingsStartLevel();

    ISeasonalEvent? GetActiveSeason();

    /// <summary>The active season, or else the one that ended last.</summary>
    ISeasonalEvent? GetMostRecentSeason();

    ISeasonPassEventProperty? GetSeasonPassEventProperty();

    /// <summary>Whether the player owns the active season's pass.</summary>
    bool HasSeasonPass();

    List<IQuest> GetWeeklyQuests();

    List<IQuest> GetDailyQuests();

    bool IsCashShopFeatureFlagActivated();

    /// <summary>The shop sells the pass just now.</summary>
    bool IsSeasonPassSaleActivated();

    /// <summary>Those that wait to be collected count, too.</summary>
    int GetCompletedWeeklyQuestsCount();

    /// <inheritdoc cref="GetCompletedWeeklyQuestsCount"/>
    int GetCompletedDailyQuestsCount();

    bool WasLevelClaimed(int level);

    int GetXpFromCurrentToNextLevel(int levelTo);

    int GetXpAmount();

    /// <summary>Goes on counting beyond the last regular level.</summary>
    int GetCurrentLevelId();

    /// <summary>From 0 to 1.</summary>
    float GetXpProgressForLevel(int level);

    /// <summary>A regular or a blessing level.</summary>
    ISeasonPassLevel? GetLevel(int level);

    /// <summary>Which of the level's rewards was claimed.</summary>
    int? GetClaimedIndex(int level);

    RewardClaimState GetRewardClaimState(int level, int rewardIndex);

    bool IsSpecialLevel(int level);

    string GetBuySeasonPassChestId();

    List<IQuest> GetClaimableDailyQuests();

    List<IQuest> GetClaimableWeeklyQuests();

    /// <summary>The first level with a reward that waits for the player.</summary>
    int? GetNextRewardToClaim();

    bool IsCurrentSale(string? offerId);

    ISeasonPassLevel? GetCurrentLevel();

    string? GetDailyChestId();

    string LocalizedBlessingsInactiveInfo();

    string LocalizedBlessingGeneralInfo();

    /// <param name="nextQuestIn">In seconds.</param>
    bool IsEventEndCloserThanQuestReroll(int nextQuestIn);

    /// <summary>What effects add to the daily chest.</summary>
    List<Resource> GetSeasonPassDailyChestBonusRewards();
}
