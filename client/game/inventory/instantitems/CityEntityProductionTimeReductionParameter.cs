/*
 * Describes a building's current production to the time-reduction window, which shows the product
 * with an amount that was fixed at opening.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class CityEntityProductionTimeReductionParameter(ICityEntity entity, int currentProductionAmount)
    : AbstractCityEntityTimeReductionParameter(entity)
{
    public override bool ShouldShowResource() => true;

    public override string GetText() => CityEntity.CurrentProduct?.Name ?? "";

    /// <summary>
    /// Copies the revenue resource with its value replaced by the given amount. Without one the
    /// result is null, and the window shows the text instead.
    /// </summary>
    public override Resource? GetResourceToShow() => CityEntity.GetRevenueResource() is { } revenue
        ? revenue with { Value = currentProductionAmount }
        : null;

    public override int GetTotalTime() => CityEntity.CurrentProduct?.ProductionTime ?? 0;
}
