using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>One of the effects that come with the building is still working.</summary>
public sealed class HasActiveEffectGuard(IEffectConfigModelDataProvider configs, IEffectsModelDataProvider effects)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null &&
        configs.GetEffectConfigsByConfigBaseName(entity.CityEntityConfig.BaseEntityName)?.Any(config =>
            effects.GetEffectByOwner(config.EffectName, entity.Id) is { IsPermanent: true } or { RemainingTime: >= 1 }) == true;
}
