/*
 * Supplies what is needed to show a selection kit to the player: texts, rarity and icon.
 */
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards;

public interface IRewardSelectionKitConfig
{
    string Name { get; }

    string Description { get; }

    Rarity Rarity { get; }

    string IconId { get; }

    /// <summary>What disenchanting one kit yields.</summary>
    int SpellFragments { get; }
}
