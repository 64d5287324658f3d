using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards.Kits;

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
