using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Rewards;

/// <summary>A pool of rewards, each with its chance.</summary>
public interface IWeightedReward
{
    string Id { get; }

    IReadOnlyList<IRewardChance> RewardChances { get; }
}

public sealed record WeightedReward(string Id, IReadOnlyList<IRewardChance> RewardChances) : IWeightedReward
{
    /// <summary>Leaves out rewards that cannot be converted.</summary>
    public WeightedReward(IRewardVOConverter converter, WeightedRewardVO vo) : this(
        vo.id,
        [.. from chance in vo.chances ?? []
            let reward = converter.Convert(chance)
            where reward is not null
            select new RewardChance(reward, chance.percentage)])
    {
    }
}
