using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpellsModelGetters
{
    ISpell? GetSpellById(string? id);

    /// <summary>Returns a copy of the list of all spells, in the order in which the server sent them.</summary>
    List<ISpell> GetSpells();
}

public interface ISpellsModelSetters
{
    /// <summary>Replaces all spells, unless <paramref name="records"/> is null. A spell with a repeated id is skipped.</summary>
    void SetSpells(List<SpellVO>? records);
}

public sealed class SpellsModel : InvalidatableModel, ISpellsModelSetters, ISpellsModelGetters
{
    private readonly OrderedDictionary<string, ISpell> spellsById = [];

    public ISpell? GetSpellById(string? id) => spellsById.GetOptional(id);

    public List<ISpell> GetSpells() => [.. spellsById.Values];

    public void SetSpells(List<SpellVO>? records)
    {
        if (records is null)
            return;

        spellsById.Clear();
        foreach (var record in records)
        {
            if (!spellsById.TryAdd(record.id, new Spell(record)))
                ErrorTracking.RecordException("SpellModelCreationException", "Duplicate id on map");
        }
    }

    public override void Invalidate() => spellsById.Clear();
}
