namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>A factor from the server. It multiplies all effects whose <see cref="IEffectConfig.Source"/> has this name.</summary>
public sealed record EffectSource(string Name, float Value);
