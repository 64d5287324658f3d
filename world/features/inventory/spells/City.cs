namespace Tessary.World.Features;

partial class City
{
    /// <summary>The spells at work.</summary>
    public List<Enchantment> Enchantments { get; set; } = [];

    public bool IsEnchanted(Building building) => Enchantments.Exists(spell => spell.BuildingId == building.Id);
}
