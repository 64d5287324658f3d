using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Social.Players;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class TomeJourneyTests
{
    [Fact]
    public void A_tome_gives_the_reward_that_was_clicked()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var tome = mayor.Get<IInventoryDataProvider>().GetRewardSelectionKitItems()[0];
        mayor.Player.Open(DialogConstants.RewardSelectionKitOpen, tome);

        mayor.Player.Click("rewardTooltip");
        mayor.Player.Click("openButton");

        mayor.Player.See(DialogConstants.RewardScreen);
    }

    [Fact]
    public void The_building_that_arrives_is_the_one_that_the_tome_showed()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
            turn.City.Inventory = turn.City.Inventory.ConvertAll(
                item => item.SubType == "tome_beauty" ? item with { Chapter = 3 } : item));
        var inventory = mayor.Get<IInventoryDataProvider>();
        IRewardSelectionKitItem? Tome() => inventory.GetRewardSelectionKitItems().FirstOrDefault(each => each.ChapterIndex == 3);
        mayor.Client.RunUntil(() => Tome() is not null);
        var (index, reward) = mayor.Get<IRewardSelectionKitDataProvider>().GetChoices(3, Tome()!.ItemConfig.ID)[^1];
        var shown = new Buildings();
        reward.ApplyOn(shown);

        mayor.Get<RewardSelectionKitChoseOneCommand>().Execute(Tome()!.Id, index);

        Assert.Equal("A_All_Tortoise_3", shown.Last?.Id);
        mayor.Client.RunUntil(() => inventory.GetCityEntityItems().Exists(item => item.CityEntityConfig.Id == shown.Last!.Id));
    }

    private sealed class Buildings : RewardReceiver
    {
        public ICityEntityConfig? Last { get; private set; }

        public override void ReceiveBuilding(ReceiveBuildingReward reward) => Last = reward.BuildingConfig;
    }
}
