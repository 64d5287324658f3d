using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Rewards.Conversion;

/// <summary>Turns what the server says about rewards into rewards. What it cannot convert is reported and left out.</summary>
public interface IRewardVOConverter
{
    IReward? Convert(RewardVO? vo);

    /// <summary>A new list.</summary>
    List<IReward> ConvertRewards(IEnumerable<RewardVO>? rewardVos);

    /// <param name="includeTypes">Only these types; <paramref name="excludeTypes"/> counts for nothing then.</param>
    IRewardSet ConvertRewardsToSet(
        IEnumerable<RewardVO>? rewardVos, IReadOnlyCollection<string>? includeTypes = null,
        IReadOnlyCollection<string>? excludeTypes = null);
}
