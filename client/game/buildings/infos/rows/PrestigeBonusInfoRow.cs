/*
 * Shows the prestige bonus as a percentage, from an effect that belongs to this particular
 * building.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class PrestigeBonusInfoRow(IEffectsModelDataProvider effects, IResourceModelDataProvider resources)
    : BuildingInfoRow
{
    public override string GetLabel() => this._("GR8|%s Bonus", resources.GetResourceNameForResourceType(ResourceType.PRESTIGE));

    public override ResourceType? GetResourceType() => ResourceType.PRESTIGE;

    /// <summary>
    /// The effect is found by entity id, but its value by the config's level, so another level's
    /// config gives that level's bonus. Ceiling turns 12.3 into 13.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        effects.GetEffectByOwner(EffectActionName.AVAILABLE_PRESTIGE_BONUS, CityEntityId) is { } effect
            ? (int)MathF.Ceiling(effect.Config.GetOriginalValue(config.Level).AsRoundedPercentage(4))
            : 0;

    protected override string FormatValue(int value, ICityEntityConfig config) => value.AsPercentageAmount();
}
