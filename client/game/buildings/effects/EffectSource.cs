namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>A factor of the server's that rescales every effect that names it.</summary>
public sealed record EffectSource(string Name, float Value);
