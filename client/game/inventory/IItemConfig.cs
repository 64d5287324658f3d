namespace Tessary.Client.Game.Inventory;

/// <summary>Describes one kind of <see cref="IInstantItem"/>.</summary>
public interface IItemConfig
{
    string Id { get; }

    Rarity Rarity { get; }

    string Name { get; }

    string Description { get; }

    int EffectConfigId { get; }

    /// <summary>The level of the item's effect, which decides how strong the effect is.</summary>
    int Level { get; }

    /// <summary>The number of spell fragments that the player gets for disenchanting one item of this kind.</summary>
    int SpellFragments { get; }

    /// <summary>
    /// The item's benefit as text for the player, such as "25%". Empty for items whose benefit is not a number.
    /// </summary>
    string FormattedBenefit { get; }
}
