namespace Tessary.Client.Game.Model.Effects;

public interface IEffectConfig
{
    EffectActionName EffectName { get; }

    IEffectMetaData? EffectMetaData { get; }

    /// <summary>As the static data gives it, without any rescaling.</summary>
    float GetOriginalValue(int level);
}
