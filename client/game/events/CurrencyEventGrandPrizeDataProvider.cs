/*
 * Works out which grand prize the player is heading for, what it costs in payback points and how
 * full the progress bar is. Regular prizes come first, each won once. When the server names a next
 * iterable chest, the stage changes, and the repeatable prizes take over. The private lists at the
 * top are rebuilt from the chest data on each access, and the public methods are derived from
 * them. Next prize, index and progress therefore follow from the same lists and must stay
 * consistent with each other.
 */
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events;

/// <summary>
/// The grand prizes, which players win with progress points ("payback"). Iterable prizes can be won repeatedly.
/// </summary>
public interface ICurrencyEventGrandPrizeDataProvider
{
    /// <summary>
    /// Counts regular prizes only. Repeated wins of iterable prizes do not raise it.
    /// </summary>
    int GetCollectedGrandPrizeCount();

    IReward? GetGrandPrizeRewardFromChest(ChestConfig chest);

    ChestConfig? GetLastGrandPrizeChest();

    List<ChestConfig> GetAllGrandPrizeChests();

    /// <summary>Returns the prizes of the current stage: first the normal prizes, later the repeatable ones.</summary>
    List<ChestConfig> GetRelevantGrandPrizeChests();

    bool IsInIterableGrandPrizeStage();

    bool HaveAllGrandPrizesBeenCollected();

    ChestConfig? GetNextGrandPrizeChest();

    int GetGrandPrizePaybackCost(ChestConfig chest);

    /// <summary>The index of the next prize in <see cref="GetRelevantGrandPrizeChests"/>.</summary>
    int? GetNextGrandPrizeIndex();

    /// <summary>
    /// The points that the player has collected for the next prize. After the last prize, the progress stays full.
    /// </summary>
    int GetCurrentProgress();

    /// <summary>
    /// May exceed the price of the next prize, since it is the player's whole payback balance.
    /// </summary>
    int GetNonCappedCurrentProgress();

    /// <summary>
    /// The price of the next prize, or of the last one when no prize is left.
    /// </summary>
    int GetDisplayedMaxProgressValue();

    bool ShouldShowGrandPrizeTeaser(ChestConfig chest);

    /// <summary>Only items that evolve a building, and buildings of the event's set, have a teaser.</summary>
    bool ShouldShowGrandPrizeTeaser(IReward? reward);
}

public sealed class CurrencyEventGrandPrizeDataProvider(
    ICurrencyEventDataProvider currencyEvent, IChestsDataProvider chests, IResourceModelDataProvider resources,
    ISetBuildingsDataProvider sets) : ICurrencyEventGrandPrizeDataProvider
{
    private List<ChestConfig> Regular =>
        currencyEvent.GetActiveEventConfig() is { } config ? chests.FindChests(config.Id, ChestType.GRAND_PRICE) : [];

    private List<ChestConfig> Iterable => chests.GetIterableGrandPrizeChests(currencyEvent.GetActiveEventConfig()?.Id);

    /// <summary>
    /// Iterable prizes count only while the event carries the id of the next one. Without this gate
    /// they would show up next to the regular prizes from the start.
    /// </summary>
    private List<ChestConfig> PendingIterable =>
        string.IsNullOrEmpty(currencyEvent.GetNextIterableChestId()) ? [] : Iterable;

    /// <summary>
    /// The order matters: GetNextGrandPrizeChest takes the first entry, so open regular prizes go
    /// before iterable ones.
    /// </summary>
    private List<ChestConfig> Collectable =>
        [.. Regular.Where(chest => chests.IsChestAvailable(chest.Id)), .. PendingIterable];

    /// <summary>
    /// A regular prize that is no longer available has been collected.
    /// </summary>
    public int GetCollectedGrandPrizeCount() => Regular.Count(chest => !chests.IsChestAvailable(chest.Id));

    public IReward? GetGrandPrizeRewardFromChest(ChestConfig chest) =>
        chests.GetChestReward(chest.Id)?.Rewards.FirstOrDefault();

    public ChestConfig? GetLastGrandPrizeChest() => GetAllGrandPrizeChests().LastOrDefault();

    public List<ChestConfig> GetAllGrandPrizeChests() => [.. Regular, .. PendingIterable];

    public List<ChestConfig> GetRelevantGrandPrizeChests() =>
        IsInIterableGrandPrizeStage() ? Iterable : GetAllGrandPrizeChests();

    public bool IsInIterableGrandPrizeStage() => PendingIterable.Count > 0;

    public bool HaveAllGrandPrizesBeenCollected() => GetNextGrandPrizeChest() is null;

    /// <summary>
    /// The chest named by the server wins. If there is none, or its id is unknown, the first
    /// collectable prize is used.
    /// </summary>
    public ChestConfig? GetNextGrandPrizeChest() =>
        GetNextIterableIndex() is { } index ? Iterable[index] : Collectable.FirstOrDefault();

    public int GetGrandPrizePaybackCost(ChestConfig chest)
    {
        if (chests.GetChestCost(chest.Id) is { } cost)
            return cost.Costs.GetValueFor(ResourceType.EVENT_PAYBACK);
        Log.Error($"No ChestCostConfig found for {chest.Id}");
        return 0;
    }

    public int? GetNextGrandPrizeIndex()
    {
        // In the iterable stage the index refers to the Iterable list, which is also what
        // GetRelevantGrandPrizeChests returns then.
        if (GetNextIterableIndex() is { } index)
            return index;
        // Reached in this stage only if the server's chest id is missing from the static data. An
        // index into the list of all prizes would not fit the relevant list, so null is returned.
        if (IsInIterableGrandPrizeStage())
        {
            ErrorTracking.RecordException(
                "IterableChestIdNotAvailableInStaticData",
                $"Iterable chest id {currencyEvent.GetNextIterableChestId()} not found in static data");
            return null;
        }

        // The position is taken from the full list, not from the collectable one. With three
        // regular prizes and the first one collected, the next prize has index 1, not 0.
        return GetNextGrandPrizeChest() is { } next ? GetAllGrandPrizeChests().IndexOf(next) : null;
    }

    /// <summary>
    /// If the last prize cost 500 and all are collected, this returns 500 of 500, whatever the
    /// balance is.
    /// </summary>
    public int GetCurrentProgress() =>
        HaveAllGrandPrizesBeenCollected() ? GetDisplayedMaxProgressValue() : GetNonCappedCurrentProgress();

    public int GetNonCappedCurrentProgress() => resources.GetCurrentResource(ResourceType.EVENT_PAYBACK).Value;

    public int GetDisplayedMaxProgressValue()
    {
        // The fallback to the last prize keeps a price to display after everything has been won.
        if ((GetNextGrandPrizeChest() ?? GetLastGrandPrizeChest()) is { } shown)
            return GetGrandPrizePaybackCost(shown);
        ErrorTracking.RecordException("NoGrandPrizeConfigured", "Could not determine a next or last grand prize chest");
        return 0;
    }

    public bool ShouldShowGrandPrizeTeaser(ChestConfig chest) =>
        ShouldShowGrandPrizeTeaser(GetGrandPrizeRewardFromChest(chest));

    public bool ShouldShowGrandPrizeTeaser(IReward? reward) => reward switch
    {
        ReceiveItemReward item => item.ItemConfig is IEvolveItemConfig,
        ReceiveBuildingReward { BuildingConfig: { } building } => sets.GetBuildingSet(building) is { } set
            && set.Id.Equals(currencyEvent.GetActiveEvent()?.SubType, StringComparison.OrdinalIgnoreCase),
        _ => false,
    };

    private int? GetNextIterableIndex()
    {
        // Outside the iterable stage a missing index is normal, so nothing is recorded.
        if (!IsInIterableGrandPrizeStage())
            return null;
        var id = currencyEvent.GetNextIterableChestId();
        var index = Iterable.FindIndex(chest => chest.Id == id);
        if (index >= 0)
            return index;
        ErrorTracking.RecordException(
            "MissingLastIterableChestId", $"LastIterableChestId {id} from backend not available in static data");
        return null;
    }
}
