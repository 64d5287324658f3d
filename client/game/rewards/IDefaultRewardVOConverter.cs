using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Rewards;

public interface IDefaultRewardVOConverter
{
    /// <summary>Null, after a report, for a kind that the client does not know.</summary>
    IReward? Convert(RewardVO? vo);

    /// <summary>Leaves out what cannot be converted.</summary>
    IReadOnlyList<IReward> ConvertRewards(List<RewardVO>? vos);
}
