/*
 * Reads effects by owner, target or type. Only the owner lookup may return null.
 */
namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectsModelGetters
{
    IReadOnlyDictionary<string, IEffect>? GetEffectsByOwner(int cityEntityId);
    List<IEffect> GetAllEffectsOnTarget(EffectActionName actionName, string? target, int? optionId);
    IReadOnlyList<IEffect> GetAllEffectsOfType(string type);
}
