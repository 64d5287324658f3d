/*
 * Combines the configured storage of one resource with the storage boost for the building's base
 * name. The boost is calculated from the config's own capacity, so each level gets its matching
 * bonus.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>Shows how much of a resource the building can store, including bonuses from effects.</summary>
public sealed class CapacityInfoRow(ResourceType type, IResourceModelDataProvider resources, IEffectsModelDataProvider effects)
    : BuildingInfoRow
{
    public override string GetLabel() => this._("%s Capacity: ", resources.GetResourceNameForResourceType(type));

    public override ResourceType? GetResourceType() => type;

    protected override int GetInternalValue(ICityEntityConfig config)
    {
        var capacity = config.GetCapacityResourceByType(type);
        var added = effects.GetFirstEffectAdditionalValue(EffectActionName.STORAGE_CAP_BOOST, capacity, config.BaseEntityName);
        // Adds before rounding: 1000 plus 150.4 gives 1150. A negative boost larger than the
        // capacity ends at 0.
        return Math.Max((int)MathF.Round(capacity + added), 0);
    }

    /// <summary>
    /// Checks that a boost exists, whatever its amount.
    /// </summary>
    protected override bool IsBoosted() =>
        effects.HasEffect(EffectActionName.STORAGE_CAP_BOOST, CurrentLevelEntityConfig.BaseEntityName);
}
