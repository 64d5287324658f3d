using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// Remembers the disenchanted items that the server does not know about yet, and corrects the server's data accordingly.
/// </summary>
public interface IUnsentDisenchantments
{
    List<InventoryItemVO> Correct(List<InventoryItemVO> items);

    CityResourceVO Correct(CityResourceVO stock);
}

public sealed class UnsentDisenchantments : InvalidatableModel, IUnsentDisenchantments
{
    private readonly OrderedDictionary<string, int> spells = [];
    private readonly OrderedDictionary<int, int> items = [];
    private int fragments;

    public void AddSpell(string spellId) => spells[spellId] = spells.GetValueOrDefault(spellId) + 1;

    public void AddItem(int itemId) => items[itemId] = items.GetValueOrDefault(itemId) + 1;

    public void AddFragments(int amount) => fragments += amount;

    /// <summary>Returns one request for each spell id and each item id, and clears the list of unsent disenchantments.</summary>
    public ServerRequest[] Take()
    {
        ServerRequest[] requests =
        [
            .. spells.Select(spell => new RequestDisenchantServiceDisenchantSpells(spell.Key, spell.Value)),
            .. items.Select(item => new RequestDisenchantServiceDisenchantItems(item.Key, item.Value)),
        ];
        Invalidate();
        return requests;
    }

    public List<InventoryItemVO> Correct(List<InventoryItemVO> items)
    {
        if (this.items.Count == 0)
            return items;
        foreach (var item in items)
            item.amount -= this.items.GetValueOrDefault(item.id);
        return items.FindAll(item => item.amount > 0);
    }

    public CityResourceVO Correct(CityResourceVO stock)
    {
        if (stock is not { resources: { } amounts })
            return stock;
        foreach (var (spell, count) in spells)
            amounts[spell] = Math.Max(0, amounts.GetValueOrDefault(spell) - count);
        if (fragments > 0)
        {
            var name = ResourceType.SPELL_FRAGMENT.GetName();
            amounts[name] = amounts.GetValueOrDefault(name) + fragments;
        }

        return stock;
    }

    public override void Invalidate()
    {
        spells.Clear();
        items.Clear();
        fragments = 0;
    }
}
