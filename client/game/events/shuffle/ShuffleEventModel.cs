using Tessary.Api.Records;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>The board of the shuffle event, as the server last sent it.</summary>
public interface IShuffleEventDataProvider
{
    bool CanShuffle { get; }

    /// <summary>Whether the next package that the player opens gives double rewards.</summary>
    bool IsDoubleRewardActive { get; }

    IReadOnlyList<ShuffleEventPackage> ShuffleEventPackages { get; }

    /// <summary>Null until the server has sent the board.</summary>
    ResourceCollection? OpenPackageCosts { get; }

    /// <summary>Extra progress points. The player gets them with every package that contains progress points.</summary>
    IReadOnlyList<IReward> AdditionalRewards { get; }

    /// <summary>The chest that costs the event's second currency. Null if the event has no such chest.</summary>
    ChestConfig? GetConversionChest();

    /// <summary>The price of the conversion chest in the event's second currency.</summary>
    int? GetConversionCosts();

    bool GetIsPackageBeingOpened();

    IReward? GetDailyExclusiveReward();

    /// <summary>Whether the player can buy a new board. This requires that the player has opened at least one package.</summary>
    bool CanBuyShuffle(ChestConfig? chest);
}

public interface IShuffleEventManipulator
{
    void SetCurrentShuffleEventData(ShuffleEventVO vo);

    void SetIsPackageBeingOpened(bool isBeingOpened);
}

public sealed class ShuffleEventModel(
    IDefaultRewardVOConverter rewards, IChestsDataProvider chests, ICurrencyEventDataProvider currencyEvent,
    IEpisodicRewardsDataProvider episodicRewards, ShuffleEventUpdatedSignal.Trigger updated)
    : InvalidatableModel, IShuffleEventDataProvider, IShuffleEventManipulator
{
    private IReward? dailyReward;
    private bool isPackageBeingOpened;

    public bool CanShuffle { get; private set; }

    public bool IsDoubleRewardActive { get; private set; }

    public IReadOnlyList<ShuffleEventPackage> ShuffleEventPackages { get; private set; } = [];

    public ResourceCollection? OpenPackageCosts { get; private set; }

    public IReadOnlyList<IReward> AdditionalRewards { get; private set; } = [];

    public ChestConfig? GetConversionChest() => currencyEvent.GetActiveEvent() is { } active
        ? chests.FindChests(active.SubType, ChestType.CURRENCY_CONVERSION).FirstOrDefault()
        : null;

    public int? GetConversionCosts() => GetConversionChest() is { } chest
        ? chests.GetChestCost(chest.Id)?.Costs.GetValueFor(ResourceType.EVENT_CURRENCY_2)
        : null;

    public bool GetIsPackageBeingOpened() => isPackageBeingOpened;

    public IReward? GetDailyExclusiveReward() => episodicRewards.ResolveEpisodicReward(dailyReward);

    public bool CanBuyShuffle(ChestConfig? chest) =>
        chest is not null && ShuffleEventPackages.Any(package => package.State == ShuffleEventPackageState.COLLECTED);

    public void SetCurrentShuffleEventData(ShuffleEventVO vo)
    {
        ShuffleEventPackages = [.. (vo.packages ?? []).Select(ReadPackage)];
        CanShuffle = vo.canShuffle;
        IsDoubleRewardActive = vo.doubleRewardActive;
        dailyReward = vo.dailyReward is null ? null : rewards.Convert(vo.dailyReward);
        OpenPackageCosts = ResourceCollectionBuilder.From(vo.openPackageCosts);
        if (vo.additionalPackageRewards is { Count: > 0 } additional)
            AdditionalRewards = rewards.ConvertRewards(additional);
        updated.Fire();
    }

    public void SetIsPackageBeingOpened(bool isBeingOpened) => isPackageBeingOpened = isBeingOpened;

    public override void Invalidate()
    {
        ShuffleEventPackages = [];
        AdditionalRewards = [];
        CanShuffle = isPackageBeingOpened = false;
    }

    private ShuffleEventPackage ReadPackage(ShuffleEventPackageVO vo, int index) => new(
        index, vo.reward is null ? null : rewards.Convert(vo.reward), ShuffleEventWords.StateFromString(vo.state),
        vo.modifiers?.ConvertAll(ShuffleEventWords.ModifierFromString) ?? []);
}
