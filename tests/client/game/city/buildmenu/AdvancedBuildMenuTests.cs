using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class AdvancedBuildMenuTests() : WindowJourney(StartingWorld.Advanced)
{
    [Fact]
    public void An_unboosted_manufactory_is_placed_after_a_warning_that_can_be_switched_off()
    {
        var highlighting = Mayor.Get<IBoostedHighlightingDataProvider>();
        Assert.False(highlighting.ShouldDisplayWarningFor(Mayor.Config("G_Humans_Marble_1")));
        Player.Click("buildButton");
        Player.See(DialogConstants.Building);
        Player.ClickTab("Manufactories");
        Photograph("build-manufactories");

        Click(ButtonOf(All<BuildingSlot>().Single(card => card.Configuration!.NameHeader == "Steelworks"), "buyButton"));
        Player.See(DialogConstants.BoostedProductionWarningPopup);
        Photograph("unboosted");
        Player.Click("dontShowAgainToggle");
        Player.Click("acceptButton");

        AwaitNoWindow();
        Assert.Equal(CityActionState.CREATE_ENTITY, Mayor.Get<ICityActionStateDataProvider>().CurrentState);
        Assert.False(highlighting.ShouldDisplayWarningFor(Mayor.Config("G_Humans_Steel_1")));
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void News_neither_turn_a_card_that_is_being_read_nor_move_the_list()
    {
        Player.Click("buildButton");
        Player.See(DialogConstants.Building);
        Player.ClickTab("Manufactories");
        var list = Mayor.Client.Find<BuildingSlotScrollMediator>().Node.GetInChildren<ScrollView>()!;
        list.HorizontalNormalizedPosition = 0.5f;
        Host.RunFor(0.5);
        var card = All<BuildingSlot>()[4];
        Click(card);
        Assert.False(card.Node.Require<CardFlipping>().IsShowingFront());
        var before = (card.Configuration!.NameHeader, list.Content.AnchoredPosition);

        // After a lost connection, the world sends the whole city again, with the builders' hut.
        Grant(ResourceType.MONEY, 100);
        Mayor.Client.World.DropSockets();
        Host.RunFor(5);

        Assert.Equal(before, (card.Configuration!.NameHeader, list.Content.AnchoredPosition));
        Assert.False(card.Node.Require<CardFlipping>().IsShowingFront());
    }

    [Fact]
    public void A_building_at_its_cap_is_ticked_off_and_cannot_be_placed()
    {
        var card = Mayor.Get<IBuildingSlotConfigurationFactory>().CreateConfigurationFor(Mayor.Config("M_Humans_Barracks_1"));

        Assert.Equal(
            (true, "", "Building limit reached", false),
            (card.ShouldShowCheckmark, card.AmountMarkerText, card.RestrictionText, card.ButtonConfig!.ShouldActivateButton));
    }

    [Theory]
    [InlineData("nothing", "Green Place", true, "")]
    [InlineData("goods", "Blue", true, "")]
    [InlineData("money", "Green Place", false, "Not enough resources")]
    [InlineData("goods and money", "Green Place", false, "Not enough resources")]
    public void Diamonds_make_up_for_missing_goods_but_never_for_coins(
        string lacking, string look, bool isActive, string restriction)
    {
        var config = Mayor.Config("R_Humans_Residential_5");
        var good = config.Requirements.Costs.Last().Type;
        if (lacking.Contains("goods"))
            Grant(good, -Mayor.Has(good));
        if (lacking.Contains("money"))
            Grant(ResourceType.MONEY, -Mayor.Has(ResourceType.MONEY));

        var card = Mayor.Get<IBuildingSlotConfigurationFactory>().CreateConfigurationFor(config);

        var button = card.ButtonConfig!;
        Assert.StartsWith(look, $"{button.ButtonStyle} {button.ButtonText}");
        Assert.Equal((isActive, restriction), (button.ShouldActivateButton, card.RestrictionText));
        if (look != "Blue")
            return;
        button.ButtonOnClickHandler();
        Player.See(DialogConstants.BuyWithPremiumConfirmation);
        Assert.Equal(button.ButtonText, Label(All<PremiumConfirmationContent>()[0].Node, "premiumValue"));
    }

    [Fact]
    public void A_building_for_diamonds_is_confirmed_before_it_is_placed()
    {
        var button = Mayor.Get<IBuildingSlotConfigurationFactory>().CreateConfigurationFor(Mayor.Config("A_Humans_Monument1_1"))
            .ButtonConfig!;

        Assert.Equal("Blue 250", $"{button.ButtonStyle} {button.ButtonText}");
        button.ButtonOnClickHandler();
        Player.See(DialogConstants.BuyWithPremiumConfirmation);
    }

    [Theory]
    [InlineData(true, true, true, "")]
    [InlineData(true, false, true, "Not enough population")]
    [InlineData(true, true, false, "Not enough culture")]
    [InlineData(false, false, true, "Not enough resources")]
    public void A_card_names_what_is_missing(bool hasResources, bool hasPopulation, bool hasCulture, string restriction) =>
        Assert.Equal(
        restriction,
        new BuildingSlotConfigurationData
        {
            IsResearched = true,
            HasEnoughWorkers = true,
            HasEnoughResources = hasResources,
            HasEnoughPopulation = hasPopulation,
            HasEnoughCulture = hasCulture,
        }.GetRestrictionText());
}
