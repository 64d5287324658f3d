using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>The rewards from an opened chest, and the grand prizes that the player won by opening the chest.</summary>
public sealed record ChestRewardGroup(IReadOnlyList<IReward> OpenedChestRewards, IReadOnlyList<IReward> GrandPrizeRewards)
{
    public ChestRewardGroup(ChestRewardGroupVO vo, IDefaultRewardVOConverter converter)
        : this(converter.ConvertRewards(vo.openedChestRewards), converter.ConvertRewards(vo.grandPrizeRewards))
    {
    }
}
