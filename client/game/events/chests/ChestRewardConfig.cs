/*
 * Pairs a chest's id with its rewards, which are converted once on construction, so later reads
 * return the same list.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Chests;

public sealed class ChestRewardConfig(IDefaultRewardVOConverter converter, ChestRewardVO vo)
{
    public string ChestId => vo.chestId;

    public IReadOnlyList<IReward> Rewards { get; } = converter.ConvertRewards(vo.rewards);
}
