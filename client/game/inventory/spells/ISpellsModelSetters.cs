using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpellsModelSetters
{
    /// <summary>Replaces all spells; no list changes nothing. A repeated id is reported and skipped.</summary>
    void SetSpells(List<SpellVO>? records);
}
