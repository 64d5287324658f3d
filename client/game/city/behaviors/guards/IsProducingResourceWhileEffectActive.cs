using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>The building yields that resource, and an effect of the player changes what collecting it brings.</summary>
public sealed class IsProducingResourceWhileEffectActive(
    EffectActionName effectActionName, ResourceType resourceType, IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        effects.HasEffect(effectActionName) && entity?.CollectibleResources().Exists(resource => resource.Type == resourceType) == true;
}
