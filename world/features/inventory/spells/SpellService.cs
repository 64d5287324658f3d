namespace Tessary.World.Features;

internal static class SpellService
{
    public static void CastSpell(Turn turn, RequestSpellServiceCastSpell request)
    {
        var spell = Take(turn.City, request.spellId);
        if (!spell.IsGlobal)
            throw new RefusalException("Needs a target", "Choose a building for this spell.");
        Enchant(turn.City, spell, 0);
    }

    public static void CastSpellOnBuilding(Turn turn, RequestSpellServiceCastSpellOnBuilding request)
    {
        var city = turn.City;
        var spell = Take(city, request.spellId);
        var building = city.Get(request.buildingId);
        if (building.Activity == Activity.UnderConstruction)
            throw new RefusalException("Builders at work", "Spells only work on finished buildings.");
        if (spell.Id == Spells.Teleport)
        {
            if (building.Blueprint.Role == Role.Street || building.Blueprint.Design.IsUnique)
                throw new RefusalException("Too heavy", "This building cannot be moved into your inventory.");
            Production.WindUp(city, building);
            Construction.PutAway(city, building);
            return;
        }

        if (!spell.Targets(building.Blueprint.Design))
            throw new RefusalException("No effect", "This spell does not work on that building.");
        Enchant(city, spell, building.Id);
    }

    private static Spell Take(City city, string spellId)
    {
        var spell = Array.Find(Spells.All, spell => spell.Id == spellId)
            ?? throw new RefusalException("Unknown spell", "Nobody here knows that spell.");
        if (city.Stock[spell.Id] < 1)
            throw new RefusalException("No spell left", "Your academy can prepare more of them.");
        city.Stock.Add(spell.Id, -1);
        city.Did(new Cast(spell.Id));
        return spell;
    }

    // Casting a spell again adds to the time that is left.
    private static void Enchant(City city, Spell spell, int buildingId)
    {
        var running = city.Enchantments.Find(each => each.Spell == spell.Id && each.BuildingId == buildingId);
        if (running is not null)
            city.Enchantments.Remove(running);
        city.Enchantments.Add(new Enchantment(spell.Id, buildingId, (running?.Ends ?? city.Now) + spell.Seconds));
    }
}
