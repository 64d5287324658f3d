using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class SpellsFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
        [StaticTables.Of("city.SpellsById", Spells.Records()), StaticTables.Of("effects.EffectConfigs", Spells.Effects())];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        city.Enchantments = [];
        if (start != StartingWorld.Advanced)
            return;
        foreach (var spell in Spells.All)
            city.Stock.Add(spell.Id, 3);
    }

    public override void CatchUp(Turn turn) => turn.City.Enchantments.RemoveAll(each =>
        each.Ends <= turn.Now || (each.BuildingId != 0 && !turn.City.Owns(each.BuildingId)));

    public override IEnumerable<EffectVO> Effects(Turn turn) => turn.City.Enchantments.Select(each =>
    {
        var pet = each.Spell == Spells.PetFood ? turn.City.Buildings.Find(building => building.Id == each.BuildingId) : null;
        return new EffectVO
        {
            confId = pet is null ? Spells.EffectOf(Spells.Get(each.Spell)) : Pets.EffectOf(pet.Blueprint.Design),
            ownerId = each.BuildingId == 0 ? "" : $"{each.BuildingId}",
            level = pet?.Blueprint.Level ?? 1,
            stage = pet?.Stage ?? 0,
            remainingTime = (int)(each.Ends - turn.Now),
            type = "spell",
        };
    });
}
