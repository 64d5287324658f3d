using Tessary.Client.Game.Tutorial.Registry;
using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Tests.Game;

public sealed class TutorialRegistryTests : HudJourney
{
    [Fact]
    public void Controls_are_found_by_their_key_or_by_what_they_show()
    {
        Assert.True(TutorialRegistry.SceneNodes.HasKey("BuildButton"));
        Client.Host.Click(TutorialRegistry.SceneNodes.Get("BuildButton")!);
        Client.Host.RunFor(1);
        Assert.True(TutorialRegistry.BuildingSlotsBuyButtons.HasKey("R_Humans_Residential_1"));
        Assert.False(TutorialRegistry.BuildingSlotsBuyButtons.HasKey("A_Humans_Statue_1"));

        Client.Host.Click(TutorialRegistry.SceneNodes.Get("Tab3")!);
        Client.Host.RunFor(1);
        Assert.True(TutorialRegistry.BuildingSlotsBuyButtons.HasKey("A_Humans_Statue_1"));
        Assert.False(TutorialRegistry.BuildingSlotsBuyButtons.HasKey("R_Humans_Residential_1"));

        Player.Click("closeButton");
        Client.Host.RunFor(1);
        Assert.False(TutorialRegistry.BuildingSlotsBuyButtons.HasKey("A_Humans_Statue_1"));
        Assert.False(TutorialRegistry.SceneNodes.HasKey("Tab3"));

        Player.Click("WorldMap");
        Client.RunUntil(
            () => Client.Stage.Scenes.FindAll<WorldMapInfoGoodScoutable>().Any(marker => marker.ScoutableProvince is not null));
        var shown = Client.Find<WorldMapInfoGoodScoutable>();
        var (column, row) = shown.ScoutableProvince!.CellPosition;
        Assert.Same(shown.Node, TutorialRegistry.WorldMapInfoGoodScoutableButtons.Get($"{column}/{row}"));
    }

    [Fact]
    public void Of_two_with_the_same_key_the_first_is_found_until_it_goes()
    {
        var category = new TutorialRegistryCategory<string>();
        category.Register("hall", "first");
        category.Register("hall", "second");
        category.Unregister("hall", "third");
        Assert.Equal("first", category.Get("hall"));

        category.Unregister("hall", "first");
        Assert.Equal("second", category.Get("hall"));
    }
}
