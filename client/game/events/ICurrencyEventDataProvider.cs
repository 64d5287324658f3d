using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events;

/// <summary>All about the running currency event. Without one, answers are null, false, 0 or empty.</summary>
public interface ICurrencyEventDataProvider
{
    bool IsEventActive();

    ISeasonalEvent? GetActiveEvent();

    ISeasonalEvent? GetCurrencyEventOfStateNew();

    /// <summary>The currency event that has just begun, or else the running one.</summary>
    ISeasonalEvent? GetNewOrActiveEvent();

    /// <summary>The one that begins within three days.</summary>
    ISeasonalEvent? GetEventInPreviewState();

    bool IsEventInPreviewState();

    bool IsCurrencyEvent(ISeasonalEvent seasonalEvent);

    CurrencyEventConfig? GetActiveEventConfig();

    CurrencyEventConfig? GetNewOrActiveEventConfig();

    EpisodeBasedProperty? GetActiveEventEpisode();

    IRoyalPassProgressEventProperty? GetRoyalPassProgressProperty();

    /// <summary>The prize to win next, once all that can be won only once are.</summary>
    string? GetNextIterableChestId();

    int GetTotalAccumulatedPaybackCurrency();

    int GetLastCollectedPaybackCurrency();

    /// <summary>In seconds.</summary>
    float GetPaybackAnimationDuration(int paybackAmount);

    bool IsDoublePaybackOfferActive();

    /// <summary>What today's episode adds to the first event chest that has such a reward.</summary>
    IReward? GetDailyExclusiveReward();

    /// <summary>What the running event calls that currency or tool; null, and reported, if it has no name for it.</summary>
    string? GetEventCurrencyName(ResourceType resourceType);

    /// <summary>Whether an event chest is being opened just now.</summary>
    bool IsWaitingForChestToOpen();

    /// <summary>The event chests, cheapest first; those of a merge event by what they ask for.</summary>
    List<ChestConfig> GetSortedEventChests();

    List<ChestCostConfig> GetEventChestCost();

    CurrencyEventChestSize GetChestSize(string chestId);

    string GetEventChestName(string chestId);

    /// <summary>How far that chest brings the player on the way to the prizes.</summary>
    Resource? GetEventChestPaybackRewardById(string chestId);

    /// <summary>Whether it is one of the event chests.</summary>
    bool HasChest(string chestId);

    List<ChestConfig> GetCurrencyOptions();

    List<ChestConfig> GetTileToolOptions();

    List<ChestConfig> GetRoyalPassOptions();

    bool CanAffordChest(string chestId);

    bool HasEnoughResourcesToOpenChest(ChestConfig? chest);

    /// <summary>Whether the player can pay for all of them together.</summary>
    bool HasEnoughResourcesToOpenChests(IEnumerable<ChestConfig> chests);

    /// <summary>Null, and reported, for a chest without a price.</summary>
    ResourceCollection? GetResourcesToOpenChest(ChestConfig chest);
}
