using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>An effect of that name works on this very building.</summary>
public sealed class HasEffectGuard(EffectActionName effectActionName, IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && effects.HasEffectOnEntity(effectActionName, entity.Id);
}
