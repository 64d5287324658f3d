namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpellsModelGetters
{
    ISpell? GetSpellById(string? id);

    /// <summary>A new list, in the order of the table.</summary>
    List<ISpell> GetSpells();
}
