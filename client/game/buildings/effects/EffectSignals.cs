namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>All effects were replaced.</summary>
public sealed class EffectsModelUpdatedSignal : Signal<EffectsModelUpdatedSignal>;

/// <summary>The time of an effect has run out. The model keeps the effect until the server sends a new list of effects.</summary>
public sealed class EffectExpiredSignal : Signal<EffectExpiredSignal, IEffect>;
