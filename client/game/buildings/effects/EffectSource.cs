namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>A number from the server that makes some effects stronger or weaker. Effects refer to it by its name.</summary>
public sealed record EffectSource(string Name, float Value);
