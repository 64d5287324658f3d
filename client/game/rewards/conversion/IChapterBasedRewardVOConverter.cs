using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Rewards.Conversion;

/// <summary>Converts as if the player were in another chapter.</summary>
public interface IChapterBasedRewardVOConverter
{
    List<IReward> ConvertRewards(IEnumerable<RewardVO>? rewardVos, int chapter);
}
