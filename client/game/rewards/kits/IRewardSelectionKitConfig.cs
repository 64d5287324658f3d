using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>A tome from which the player picks one reward.</summary>
public interface IRewardSelectionKitConfig
{
    /// <summary>Not converted yet: their amounts depend on the chapter in which the tome was gained.</summary>
    IReadOnlyList<RewardVO> Rewards { get; }

    string ID { get; }

    string Name { get; }

    string Description { get; }

    Rarity Rarity { get; }

    int SpellFragments { get; }

    string IconId { get; }
}
