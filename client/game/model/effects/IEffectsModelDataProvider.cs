namespace Tessary.Client.Game.Model.Effects;

public interface IEffectsModelDataProvider
{
    bool HasEffect(EffectActionName actionName, string? target = null);

    bool HasEffectOnEntity(EffectActionName actionName, int entityId);

    float GetFirstEffectAdditionalValue(EffectActionName actionName, int originalValue, string? target = null);
}
