using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>What an opened chest gave, and the grand prizes that it won besides.</summary>
public sealed record ChestRewardGroup(IReadOnlyList<IReward> OpenedChestRewards, IReadOnlyList<IReward> GrandPrizeRewards)
{
    public ChestRewardGroup(ChestRewardGroupVO vo, IDefaultRewardVOConverter converter)
        : this(converter.ConvertRewards(vo.openedChestRewards), converter.ConvertRewards(vo.grandPrizeRewards))
    {
    }
}
