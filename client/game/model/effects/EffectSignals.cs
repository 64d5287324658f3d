/*
 * Announces an expired effect along with the effect, and a model update without payload.
 */
namespace Tessary.Client.Game.Model.Effects;

public sealed class EffectExpiredSignal : Signal<EffectExpiredSignal, IEffect>;

public sealed class EffectsModelUpdatedSignal : Signal<EffectsModelUpdatedSignal>;
