namespace Tessary.Client.Game.Model.Effects;

public interface IEffectConfig
{
    EffectActionName EffectName { get; }
}
