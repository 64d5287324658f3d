/*
 * Answers questions about the running currency event by combining the event calendar with configs,
 * chests, prices, rewards and the player's resources. The provider keeps no state of its own: each
 * call reads the injected models again, so answers can change between two calls. GetActiveEvent is
 * the root of most queries. The event's SubType then serves as the key for its config, through
 * ConfigOf, and for its chests, through Find. CurrencyEventController and
 * CurrencyEventGrandPrizeDataProvider build on these answers.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Events;

/// <summary>
/// All data about the running currency event. Without such an event, most methods return null, false, 0 or an empty value.
/// </summary>
public interface ICurrencyEventDataProvider
{
    bool IsEventActive();

    ISeasonalEvent? GetActiveEvent();

    ISeasonalEvent? GetCurrencyEventOfStateNew();

    /// <summary>The current currency event, even if the player has not been told yet that it has begun.</summary>
    ISeasonalEvent? GetNewOrActiveEvent();

    /// <summary>The currency event that begins within three days.</summary>
    ISeasonalEvent? GetEventInPreviewState();

    bool IsEventInPreviewState();

    bool IsCurrencyEvent(ISeasonalEvent seasonalEvent);

    /// <summary>
    /// Null without a running event, and also if no config is stored under the event's SubType.
    /// </summary>
    CurrencyEventConfig? GetActiveEventConfig();

    CurrencyEventConfig? GetNewOrActiveEventConfig();

    EpisodeBasedProperty? GetActiveEventEpisode();

    IRoyalPassProgressEventProperty? GetRoyalPassProgressProperty();

    /// <summary>
    /// The id of the chest with the next iterable grand prize. Iterable prizes repeat after the player has won all other prizes.
    /// </summary>
    string? GetNextIterableChestId();

    int GetTotalAccumulatedPaybackCurrency();

    int GetLastCollectedPaybackCurrency();

    /// <summary>The duration of the animation in seconds.</summary>
    float GetPaybackAnimationDuration(int paybackAmount);

    /// <summary>
    /// Depends on the current episode: only an offer whose id ends in that episode's number counts.
    /// </summary>
    bool IsDoublePaybackOfferActive();

    /// <summary>Today's exclusive reward, which players may find in event chests.</summary>
    IReward? GetDailyExclusiveReward();

    /// <summary>Returns the resource's name in the running event. Returns null if no running event uses the resource.</summary>
    string? GetEventCurrencyName(ResourceType resourceType);

    /// <summary>Whether an event chest is being opened just now.</summary>
    bool IsWaitingForChestToOpen();

    /// <summary>
    /// The event chests, cheapest first. In a merge event, players pay with merged pieces, so the total value of the required
    /// pieces decides.
    /// </summary>
    List<ChestConfig> GetSortedEventChests();

    /// <summary>
    /// Follows the order of GetSortedEventChests, but leaves out chests without a price, so the
    /// indexes of the two lists may differ.
    /// </summary>
    List<ChestCostConfig> GetEventChestCost();

    /// <summary>
    /// The size is the chest's rank by price within the running event, not a property of the chest
    /// itself.
    /// </summary>
    CurrencyEventChestSize GetChestSize(string chestId);

    string GetEventChestName(string chestId);

    /// <summary>The payback that the chest gives: points that count towards the grand prizes.</summary>
    Resource? GetEventChestPaybackRewardById(string chestId);

    /// <summary>Whether the id belongs to a chest of the running event.</summary>
    bool HasChest(string chestId);

    List<ChestConfig> GetCurrencyOptions();

    List<ChestConfig> GetTileToolOptions();

    List<ChestConfig> GetRoyalPassOptions();

    bool CanAffordChest(string chestId);

    /// <summary>
    /// False for null and for a chest without a price.
    /// </summary>
    bool HasEnoughResourcesToOpenChest(ChestConfig? chest);

    /// <summary>Whether the player can pay for all these chests together.</summary>
    bool HasEnoughResourcesToOpenChests(IEnumerable<ChestConfig> chests);

    /// <summary>The price of the chest. If there is no price, reports an error and returns null.</summary>
    ResourceCollection? GetResourcesToOpenChest(ChestConfig chest);
}

public sealed class CurrencyEventDataProvider(
    ISeasonalEventsModelDataProvider events, ICurrencyEventConfigDataProvider configs, IChestsDataProvider chests,
    IChestConditionsModelDataProvider conditions, IWeightedRewardModelDataProvider weightedRewards,
    IEpisodicRewardsDataProvider episodicRewards, IShopOfferModelDataProvider offers, IResourceModelDataProvider resources,
    ICurrencyEventChestModelGetter openedChest, ISettings settings) : ICurrencyEventDataProvider
{
    /// <summary>
    /// The episode number is appended to the offer prefix, so episode 3 looks for
    /// "double_payback_offer_3".
    /// </summary>
    private const string DAILY_REWARD_TYPE = "episodic", DoublePaybackOffer = "double_payback_offer_";
    /// <summary>
    /// In seconds: 3 × 24 × 60 × 60 = 259,200.
    /// </summary>
    private const int ThreeDays = 259_200;

    public bool IsEventActive() => GetActiveEvent() is not null;

    public ISeasonalEvent? GetActiveEvent() => events.GetActiveSeasonalEventByType(SeasonalEventType.CURRENCY_EVENT);

    public ISeasonalEvent? GetCurrencyEventOfStateNew() => events.GetCurrencyEventOfStateNew();

    /// <summary>
    /// An event in the state "new" takes precedence over one that is already active.
    /// </summary>
    public ISeasonalEvent? GetNewOrActiveEvent() => GetCurrencyEventOfStateNew() ?? GetActiveEvent();

    public ISeasonalEvent? GetEventInPreviewState() =>
        events.GetEventInPreviewState(SeasonalEventType.CURRENCY_EVENT, ThreeDays);

    public bool IsEventInPreviewState() => GetEventInPreviewState() is not null;

    public bool IsCurrencyEvent(ISeasonalEvent seasonalEvent) => seasonalEvent.Type == SeasonalEventType.CURRENCY_EVENT;

    public CurrencyEventConfig? GetActiveEventConfig() => ConfigOf(GetActiveEvent());

    public CurrencyEventConfig? GetNewOrActiveEventConfig() => ConfigOf(GetNewOrActiveEvent());

    public EpisodeBasedProperty? GetActiveEventEpisode() => GetActiveEvent()?.GetProperty<EpisodeBasedProperty>();

    public IRoyalPassProgressEventProperty? GetRoyalPassProgressProperty() =>
        GetActiveEvent()?.GetProperty<RoyalPassProgressEventProperty>();

    public string? GetNextIterableChestId() => GetActiveEvent()?.GetProperty<CurrentIterableChestIdProperty>()?.ChestId;

    public int GetTotalAccumulatedPaybackCurrency() =>
        GetActiveEvent()?.GetProperty<TotalPaybackEventProperty>()?.TotalPayback ?? 0;

    public int GetLastCollectedPaybackCurrency() =>
        GetActiveEvent()?.GetProperty<LastCollectedPaybackCurrencyEventProperty>()?.LastPayback ?? 0;

    public float GetPaybackAnimationDuration(int paybackAmount)
    {
        // Without a running event, the timing of the DEFAULT type is used, so the result is 0 only
        // if the settings have no timing for the type.
        var board = GetActiveEvent()?.CurrencyEventType ?? CurrencyEventType.DEFAULT;
        // With a base of 1, a multiplier of 0.1, 20 points and a playback speed of 0.5, the
        // animation takes 1 + 0.1 × 20 × 0.5 = 2 seconds.
        return settings.GetCurrencyEventAnimationDurationData(board) is { } timing
            ? timing.BaseDuration + timing.PaybackDurationMultiplier * paybackAmount * timing.PaybackPlaybackSpeed
            : 0;
    }

    public bool IsDoublePaybackOfferActive() =>
        GetActiveEventEpisode() is { } episode
        && offers.GetOfferByOfferId(DoublePaybackOffer + episode.EpisodeNumber) is not null;

    public IReward? GetDailyExclusiveReward()
    {
        // The query is lazy: it goes from the cheapest chest upwards and stops at the first one
        // with a weighted reward config. Only this pool is searched below, so an episodic reward
        // in a dearer chest's pool is not found.
        var pool = GetSortedEventChests().Select(chest => weightedRewards.GetRewardConfigByChestId(chest.Id))
            .FirstOrDefault(found => found is not null);
        return pool?.RewardChances.FirstOrDefault(chance => chance.Reward.Type == DAILY_REWARD_TYPE) is { } chance
            ? episodicRewards.ResolveEpisodicReward(chance.Reward)
            : null;
    }

    public string? GetEventCurrencyName(ResourceType resourceType)
    {
        // The missing event or config has already been reported during the lookup, so nothing more
        // is recorded here.
        if (GetActiveEventConfig() is not { } config)
            return null;
        if (config.GetEventCurrency(resourceType) is { } currency)
            return Translation.Of(currency.Name);
        ErrorTracking.RecordException(
            "NotAnEventCurrency",
            $"Resource is not an event currency: {resourceType}. Available currencies: {config.GetEventCurrencyString()}");
        return null;
    }

    /// <summary>
    /// CurrencyEventController sets this id before it runs an opening command, and clears it when
    /// the chest has opened or failed to open.
    /// </summary>
    public bool IsWaitingForChestToOpen() => openedChest.ChestIdToWaitFor != "";

    public List<ChestConfig> GetSortedEventChests()
    {
        // Leaves early so that the error below is logged only if an event is running and has no
        // chests.
        if (GetActiveEventConfig() is null)
            return [];
        var found = Find(ChestType.EVENT_CHEST);
        if (found.Count == 0)
            Log.Error("No chests found for active event.");
        // Conditional events are paid with pieces, so their chests have to be ranked by
        // conditions. A chest that needs pieces worth 4 and 8 counts as 12 and comes after one
        // that needs 10. OrderBy is stable, so chests of equal rank keep the order in which they
        // were found.
        Func<ChestConfig, int> order = events.DoesCurrentEventUseConditionals() ? SumOfConditions : PriceInCurrency;
        return [.. found.OrderBy(order)];

        int SumOfConditions(ChestConfig chest) =>
            conditions.GetChestConditionsForChestId(chest.Id).Sum(condition => condition.Value);

        // A chest without a price or without an event currency part counts as 0 and therefore
        // comes first.
        int PriceInCurrency(ChestConfig chest) =>
            chests.GetChestCost(chest.Id)?.Costs.GetValueFor(ResourceType.EVENT_CURRENCY) ?? 0;
    }

    public List<ChestCostConfig> GetEventChestCost()
    {
        List<ChestCostConfig> costs = [];
        foreach (var chest in GetSortedEventChests())
        {
            if (chests.GetChestCost(chest.Id) is { } cost)
                costs.Add(cost);
            else
                ErrorTracking.RecordException("ChestConfigNotFound", $"No chest config found for chest {chest.Id}.");
        }

        return costs;
    }

    public CurrencyEventChestSize GetChestSize(string chestId)
    {
        // The position in the sorted list is cast straight to the enum, so the enum's numeric
        // values must follow the price order, starting with 0 for the cheapest chest. The third
        // cheapest chest has index 2 and gets the member with the value 2. An index without a
        // member, as in a longer list, becomes NONE.
        var size = (CurrencyEventChestSize)GetSortedEventChests().FindIndex(chest => chest.Id == chestId);
        return Enum.IsDefined(size) ? size : CurrencyEventChestSize.NONE;
    }

    public string GetEventChestName(string chestId) => chests.GetChest(chestId)?.Name ?? "";

    public Resource? GetEventChestPaybackRewardById(string chestId)
    {
        if (chests.GetChest(chestId) is null || chests.GetChestReward(chestId) is not { } config)
            return null;
        // If a chest lists several payback resources, only the first one is returned, not their
        // sum.
        var payback = config.Rewards.OfType<ReceiveResourceReward>().Select(reward => reward.Resource)
            .FirstOrDefault(resource => resource.Type == ResourceType.EVENT_PAYBACK);
        if (payback is null)
            Log.Error($"No event payback resource found for chest {chestId}");
        return payback;
    }

    /// <summary>
    /// Uses Find and not the sorted list, because the order does not matter and an id check should
    /// not log an error when there are no chests.
    /// </summary>
    public bool HasChest(string chestId) => Find(ChestType.EVENT_CHEST).Exists(chest => chest.Id == chestId);

    public List<ChestConfig> GetCurrencyOptions() => Find(ChestType.CURRENCY_OPTION);

    public List<ChestConfig> GetTileToolOptions() => Find(ChestType.TILE_TOOLS);

    /// <summary>
    /// Feature token chests can hold other tokens too, so the rewards decide. The comparison with
    /// true also drops chests without a reward config.
    /// </summary>
    public List<ChestConfig> GetRoyalPassOptions() => Find(ChestType.FEATURE_TOKEN).FindAll(chest =>
        chests.GetChestReward(chest.Id)?.Rewards.OfType<ReceiveFeatureTokenReward>()
            .Any(reward => reward.Token.TokenType == FeatureToken.FeatureTokenType.RoyalPass) == true);

    public bool CanAffordChest(string chestId) => HasEnoughResourcesToOpenChest(chests.GetChest(chestId));

    /// <summary>
    /// The price lookup records an exception if the chest has no price, so calling this for such a
    /// chest is not silent.
    /// </summary>
    public bool HasEnoughResourcesToOpenChest(ChestConfig? chest) =>
        chest is not null && GetResourcesToOpenChest(chest) is { } costs && resources.HasEnoughResourcesFor(costs);

    /// <summary>
    /// The prices are added up first, because separate checks could all pass although the total is
    /// too high: with 100 coins, two chests at 60 are affordable one by one but not together. The
    /// parameter hides the injected chests provider inside this method.
    /// </summary>
    public bool HasEnoughResourcesToOpenChests(IEnumerable<ChestConfig> chests) => resources.HasEnoughResourcesFor(
        chests.Select(GetResourcesToOpenChest).Aggregate(ResourceCollection.EMPTY_COLLECTION, (sum, costs) => sum + costs));

    public ResourceCollection? GetResourcesToOpenChest(ChestConfig chest)
    {
        if (chests.GetChestCost(chest.Id) is { } cost)
            return cost.Costs;
        ErrorTracking.RecordException(
            "CurrencyEventChestOpenedFailed", $"Open currency chest failed. ChestCost not found for {chest.Id}");
        return null;
    }

    private CurrencyEventConfig? ConfigOf(ISeasonalEvent? seasonalEvent)
    {
        // Configs are stored under the theme id, which for an event is its SubType.
        if (seasonalEvent is not null)
            return configs.GetEventConfig(seasonalEvent.SubType);
        ErrorTracking.Log("No active event found.");
        return null;
    }

    /// <summary>
    /// Without a running event the result is an empty list, so callers need no null check.
    /// </summary>
    private List<ChestConfig> Find(ChestType type) =>
        GetActiveEvent() is { } active ? chests.FindChests(active.SubType, type) : [];
}
