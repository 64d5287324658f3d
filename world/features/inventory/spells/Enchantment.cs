namespace Tessary.World.Features;

/// <param name="BuildingId">The building that the spell works on; 0 for the whole city.</param>
internal sealed record Enchantment(string Spell, int BuildingId, long Ends);
