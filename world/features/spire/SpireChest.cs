namespace Tessary.World.Features;

/// <param name="Location">The part of the level, between two gates, in which the chest lies. Counted from 1.</param>
internal sealed record SpireChest(int Location, string Rarity);
