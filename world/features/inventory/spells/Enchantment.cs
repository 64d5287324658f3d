namespace Tessary.World.Features;

/// <param name="BuildingId">0 for a spell over the whole city.</param>
internal sealed record Enchantment(string Spell, int BuildingId, long Ends);
