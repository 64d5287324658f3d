using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Rewards;

/// <summary>A pool of rewards, each with its chance.</summary>
public sealed class WeightedReward(IDefaultRewardVOConverter converter, WeightedRewardVO vo) : IWeightedReward
{
    public string Id => vo.id;

    public IReadOnlyList<IRewardChance> RewardChances { get; } =
        [.. (vo.chances ?? []).Select(chance => new RewardChance(converter.Convert(chance)!, chance.percentage))];
}
