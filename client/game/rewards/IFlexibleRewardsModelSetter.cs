/*
 * Takes the containers that later lookups of flexible rewards are answered from.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Rewards;

public interface IFlexibleRewardsModelSetter
{
    void SetRewards(IEnumerable<FlexibleRewardContainerVO> rewards);
}
