namespace Tessary.World.Features;

partial class City
{
    /// <summary>The spells that work on the city or on its buildings now.</summary>
    public List<Enchantment> Enchantments { get; set; } = [];

    public bool IsEnchanted(Building building) => Enchantments.Exists(spell => spell.BuildingId == building.Id);
}
