namespace Tessary.Client.Game.Inventory;

/// <summary>One kind of instant item.</summary>
public interface IItemConfig
{
    string Id { get; }

    Rarity Rarity { get; }

    string Name { get; }

    string Description { get; }

    int EffectConfigId { get; }

    /// <summary>The level at which the effect's value is read.</summary>
    int Level { get; }

    /// <summary>What disenchanting one piece yields.</summary>
    int SpellFragments { get; }

    /// <summary>As players read it; empty for a kind without a number.</summary>
    string FormattedBenefit { get; }
}
