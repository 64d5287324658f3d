/*
 * Shows an armory's training size, which comes from an effect config looked up by name and not
 * from the building's own config.
 */
using Tessary.Client.Game.Model.Effects;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

public sealed class TrainingSizeInfoRow(IEffectConfigModelDataProvider effectConfigs) : BuildingInfoRow
{
    public override string GetLabel() => this._("Training size:");

    public override ResourceType? GetResourceType() => ResourceType.Building.PRODUCTION_SLOT;

    /// <summary>
    /// The building's level selects the effect's value; a missing effect config gives 0.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        effectConfigs.GetEffectConfigByName(EffectActionName.ARMORY_TRAINING_SLOT_INCREASE)?.GetValueByLevel(config.Level) ?? 0;
}
