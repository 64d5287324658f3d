using Tessary.Api.Records;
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
