/*
 * Defines info rows that each describe one fact about a building through a label, a resource type
 * and a number. The number comes from GetInternalValue, which receives a config so that it can be
 * evaluated for a level other than the current one. Rows whose number is a percentage or a
 * duration also override FormatValue. The chapter, feeding and builder slot rows load a template
 * instead, and return an empty label, no resource type and 0.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>Shows the current chapter of an evolving building, and the chapter that it reaches with the upgrade.</summary>
public sealed class ChapterFlagUpgradeRow(IEvolvingBuildingsDataProvider evolving) : BuildingInfoRow
{
    /// <summary>
    /// Needs both an upgrade view and an evolving building, and does not consult the base class
    /// check.
    /// </summary>
    public override bool ShouldBeShown() => IsShowingUpgradeInfo() && evolving.IsEvolvingBuilding(CurrentLevelEntityConfig);

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("Buildings/Infos/ChapterFlagUpgrade");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    /// <summary>
    /// A placeholder for the abstract number; visibility does not depend on it, since ShouldBeShown
    /// is overridden.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}

/// <summary>
/// Reads the coin storage from the config alone, without adding effects.
/// </summary>
public sealed class CoinCapacityRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Coin Capacity:");

    public override ResourceType? GetResourceType() => ResourceType.MONEY;

    protected override int GetInternalValue(ICityEntityConfig config) => config.GetCapacityResourceByType(ResourceType.MONEY);
}

/// <summary>Shows the effect of feeding a pet.</summary>
public sealed class FeedingEffectInfoRow(IPetBuildingsDataProvider pets) : BuildingInfoRow
{
    /// <summary>
    /// The opposite of the chapter row: it is hidden while upgrade information is shown.
    /// </summary>
    public override bool ShouldBeShown() => !IsShowingUpgradeInfo() && pets.IsPetBuilding(CurrentLevelEntityConfig);

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("Buildings/Infos/FeedingEffectRow");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}

/// <summary>
/// The coins that the building's production config names as its reward for help.
/// </summary>
public sealed class NeighbourlyHelpInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Neighborly Help:");

    public override ResourceType? GetResourceType() => ResourceType.MONEY;

    protected override int GetInternalValue(ICityEntityConfig config) => config.Production.CoinsReward;
}

/// <summary>
/// The effect is looked up by the building's own id, so the bonus belongs to this entity and not to
/// its type.
/// </summary>
public sealed class PrestigeBonusInfoRow(IEffectsModelDataProvider effects, IResourceModelDataProvider resources)
    : BuildingInfoRow
{
    public override string GetLabel() => this._("GR8|%s Bonus", resources.GetResourceNameForResourceType(ResourceType.PRESTIGE));

    public override ResourceType? GetResourceType() => ResourceType.PRESTIGE;

    /// <summary>
    /// The config's level selects the effect's value, and Ceiling lifts a part of a percent to the
    /// next whole one: 12.3 becomes 13. Without the effect the result is 0.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        effects.GetEffectByOwner(EffectActionName.AVAILABLE_PRESTIGE_BONUS, CityEntityId) is { } effect
            ? (int)MathF.Ceiling(effect.Config.GetOriginalValue(config.Level).AsRoundedPercentage(4))
            : 0;

    protected override string FormatValue(int value, ICityEntityConfig config) => value.AsPercentageAmount();
}

/// <summary>
/// Shows the number of unlocked slots, also at levels where that number alone might not justify a
/// row.
/// </summary>
public sealed class ProductionSlotsCountInfoRow(ICityEntityConfigsModelDataProvider configs) : BuildingInfoRow
{
    /// <summary>
    /// If the base check fails, the configs with the same base name are compared. Slot counts of 0,
    /// 0 and 1 have two distinct values, so the row appears; 0, 0 and 0 have one, so it stays
    /// hidden.
    /// </summary>
    public override bool ShouldBeShown() =>
        base.ShouldBeShown()
        || configs.GetEntityConfigsForBaseName(CurrentLevelEntityConfig.BaseEntityName).DistinctBy(GetInternalValue).Count() > 1;

    public override string GetLabel() => this._("Unlocked slots: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.PRODUCTION_SLOT;

    protected override int GetInternalValue(ICityEntityConfig config) => config.Production.UnlockedSlots;
}

/// <summary>Shown only for buildings that produce automatically.</summary>
public sealed class ProductionTimeInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Production time: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.TIME;

    /// <summary>
    /// Switchable buildings count as well as automatic ones. Other policies, and a building without
    /// a reference product, give 0.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        config.Production.HasPolicy(ProductionPolicy.AUTOMATIC) || config.Production.HasPolicy(ProductionPolicy.SWITCHABLE)
            ? config.Production.ReferenceProduct?.ProductionTime ?? 0
            : 0;

    /// <summary>
    /// The value is a duration, so it is formatted as time and not as an amount.
    /// </summary>
    protected override string FormatValue(int value, ICityEntityConfig config) => TimeFormatting.GetRunningTimeDisplay(value);
}

/// <summary>
/// One class serves every provided resource: the type passed in selects the name, the icon's
/// resource, the tooltip and the amount.
/// </summary>
public sealed class ProvisionResourceInfoRow(ResourceType type, IResourceModelDataProvider resources) : BuildingInfoRow
{
    public override string GetLabel() => $"{resources.GetResourceNameForResourceType(type)}:";

    public override ResourceType? GetResourceType() => type;

    public override ITooltipConfig GetInfoRowTooltipConfig() => RequirementContext(type);

    protected override int GetInternalValue(ICityEntityConfig config) => config.Provisions.GetResource(type).Value;
}

/// <summary>
/// Takes the points directly from the config of the requested level.
/// </summary>
public sealed class RankingPointsInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Ranking points:");

    public override ResourceType? GetResourceType() => ResourceType.RANKING_POINTS;

    protected override int GetInternalValue(ICityEntityConfig config) => config.RankingPoints;
}

/// <summary>
/// The boost factor is fixed when the row is created, so the config and its level have no influence
/// on the value.
/// </summary>
public sealed class ResourceProductionBoostInfoRow(ResourceType type, float boostFactor, IResourceModelDataProvider resources)
    : BuildingInfoRow
{
    public override string GetLabel() => this._("CH20|%s Production Boost: ", resources.GetResourceNameForResourceType(type));

    public override ResourceType? GetResourceType() => type;

    public override Sprite? GetResourceIcon() => Sprites.GetBoostedSpriteForResource(type);

    /// <summary>
    /// Rounds up to whole percents, so a boost of 12.3 percent is shown as 13 with a sign.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => (int)MathF.Ceiling(boostFactor.AsRoundedPercentage(4));

    protected override string FormatValue(int value, ICityEntityConfig config) => value.AsPercentageAmount(useSign: true);

    /// <summary>
    /// The row exists to show a boost, so it is marked as one without comparing values.
    /// </summary>
    protected override bool IsBoosted() => true;
}

/// <summary>
/// The counterpart of CoinCapacityRow for supplies, also without effects.
/// </summary>
public sealed class SupplyCapacityInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Supply Capacity:");

    public override ResourceType? GetResourceType() => ResourceType.SUPPLIES;

    protected override int GetInternalValue(ICityEntityConfig config) => config.GetCapacityResourceByType(ResourceType.SUPPLIES);
}

/// <summary>
/// The size comes from an effect's config, not from the building's production config.
/// </summary>
public sealed class TrainingSizeInfoRow(IEffectConfigModelDataProvider effectConfigs) : BuildingInfoRow
{
    public override string GetLabel() => this._("Training size:");

    public override ResourceType? GetResourceType() => ResourceType.Building.PRODUCTION_SLOT;

    /// <summary>
    /// The effect config is found by name alone, and the building's level then selects the value.
    /// If there is no such config, the size is 0.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        effectConfigs.GetEffectConfigByName(EffectActionName.ARMORY_TRAINING_SLOT_INCREASE)?.GetValueByLevel(config.Level) ?? 0;
}

/// <summary>
/// The value is a speed supplied by the production queues, although the resource type is the one
/// for time.
/// </summary>
public sealed class TrainingTimeInfoRow(IProductionQueueDataProvider queues) : BuildingInfoRow
{
    public override string GetLabel() => this._("Training speed: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.TIME;

    protected override int GetInternalValue(ICityEntityConfig config) => queues.GetProductionSpeed(config);
}

/// <summary>Shows a slot for each builder, and marks the builders who get help from neighbours.</summary>
public sealed class WorkerHutNHBoostRow : BuildingInfoRow
{
    /// <summary>
    /// Skips the base class check, which could otherwise judge the row by its value of 0.
    /// </summary>
    public override bool ShouldBeShown() => true;

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("Buildings/Infos/WorkerNHBoostRow");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}

/// <summary>
/// The number of builders equals the building's level, so level 3 shows 3.
/// </summary>
public sealed class WorkersInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Builders: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.WORKER;

    protected override int GetInternalValue(ICityEntityConfig config) => config.Level;
}
