namespace Tessary.Client.Game.Model.Effects;

public sealed class EffectExpiredSignal : Signal<EffectExpiredSignal, IEffect>;
