/*
 * Approves when the config of the building's base name has an AVAILABLE_PRESTIGE_BONUS effect,
 * whether or not it is working now; null is refused.
 */
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class ProvidesPrestigeGuard(IEffectConfigModelDataProvider configs) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.BaseEntityName is { } name &&
        configs.GetEffectConfigByConfigBaseName(name, EffectActionName.AVAILABLE_PRESTIGE_BONUS) is not null;
}
