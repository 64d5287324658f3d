/*
 * Answers the questions that views and the controller ask about the season. The provider stores
 * nothing itself: each call calculates its answer from the injected models, so results follow the
 * data without any refresh. GetActiveSeason is the root for everything tied to the event, such as
 * the pass, the offer and the claimed levels. GetCurrentLevelId turns experience into a level, on
 * which claim states and blessings depend. GetLevel joins the regular levels with those that the
 * blessing factory calculates.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.BasicValues;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Data about the active season. Without an active season, lists are empty and the level is 0.</summary>
public interface ISeasonPassDataProvider
{
    bool IsSeasonActive();

    /// <summary>
    /// False without an active season, whatever the experience.
    /// </summary>
    bool HasReachedSeasonBlessings();

    /// <summary>The number of the last regular level. After this level, the player earns blessings.</summary>
    int GetSeasonBlessingsStartLevel();

    ISeasonalEvent? GetActiveSeason();

    /// <summary>The active season or, if there is none, the season that ended last.</summary>
    ISeasonalEvent? GetMostRecentSeason();

    /// <summary>
    /// Null without an active season; the methods built on it then fall back to false, 0 or null.
    /// </summary>
    ISeasonPassEventProperty? GetSeasonPassEventProperty();

    /// <summary>Whether the player owns the active season's pass.</summary>
    bool HasSeasonPass();

    List<IQuest> GetWeeklyQuests();

    List<IQuest> GetDailyQuests();

    bool IsCashShopFeatureFlagActivated();

    /// <summary>Whether the shop has an offer for the pass now.</summary>
    bool IsSeasonPassSaleActivated();

    /// <summary>Also counts completed quests whose reward the player has not collected yet.</summary>
    int GetCompletedWeeklyQuestsCount();

    /// <inheritdoc cref="GetCompletedWeeklyQuestsCount"/>
    int GetCompletedDailyQuestsCount();

    bool WasLevelClaimed(int level);

    /// <summary>
    /// The experience gained since the start of levelTo, or 0 if there is no such level. With 250
    /// experience and a level that starts at 200, the result is 50. It is not limited, so it is
    /// negative if the level's range has not begun.
    /// </summary>
    int GetXpFromCurrentToNextLevel(int levelTo);

    int GetXpAmount();

    /// <summary>The player's level, which continues to rise after the last regular level.</summary>
    int GetCurrentLevelId();

    /// <summary>The player's progress towards this level, from 0 to 1.</summary>
    float GetXpProgressForLevel(int level);

    /// <summary>The level with this number. Levels after the last regular one give blessings instead of rewards.</summary>
    ISeasonPassLevel? GetLevel(int level);

    /// <summary>The index of the reward that the player has claimed at this level; null if none.</summary>
    int? GetClaimedIndex(int level);

    /// <summary>
    /// Undefined for levels that are not regular ones. For a claimed level, the state tells whether
    /// this reward or another one was chosen.
    /// </summary>
    RewardClaimState GetRewardClaimState(int level, int rewardIndex);

    bool IsSpecialLevel(int level);

    string GetBuySeasonPassChestId();

    List<IQuest> GetClaimableDailyQuests();

    List<IQuest> GetClaimableWeeklyQuests();

    /// <summary>The first level whose reward the player can claim now.</summary>
    int? GetNextRewardToClaim();

    /// <summary>
    /// Whether this is the offer that sells the active season's pass; upper and lower case do not
    /// matter.
    /// </summary>
    bool IsCurrentSale(string? offerId);

    ISeasonPassLevel? GetCurrentLevel();

    string? GetDailyChestId();

    string LocalizedBlessingsInactiveInfo();

    string LocalizedBlessingGeneralInfo();

    /// <param name="nextQuestIn">The number of seconds until the next quests arrive.</param>
    bool IsEventEndCloserThanQuestReroll(int nextQuestIn);

    /// <summary>The resources that active effects add to the daily chest.</summary>
    List<Resource> GetSeasonPassDailyChestBonusRewards();
}

public sealed class SeasonPassDataProvider(
    ISeasonalEventsModelDataProvider events, ISeasonPassLevelModelDataProvider levels,
    ISeasonPassBlessingLevelFactory blessingLevels,
    IResourceModelDataProvider resources, IQuestModelDataProvider quests, IShopOfferModelDataProvider offers,
    IFeatureModelDataProvider features, IEffectsModelDataProvider effects, IBasicValuesModelDataProvider basicValues)
    : ISeasonPassDataProvider
{
    private const string DAILY = "season_pass_daily", Weekly = "season_pass_weekly";
    private const int SpecialLevel = 5;

    public bool IsSeasonActive() => GetActiveSeason() is not null;

    public bool HasReachedSeasonBlessings() => IsSeasonActive() && GetCurrentLevelId() >= GetSeasonBlessingsStartLevel();

    /// <summary>
    /// Uses the number of levels as the number of the last one, which holds as long as the ids run
    /// from 1 without gaps.
    /// </summary>
    public int GetSeasonBlessingsStartLevel() => levels.GetLevels().Count;

    public ISeasonalEvent? GetActiveSeason() => events.GetActiveSeason();

    public ISeasonalEvent? GetMostRecentSeason() => GetActiveSeason()
        ?? events.GetSeasonalEventByTypeAndStates(SeasonalEventType.SEASON_PASS, [SeasonalEventState.LAST]);

    public ISeasonPassEventProperty? GetSeasonPassEventProperty() => GetActiveSeason()?.GetProperty<SeasonPassEventProperty>();

    public bool HasSeasonPass() => GetSeasonPassEventProperty()?.HasSeasonPass ?? false;

    public List<IQuest> GetWeeklyQuests() => quests.GetQuestsByType(Weekly);

    public List<IQuest> GetDailyQuests() => quests.GetQuestsByType(DAILY);

    public bool IsCashShopFeatureFlagActivated() => features.IsFeatureFlagEnabled(FeatureFlag.SEASON_PASS_CASHSHOP);

    /// <summary>
    /// An offer that is missing gives null, and null &gt; 0 is false, so only a known offer with at
    /// least one whole second left counts as a sale.
    /// </summary>
    public bool IsSeasonPassSaleActivated() =>
        GetSeasonPassEventProperty()?.SeasonPassOfferId is { Length: > 0 } id
        && offers.GetOfferByOfferId(id)?.RemainingTime.GetRemainingWholeSeconds() > 0;

    public int GetCompletedWeeklyQuestsCount() =>
        (GetSeasonPassEventProperty()?.WeeklyQuestsCompleted ?? 0) + GetClaimableWeeklyQuests().Count;

    /// <summary>
    /// Collected quests are no longer in the list, so the missing ones count as completed. With 3
    /// quests left, 1 of them accomplished, the result is 4 + 1 - 3 = 2.
    /// </summary>
    public int GetCompletedDailyQuestsCount() =>
        SeasonPassConstants.DAILY_QUEST_COUNT + GetClaimableDailyQuests().Count - GetDailyQuests().Count;

    public bool WasLevelClaimed(int level) => GetClaimedIndex(level) is not null;

    public int GetXpFromCurrentToNextLevel(int levelTo) =>
        GetLevel(levelTo) is { } level ? GetXpAmount() - level.TotalXpLevelRangeStart : 0;

    public int GetXpAmount() => resources.GetResourceByType(ResourceType.SEASON_XP);

    public int GetCurrentLevelId()
    {
        var xp = GetXpAmount();
        var all = levels.GetLevels();
        if (all.Count == 0)
            return 0;
        // A level lasts from the end of its own range to the end of the next level's range. If
        // each level takes 100, starting at 0, then 250 experience gives level 2. Ranges overlap
        // in this test: 150 fits levels 1 and 2, and the lower one is right, so the loop has to go
        // upwards. Below 100 the player already counts as level 1.
        for (var i = 0; i < all.Count - 1; i++)
        {
            if (xp >= all[i].TotalXpLevelRangeStart && xp < all[i].TotalXpLevelRangeEnd + all[i + 1].RequiredXp)
                return all[i].Id;
        }

        // From the last regular level on, each full blessing cost adds one level. With last level
        // 30 ending at 3000 and a cost of 200, 3450 experience gives 30 + floor(2.25) = 32. A cost
        // of 0 or less means no blessing levels and would break the division.
        var cost = basicValues.GetSeasonPassBlessingCost();
        return cost <= 0 ? all[^1].Id : all[^1].Id + (int)MathF.Floor((xp - all[^1].TotalXpLevelRangeEnd) / (float)cost);
    }

    public float GetXpProgressForLevel(int level)
    {
        if (GetLevel(level) is not { } next)
            return 0;
        var climbed = GetXpAmount() - next.TotalXpLevelRangeStart;
        // A level that requires no experience would cause a division by zero, so it is either not
        // begun (0) or complete (1). Otherwise 50 of 200 gives 0.25, and values outside the range
        // are cut to 0 or 1.
        return next.RequiredXp < 1 ? climbed < 0 ? 0 : 1 : Math.Clamp(climbed / (float)next.RequiredXp, 0, 1);
    }

    /// <summary>
    /// Regular levels come first; the factory returns null for their numbers anyway.
    /// </summary>
    public ISeasonPassLevel? GetLevel(int level) => GetRegularLevel(level) ?? blessingLevels.GetBlessingLevel(level);

    public int? GetClaimedIndex(int level) =>
        GetSeasonPassEventProperty()?.ClaimedLevels.TryGetValue(level, out var index) == true ? index : null;

    public RewardClaimState GetRewardClaimState(int level, int rewardIndex)
    {
        if (GetRegularLevel(level) is not { } regular)
            return RewardClaimState.Undefined;
        // Checked before the claim, so Claimable means that the player has reached the level and
        // holds the pass if the level needs it.
        if ((regular.RequiresPass && !HasSeasonPass()) || GetCurrentLevelId() < level)
            return RewardClaimState.Unavailable;
        return GetClaimedIndex(level) is not { } claimed ? RewardClaimState.Claimable
            : claimed == rewardIndex ? RewardClaimState.ClaimedThis
            : RewardClaimState.ClaimedOther;
    }

    public bool IsSpecialLevel(int level) => level % SpecialLevel == 0;

    public string GetBuySeasonPassChestId() => SeasonPassConstants.SEASON_PASS_CHEST_ID + GetActiveSeason()?.SubType;

    public List<IQuest> GetClaimableDailyQuests() => GetDailyQuests().FindAll(quest => quest.IsAccomplished);

    public List<IQuest> GetClaimableWeeklyQuests() => GetWeeklyQuests().FindAll(quest => quest.IsAccomplished);

    public int? GetNextRewardToClaim()
    {
        if (!IsSeasonActive())
            return null;
        var current = GetCurrentLevelId();
        var hasPass = HasSeasonPass();
        // Relies on the levels being in ascending order, since the first match is returned. The
        // current level and the pass are read once, outside the loop over the levels.
        return levels.GetLevels()
            .FirstOrDefault(level => level.Id <= current && (hasPass || !level.RequiresPass) && !WasLevelClaimed(level.Id))?.Id;
    }

    /// <summary>
    /// An empty id is refused first: without a season the stored offer id is null, and comparing
    /// null with null would report a match.
    /// </summary>
    public bool IsCurrentSale(string? offerId) => !string.IsNullOrEmpty(offerId)
        && string.Equals(GetSeasonPassEventProperty()?.SeasonPassOfferId, offerId, StringComparison.InvariantCultureIgnoreCase);

    public ISeasonPassLevel? GetCurrentLevel() => GetLevel(GetCurrentLevelId());

    public string? GetDailyChestId() =>
        GetActiveSeason() is { } season ? SeasonPassConstants.DAILY_CHEST_PREFIX + season.SubType : null;

    public string LocalizedBlessingsInactiveInfo() =>
        this._("SEASON_PASS|Reach Season level %s to unlock Season Blessings!", GetSeasonBlessingsStartLevel());

    public string LocalizedBlessingGeneralInfo() => this._("SEASON_PASS|Collect additional Petals to earn Season Blessings.");

    /// <summary>
    /// The extra second makes a near tie count as too late: with 100 seconds left in the season, 99
    /// gives true and 98 gives false. Without a season the remaining time is 0, so any wait gives
    /// true.
    /// </summary>
    public bool IsEventEndCloserThanQuestReroll(int nextQuestIn) => nextQuestIn + 1 >= (GetActiveSeason()?.RemainingTime ?? 0);

    public List<Resource> GetSeasonPassDailyChestBonusRewards()
    {
        var bonuses = new OrderedDictionary<ResourceType, int>();
        if (!IsSeasonActive())
            return [];
        foreach (var effect in effects.GetAllEffectsOnTarget(EffectActionName.RESOURCES_FROM_SEASON_DAILY_CHEST))
        {
            var target = effect.Config.Targets.FirstOrDefault();
            if (ResourceType.GetExistingResourceType(target) is { } type)
            {
                // Effects on the same resource are added up: bonuses of 10 and 5 become one entry
                // of 15. The entries keep the order in which their resources first appeared.
                bonuses[type] = bonuses.GetValueOrDefault(type) + effect.Config.GetValueByStage(effect.Stage);
                continue;
            }

            // An effect without a known resource is reported and left out; the other effects still
            // count.
            ErrorTracking.RecordException(
                "NoTargetResourceTypeFoundForEffect", $"No target resource type {target} found for effect {effect.ConfigId}");
        }

        return [.. bonuses.Select(bonus => new Resource(bonus.Key, bonus.Value))];
    }

    private ISeasonPassLevel? GetRegularLevel(int level) => levels.GetLevels().FirstOrDefault(each => each.Id == level);
}
