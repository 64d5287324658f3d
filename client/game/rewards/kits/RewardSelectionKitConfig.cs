using Tessary.Api.Records;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>A kit of several rewards, from which the player picks one.</summary>
public interface IRewardSelectionKitConfig
{
    /// <summary>
    /// The rewards as the server describes them. Some of them depend on the chapter in which the player received the kit.
    /// </summary>
    IReadOnlyList<RewardVO> Rewards { get; }

    string ID { get; }

    string Name { get; }

    string Description { get; }

    Rarity Rarity { get; }

    int SpellFragments { get; }

    string IconId { get; }
}

public sealed class RewardSelectionKitConfig(RewardSelectionKitVO vo) : IRewardSelectionKitConfig
{
    public IReadOnlyList<RewardVO> Rewards => vo.rewards ?? [];

    public string ID => vo.id;

    public string Name => vo.name;

    public string Description => vo.description;

    public Rarity Rarity => (Rarity)vo.rarity;

    public int SpellFragments => vo.spellFragments;

    public string IconId => vo.iconId;
}
