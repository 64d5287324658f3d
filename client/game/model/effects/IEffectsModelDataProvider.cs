/*
 * Answers questions about effects by action name, by target or by entity id; a target may be null,
 * and some queries default to that.
 */
namespace Tessary.Client.Game.Model.Effects;

public interface IEffectsModelDataProvider
{
    bool HasEffect(EffectActionName actionName, string? target = null);

    bool HasEffectOnEntity(EffectActionName actionName, int entityId);

    bool HasEffectsOnEntity(int entityId);

    /// <summary>
    /// Takes a whole number but returns a float, so a caller that needs a whole amount must round.
    /// </summary>
    float GetFirstEffectAdditionalValue(EffectActionName actionName, int originalValue, string? target = null);

    /// <summary>The sum over the effects on the target; 0 without one.</summary>
    float GetEffectFactor(EffectActionName actionName, string? target, float baseFactor);

    bool IsCityEntityExpired(ICityEntity entity);
}
