using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

public sealed class RewardAccumulatorTests : ModelTest
{
    [Fact]
    public void What_a_flexible_reward_stands_for_in_the_present_chapter_is_added_too()
    {
        Client.Get<IFlexibleRewardsModelSetter>().SetRewards(
            [new() { id = "some", rewards = [Marbles(5), Marbles(7)] }]);
        var rewards = Client.Get<IDefaultRewardVOConverter>().ConvertRewards(
            [new() { type = "flexible_reward", subType = "some", amount = 2 }, Marbles(1)]);
        Client.Get<IOwnPlayerModelSetters>().SetTechnologySection(2);

        var sum = Client.Get<IRewardAccumulator>().AccumulateRewards(rewards);

        Assert.Equal([new Resource(Marble, 15)], sum.Cast<ReceiveResourceReward>().Select(reward => reward.Resource));
    }

    private static RewardVO Marbles(int amount) => new() { type = "good", subType = "marble", amount = amount };
}
