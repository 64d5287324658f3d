/*
 * Shows one pair of products, picked by the caller for the current and the next level, through the
 * amount and visibility logic of DefaultProductionRow.
 */
namespace Tessary.Client.Game.Buildings.Infos.Production;

public sealed class MixedResourcesProductionRow((IEntityProduct? Current, IEntityProduct? Next) products) : DefaultProductionRow
{
    /// <summary>
    /// Different production times are enough to show the row, even where the base check, including
    /// its pet rule, would hide it.
    /// </summary>
    public override bool ShouldBeShown() =>
        ProductionDataProvider.HasNextLevelDifferentProductionTimes(CurrentLevelEntityConfig) || base.ShouldBeShown();

    /// <summary>
    /// Any config other than the current one gets the next level's product.
    /// </summary>
    protected override IEntityProduct? GetProduct(ICityEntityConfig config) =>
        config == CurrentLevelEntityConfig ? products.Current : products.Next;

    protected override string FormatYield(int amount, int seconds, ICityEntityConfig config) =>
        config.Production.HasPolicy(ProductionPolicy.MANUAL)
            ? ProductionHelper.GetFormattedProductionPerProductionTime(amount, seconds, IntegerExtensions.DEFAULT_KILO_THRESHOLD)
            : amount.AsFormattedAmount();
}
