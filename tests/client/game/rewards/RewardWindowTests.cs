using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.Rewards.Views;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class RewardWindowTests
{
    [Theory]
    [InlineData(2)]
    [InlineData(38)]
    public void All_rewards_can_be_seen_equal_ones_too(int count)
    {
        using var mayor = new Mayor(StartingWorld.AfterTutorial);
        var coins = new ReceiveResourceReward(new Resource(ResourceType.MONEY, 500));

        mayor.Player.Open(
            DialogConstants.RewardScreen, new RoyalPassClaimAllRewardScreenInfo([.. Enumerable.Repeat(coins, count)]));
        mayor.Player.See(DialogConstants.RewardScreen);
        mayor.Client.Host.RunFor(5);

        var cards = mayor.Client.Stage.Scenes.FindAll<RewardView>().ToList();
        Assert.Equal(count, cards.Count);
        var scroll = mayor.Client.Stage.Scenes.FindAll<ScrollView>().Single(view => view.Node.Name == "scrollRect");
        foreach (var (end, card) in new[] { (0f, cards[0]), (1f, cards[^1]) })
        {
            if (scroll.Enabled)
                scroll.NormalizedPosition = new Vector2(end, 0);
            mayor.Client.Host.RunFrames(2);
            mayor.Player.Photograph($"rewards-{count}-{end}");
            Assert.True(scroll.Node.WorldRect.Contains(card.Node.WorldRect.Center), $"Card {end} is out of sight.");
        }
    }

    [Fact]
    public void Buildings_are_counted_and_resources_measured()
    {
        using var mayor = new Mayor(StartingWorld.AfterTutorial);
        var home = mayor.First(CityEntityType.RESIDENTIAL).CityEntityConfig;
        var coins = new Resource(ResourceType.MONEY, 500);

        mayor.Player.Open(DialogConstants.RewardScreen, new RoyalPassClaimAllRewardScreenInfo(
            [new ReceiveBuildingReward(home, 2), new ReceiveBuildingReward(home, 1), new ReceiveResourceReward(coins)]));
        mayor.Player.See(DialogConstants.RewardScreen);

        Assert.Equal(
            [$"2x | {home.Name}", home.Name, "x500 | Coins"],
            mayor.Client.Stage.Scenes.FindAll<RewardView>().Select(card => card.Node.Read()));
    }
}
