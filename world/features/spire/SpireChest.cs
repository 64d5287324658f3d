namespace Tessary.World.Features;

/// <param name="Location">From 1: the part of the level, between two gates, in which it lies.</param>
internal sealed record SpireChest(int Location, string Rarity);
