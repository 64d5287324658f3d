/*
 * Computes and formats the row for a building's main product, and is the base for rows that show
 * other products. The amount, the text and the resource type all start from GetProduct, so a
 * subclass can switch the product by overriding that one method. GetInternalValue turns the
 * product into an amount, and FormatValue hands it on with the production time to FormatYield.
 * Where the current level has no product, the next level's product takes its place in the
 * visibility, resource type and boost checks.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Production;

/// <summary>Shows how much the building makes of its main product, including boosts.</summary>
public class DefaultProductionRow : BuildingInfoRow
{
    [Inject] private readonly IPetBuildingsDataProvider pets = null!;

    [field: Inject] protected IProductionDataProvider ProductionDataProvider { get; private set; } = null!;

    /// <summary>
    /// Null for a building that is new at the next level, which is why the members below fall back
    /// to NextLevelEntityProduct.
    /// </summary>
    protected IEntityProduct? EntityProduct => IsNewAtNextLevel ? null : GetProduct(CurrentLevelEntityConfig);

    protected IEntityProduct? NextLevelEntityProduct => NextLevelEntityConfig is { } next ? GetProduct(next) : null;

    private bool HasProduct => (EntityProduct ?? NextLevelEntityProduct) is not null;

    /// <summary>Hides the row for pets, because the window of a pet shows the production elsewhere.</summary>
    public override bool ShouldBeShown() => HasProduct && !pets.IsPetBuilding(CurrentLevelEntityConfig)
        && (NextLevelEntityConfig is not { } next || !pets.IsPetBuilding(next)) && base.ShouldBeShown();

    /// <summary>
    /// Calls the base class check directly, so neither the pet rule nor a subclass's ShouldBeShown
    /// affects the tooltip.
    /// </summary>
    public override bool ShouldBeShownInTooltip() => HasProduct && base.ShouldBeShown();

    public override string GetLabel() => this._("Production:");

    public override ResourceType? GetResourceType() =>
        (EntityProduct?.RevenueResource ?? NextLevelEntityProduct?.RevenueResource)?.Type;

    protected virtual IEntityProduct? GetProduct(ICityEntityConfig config) => config.Production.ReferenceProduct;

    /// <summary>
    /// A missing product, missing revenue and random revenue all give 0. RandomProductionRow
    /// overrides this because its product would otherwise show no amount.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        GetProduct(config) is { RevenueResource: { } revenue } product && revenue.Type != ResourceType.RANDOM
            ? ProductionDataProvider.GetTotalProductionAmount(product, CityEntityId)
            : 0;

    protected override string FormatValue(int value, ICityEntityConfig config) =>
        GetProduct(config) is { } product ? FormatYield(value, product.ProductionTime, config) : "";

    protected virtual string FormatYield(int amount, int seconds, ICityEntityConfig config) =>
        ProductionHelper.GetFormattedProductionValue(amount, seconds, config);

    /// <summary>For productions that the player starts, returns the amount and the duration, such as "150 / 4h".</summary>
    protected string FormatManual(int amount, int seconds, ICityEntityConfig config) =>
        config.Production.HasPolicy(ProductionPolicy.MANUAL)
            ? ProductionHelper.GetFormattedProductionPerProductionTime(amount, seconds, IntegerExtensions.DEFAULT_KILO_THRESHOLD)
            : ProductionHelper.GetFormattedProductionValue(amount, seconds, config);

    /// <summary>
    /// Compares the configured revenue with the current value: 100 against 120 is boosted, 100
    /// against 100 is not. Without revenue the left side is null and the comparison is false.
    /// </summary>
    protected override bool IsBoosted() => (EntityProduct ?? NextLevelEntityProduct)?.RevenueResource?.Value < CurrentValue;

    /// <summary>
    /// A missing product gives a null type, so going from no product to one with a type counts as a
    /// change.
    /// </summary>
    protected override bool DoesUpgradeChangeKind() =>
        EntityProduct?.RevenueResource?.Type != NextLevelEntityProduct?.RevenueResource?.Type;
}
