using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Tests.Game;

public sealed class RewardAccumulatorTests : ModelTest
{
    [Fact]
    public void What_a_flexible_reward_stands_for_is_added_too()
    {
        Client.Get<IFlexibleRewardsModelSetter>().SetRewards(
            [new() { id = "some", rewards = [new() { type = "good", subType = "marble", amount = 5 }] }]);
        var rewards = Client.Get<IDefaultRewardVOConverter>().ConvertRewards(
            [new() { type = "flexible_reward", subType = "some", amount = 2 }, new() { type = "good", subType = "marble", amount = 1 }]);

        var sum = Client.Get<IRewardAccumulator>().AccumulateRewards(rewards);

        Assert.Equal([new Resource(Marble, 11)], sum.Cast<ReceiveResourceReward>().Select(reward => reward.Resource));
    }
}
