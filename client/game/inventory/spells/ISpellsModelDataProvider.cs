namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpellsModelDataProvider
{
    /// <summary>Whether the building carries the effect of any spell.</summary>
    bool HasActiveSpells(ICityEntity cityEntity);

    ISpell? GetSpellById(string? id);
}
