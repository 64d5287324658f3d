namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>All effects were replaced.</summary>
public sealed class EffectsModelUpdatedSignal : Signal<EffectsModelUpdatedSignal>;

/// <summary>Its time ran out. The model keeps it until the server sends a new list.</summary>
public sealed class EffectExpiredSignal : Signal<EffectExpiredSignal, IEffect>;
