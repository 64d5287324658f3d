/*
 * Holds the values that item configs share, taken from a record or passed one by one. Subclasses
 * add their effect and override FormattedBenefit, which InstantItem hands on.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public abstract class ItemConfig(
    string id, string name, string description, int effectConfigId, int level, int spellFragments, Rarity rarity) : IItemConfig
{
    protected ItemConfig(ItemVO vo)
        : this(vo.id, vo.name, vo.description, vo.effectConfigId, vo.level, vo.spellFragments, (Rarity)vo.rarity)
    {
    }

    public string Id => id;

    public string Name => name;

    /// <summary>
    /// Starts with the constructor's text; a subclass constructor may replace it, which the other
    /// values don't allow.
    /// </summary>
    public string Description { get; protected init; } = description;

    public int EffectConfigId => effectConfigId;

    public int Level => level;

    public int SpellFragments => spellFragments;

    public Rarity Rarity => rarity;

    public virtual string FormattedBenefit => "";

    public override string ToString() =>
        $"Rarity: {Rarity}, Id: {Id}, Name: {Name}, Description: {Description}, EffectConfigId: {EffectConfigId}, Level: {Level}";
}
