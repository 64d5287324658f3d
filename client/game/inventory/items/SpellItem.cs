/*
 * Presents a spell as an inventory item by building the record for the base class from an id and
 * an amount.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class SpellItem(int id, int amount, ISpell spell, IEffectConfig? effect)
    : InventoryItem(new() { id = id, amount = amount, subtype = "" }), ISpellItem
{
    public ISpell Spell => spell;

    public override Rarity Rarity => Rarity.Basic;

    public override int SpellFragments => spell.SpellFragments;

    // Without an effect config the spell has no targets, so the answer is false for every
    // building.
    public bool CanBeCastOnBuilding(ICityEntity entity) => effect?.HasTarget(entity.CityEntityConfig.BaseEntityName) ?? false;

    public override void ApplyOn(IItemHandler handler) => handler.HandleSpell(this);
}
