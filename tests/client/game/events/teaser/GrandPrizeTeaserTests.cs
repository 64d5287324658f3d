/*
 * Checks how an event presents its grand prize, by driving a client against a simulated world and
 * reading texts and views from the scene. The theory goes the player's way, from the event's main
 * window through the teaser button to the teaser, once per theme. The fact starts at the teaser
 * itself and compares the stages shown there with those shown for the building in the inventory.
 * Both wait for a view to exist and then run a little longer before they read or click.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Teaser;
using Tessary.Client.Game.Inventory;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>What an event is about, as its windows tell it before anybody has won it.</summary>
public sealed class GrandPrizeTeaserTests
{
    /// <summary>
    /// A row gives the theme, the teaser's title, the label of the button that opens it, then the
    /// expected counts of set pictures and evolving views. The zodiac theater must show 0 and 1,
    /// the aquatic scroll 4 and 0.
    /// </summary>
    [Theory]
    [InlineData("theater_zodiac", "Powerful Evolutions Await!", "Evolutions", 0, 1)]
    [InlineData("scroll_aquatic", "The Water Walk", "Reward Preview", 4, 0)]
    [InlineData("shuffle_garden", "Bramble's Garden", "Reward Preview", 3, 0)]
    public void Shows_the_buildings_of_the_event(string theme, string title, string button, int ofSet, int evolving)
    {
        using var mayor = new Mayor(StartingWorld.Advanced, firstEvent: theme);
        var client = mayor.Client;
        mayor.AwaitEvent();
        // Which window is the event's main one comes from its asset mapping and may still be null
        // here. The next line relies on this wait when it drops the null check.
        client.RunUntil(() => client.Get<ICurrencyEventAssetProvider>().GetEventAssetMapping().EventMain is not null);
        client.Get<OpenDialogCommand>().Execute(client.Get<ICurrencyEventAssetProvider>().GetEventAssetMapping().EventMain!);
        client.RunUntil(() => client.Stage.Scenes.FindAll<OpenGrandPrizeTeaserButton>().Any());
        client.Host.RunFor(1);

        var opener = client.Find<OpenGrandPrizeTeaserButton>().Node;
        Assert.Contains(opener.GetAllInChildren<Text>(), text => text.Text == button);
        mayor.Player.Click(opener.GetAllInChildren<Button>().First());
        client.RunUntil(() => client.Stage.Scenes.FindAll<MainEventGrandPrizeTeaserMediator>().Any());
        client.Host.RunFor(1);

        var teaser = client.Find<MainEventGrandPrizeTeaserMediator>().Node;
        Assert.Contains(teaser.GetAllInChildren<Text>(), text => text.Text == title);
        // Both counts are compared as one pair, so a failure shows the two together.
        Assert.Equal(
            (ofSet, evolving),
            (
                teaser.GetAllInChildren<GrandPrizeTeaserSetBuildingPicture>().Count(),
                teaser.GetAllInChildren<GrandPrizeTeaserEvoBuildingView>().Count()));
        Assert.Empty(client.Problems);
    }

    [Fact]
    public void Shows_the_stages_of_the_building_that_the_player_would_win()
    {
        using var mayor = new Mayor(StartingWorld.Advanced, firstEvent: "theater_zodiac");
        var client = mayor.Client;
        client.RunUntil(() => client.Get<ICurrencyEventDataProvider>().IsEventActive());
        client.Get<OpenGrandPrizeTeaserCommand>().Execute();
        client.RunUntil(() => client.Stage.Scenes.FindAll<GrandPrizeTeaserEvoBuildingView>().Any());
        client.Host.RunFor(1);
        mayor.Player.Click(client.Find<GrandPrizeTeaserEvoBuildingView>().InfoButton);
        var teased = Stages();

        // The first overview has to be gone before the second opens. Otherwise Stages could read
        // the old window again and the comparison would prove nothing.
        client.Find<EvolvingBuildingStageOverviewMediator>().Close();
        client.RunUntil(() => !client.Stage.Scenes.FindAll<EvolvingBuildingStageOverviewMediator>().Any());
        // First throws if the starting world's inventory lacks a building of this name.
        var won = client.Get<IInventoryDataProvider>().GetCityEntityItems()
            .First(item => item.CityEntityConfig.Name == "House of Five Generations");
        client.Get<OpenEvolvingBuildingStageOverviewForConfig>().Execute(won.CityEntityConfig);
        Assert.Equal(Stages(), teased);
        Assert.Empty(client.Problems);

        // Reads the texts of whichever stage overview is open, stage by stage in scene order, so
        // the two results match only if content and order both agree.
        List<string> Stages()
        {
            client.RunUntil(() => client.Stage.Scenes.FindAll<EvolvingBuildingStageView>().Any());
            client.Host.RunFor(1);
            return
            [
                .. client.Find<EvolvingBuildingStageOverviewMediator>().Node.GetAllInChildren<EvolvingBuildingStageView>()
                    .SelectMany(stage => stage.Node.GetAllInChildren<Text>()).Select(text => text.Text),
            ];
        }
    }
}
