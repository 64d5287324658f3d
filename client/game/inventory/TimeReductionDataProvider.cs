using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Inventory;

/// <summary>
/// Says whether the player can shorten a countdown with an item. This is not possible for the last seconds of a countdown.
/// </summary>
public interface ITimeReductionDataProvider
{
    bool IsTimeReductionUsable(RemainingTime remainingTime);

    bool IsTimeReductionUsable(ICityEntity cityEntity);
}

public sealed class TimeReductionDataProvider(IInventoryDataProvider inventory, IProductionDataProvider production)
    : ITimeReductionDataProvider
{
    private const int MinSeconds = 10;

    public bool IsTimeReductionUsable(RemainingTime remainingTime) => IsUsable(remainingTime.GetRemainingWholeSeconds());

    public bool IsTimeReductionUsable(ICityEntity cityEntity) =>
        IsUsable(cityEntity.GetRemainingTimeUntilStateTransition())
        && !production.IsPremiumBuildingInConstruction(cityEntity) && !cityEntity.IsAutoProducer();

    private bool IsUsable(int seconds) => seconds > MinSeconds && inventory.HasTimeReductionItems();
}
