/*
 * Holds variants of DefaultProductionRow that differ mainly in where their product comes from.
 * Each override of GetProduct feeds the inherited amount, resource type and boost logic, so these
 * need no changes of their own. The random row keeps the inherited product but replaces the
 * amount, the visibility check and the tooltip.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Buildings.Infos.Production;

/// <summary>
/// The caller supplies both products, and either may be null if that level lacks one.
/// </summary>
public sealed class MixedResourcesProductionRow((IEntityProduct? Current, IEntityProduct? Next) products) : DefaultProductionRow
{
    public override bool ShouldBeShown() =>
        ProductionDataProvider.HasNextLevelDifferentProductionTimes(CurrentLevelEntityConfig) || base.ShouldBeShown();

    protected override IEntityProduct? GetProduct(ICityEntityConfig config) =>
        config == CurrentLevelEntityConfig ? products.Current : products.Next;

    /// <summary>
    /// Only manual productions mention the duration; for others the bare amount is returned and the
    /// seconds are ignored.
    /// </summary>
    protected override string FormatYield(int amount, int seconds, ICityEntityConfig config) =>
        config.Production.HasPolicy(ProductionPolicy.MANUAL)
            ? ProductionHelper.GetFormattedProductionPerProductionTime(amount, seconds, IntegerExtensions.DEFAULT_KILO_THRESHOLD)
            : amount.AsFormattedAmount();
}

public sealed class RandomProductionRow : DefaultProductionRow
{
    /// <summary>
    /// GetResourceType falls back to the next level, so the row also appears when the random
    /// product first arrives with the upgrade.
    /// </summary>
    public override bool ShouldBeShown() => GetResourceType() == ResourceType.RANDOM;

    /// <summary>
    /// The chances are those of the current level; without them there is no tooltip.
    /// </summary>
    public override ITooltipConfig? GetInfoRowTooltipConfig() =>
        ProductionDataProvider.GetRandomProductionChances(CurrentLevelEntityConfig) is { } chances
            ? new TooltipConfig<SimpleWeightedRewardTooltip.Parameter>(
                new(chances, this._("Random Production")), DialogConstants.WeightedRewardTooltip)
            : null;

    /// <summary>
    /// Reads the configured amount directly, because the inherited method returns 0 for random
    /// revenue.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => GetProduct(config)?.RevenueResource?.Value ?? 0;
}

/// <summary>Shows one product of a settlement building, such as a building of the dwarfs.</summary>
public sealed class SettlementGoodProductionRow(int productSlot) : DefaultProductionRow
{
    /// <summary>
    /// Skips the pet rule and the base class check: a product in this slot at either level is
    /// enough.
    /// </summary>
    public override bool ShouldBeShown() => (EntityProduct ?? NextLevelEntityProduct) is not null;

    /// <summary>
    /// The slot counts from 0. With two products, slot 2 is out of range and gives null instead of
    /// an exception.
    /// </summary>
    protected override IEntityProduct? GetProduct(ICityEntityConfig config) =>
        config.Production.Products.ElementAtOrDefault(productSlot);

    protected override string FormatYield(int amount, int seconds, ICityEntityConfig config) =>
        FormatManual(amount, seconds, config);
}

/// <summary>For a building that can switch between products, shows the product that it makes now.</summary>
public sealed class SwitchableCurrentProductionRow(ICityEntitiesModelDataProvider entities) : DefaultProductionRow
{
    /// <summary>
    /// The current level uses the live entity's selection, which is null if the entity is not
    /// found. Another level has no live selection, so it uses the reference product.
    /// </summary>
    protected override IEntityProduct? GetProduct(ICityEntityConfig config) =>
        config == CurrentLevelEntityConfig ? entities.GetEntityForId(CityEntityId)?.CurrentProduct : base.GetProduct(config);
}
