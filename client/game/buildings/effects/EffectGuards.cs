/*
 * Conditions on a building that decide whether a behavior applies to it. Each guard is a stateless
 * check that asks the effect providers anew on every call, and each rejects a null entity. Some
 * look at the effects that are active now, others only at what the building's config can grant.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Approves buildings that grant at least one active effect.</summary>
public sealed class HasActiveEffectGuard(IEffectConfigModelDataProvider configs, IEffectsModelDataProvider effects)
    : IBehaviorGuard
{
    /// <summary>
    /// Goes from the configs of the building to the effects it owns. A timed effect with 0 seconds
    /// left does not count, even while the model still holds it. Comparing with true turns the null
    /// for a building without configs into false.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) => entity is not null &&
        configs.GetEffectConfigsByConfigBaseName(entity.CityEntityConfig.BaseEntityName)?.Any(config =>
            effects.GetEffectByOwner(config.EffectName, entity.Id) is { IsPermanent: true } or { RemainingTime: >= 1 }) == true;
}

/// <summary>Approves buildings that have the given effect.</summary>
public sealed class HasEffectGuard(EffectActionName effectActionName, IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && effects.HasEffectOnEntity(effectActionName, entity.Id);
}

public sealed class IsExpiredGuard(IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && effects.IsCityEntityExpired(entity);
}

/// <summary>Approves a building if the player has the effect and can collect the resource there.</summary>
public sealed class IsProducingResourceWhileEffectActive(
    EffectActionName effectActionName, ResourceType resourceType, IEffectsModelDataProvider effects) : IBehaviorGuard
{
    /// <summary>
    /// The effect may come from anywhere, since HasEffect is asked without a target; only the
    /// resource has to be on this building.
    /// </summary>
    public bool IsApproving(ICityEntity? entity) =>
        effects.HasEffect(effectActionName)
        && entity?.CollectibleResources().Exists(resource => resource.Type == resourceType) == true;
}

/// <summary>
/// Approves buildings whose config includes the prestige bonus, whether or not the effect is active
/// at the moment.
/// </summary>
public sealed class ProvidesPrestigeGuard(IEffectConfigModelDataProvider configs) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.BaseEntityName is { } name &&
        configs.GetEffectConfigByConfigBaseName(name, EffectActionName.AVAILABLE_PRESTIGE_BONUS) is not null;
}
