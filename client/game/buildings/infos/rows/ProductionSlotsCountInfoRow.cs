/*
 * Shows how many production slots a building has unlocked, including at levels without any if the
 * count varies.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class ProductionSlotsCountInfoRow(ICityEntityConfigsModelDataProvider configs) : BuildingInfoRow
{
    /// <summary>
    /// Counts of 0, 0 and 1 across the configs are two distinct values, which is enough.
    /// </summary>
    public override bool ShouldBeShown() =>
        base.ShouldBeShown()
        || configs.GetEntityConfigsForBaseName(CurrentLevelEntityConfig.BaseEntityName).DistinctBy(GetInternalValue).Count() > 1;

    public override string GetLabel() => this._("Unlocked slots: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.PRODUCTION_SLOT;

    protected override int GetInternalValue(ICityEntityConfig config) => config.Production.UnlockedSlots;
}
