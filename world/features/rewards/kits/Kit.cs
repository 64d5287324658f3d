namespace Tessary.World.Features;

/// <summary>A tome. The player opens it and picks one of its rewards.</summary>
/// <param name="Rarity">From 1 to 5.</param>
internal sealed record Kit(string Id, string Name, string Description, int Rarity, params Reward[] Choices);
