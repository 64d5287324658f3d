/*
 * Shows the training size that the armory slot effect grants at the building's level. It reads the
 * effect's configuration by name, and a missing configuration or level value gives 0.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class TrainingSizeInfoRow(IEffectConfigModelDataProvider effectConfigs) : BuildingInfoRow
{
    public override string GetLabel() => this._("Training size:");

    public override ResourceType? GetResourceType() => ResourceType.Building.PRODUCTION_SLOT;

    protected override int GetInternalValue(ICityEntityConfig config) =>
        effectConfigs.GetEffectConfigByName(EffectActionName.ARMORY_TRAINING_SLOT_INCREASE)?.GetValueByLevel(config.Level) ?? 0;
}
