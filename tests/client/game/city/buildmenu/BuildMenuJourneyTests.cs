using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class BuildMenuJourneyTests() : WindowJourney(StartingWorld.AfterTutorial)
{
    private CityActionState? Mode => Mayor.Get<ICityActionStateDataProvider>().CurrentState;

    [Fact]
    public void A_card_leads_to_placing_its_building()
    {
        var residences = Mayor.City.GetEntitiesOfType(CityEntityType.RESIDENTIAL).Count;
        OpenMenu();
        Assert.False(ButtonOf(Card("Cobbled Street"), "buyButton").IsButtonActive);

        Click(Card("Residence"));
        Assert.False(Card("Residence").Node.Require<CardFlipping>().IsShowingFront());
        Photograph("build-basics");
        Click(ButtonOf(Card("Residence"), "buyButton"));

        AwaitNoWindow();
        Assert.Equal(CityActionState.CREATE_ENTITY, Mode);
        Host.RunFor(1);
        var preview = Mayor.Get<ICityActionStateDataProvider>().SelectedEntity!;
        Assert.Equal("R_Humans_Residential_1", preview.ConfigId);
        Assert.Equal(residences, Mayor.Entities.Count(entity => entity.Type == CityEntityType.RESIDENTIAL && entity != preview));
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void The_great_goal_shows_after_selling_what_came_under_a_window()
    {
        var goal = Mayor.Client.Find<MilestoneButtonView>();
        Player.Click("sellButton");
        Player.Open(DialogConstants.SellBuilding, Mayor.First(CityEntityType.WORKSHOP));
        Player.See(DialogConstants.SellBuilding);
        Mayor.Client.World.Visit(
            Mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => turn.City.QuestsFinished = GreatGoal.Of(turn.City)!.Quests);
        Player.Until(() => Mayor.Get<IMilestoneDataProvider>().GetMilestoneQuest()!.IsAccomplished);
        Player.Click("cancelButton");
        AwaitNoWindow();

        Player.Press(Key.Escape);

        Player.Until(() => goal.GetNormalizedProgress() == 1);
    }

    [Fact]
    public void Without_a_free_builder_a_card_leads_to_the_hut_where_diamonds_free_or_hire_one()
    {
        Grant(ResourceType.PREMIUM, 500);
        var sites = new[] { Mayor.Place("R_Humans_Residential_1", 23, 11), Mayor.Place("R_Humans_Residential_1", 23, 13) };
        Mayor.AwaitAnswers();
        OpenMenu();
        var button = ButtonOf(Card("Residence"), "buyButton");
        Assert.Equal("Add Builder", Label(button.Node, "label"));

        Click(button);
        Player.See(DialogConstants.CityEntityWorkerHut);
        Assert.Equal(
            ["Residence", "Residence", "LVL 3 to unlock", "LVL 4 to unlock", "LVL 5 to unlock"],
            All<WorkersSlot>().Select(slot => Label(slot.Node, "text")));
        Assert.Equal([1, 1, 1, 0, 0], All<WorkersSlot>().Select(slot => slot.Node.GetAllInChildren<ButtonComponent>().Count()));
        Photograph("builders");

        Click(ButtonOf(All<WorkersSlot>()[0], "button"));
        ConfirmDiamonds();
        Player.Until(() => Label(All<WorkersSlot>()[1].Node, "text") == "Idle");
        Mayor.AwaitAnswers();
        Assert.Single(sites, site => site.IsInConstructionOrUpgrading());

        var before = Diamonds;
        Player.See(DialogConstants.CityEntityWorkerHut);
        Click(ButtonOf(All<WorkersSlot>()[2], "button"));
        ConfirmDiamonds();
        AwaitNoWindow();
        Mayor.AwaitAnswers();
        Assert.Equal((3, before - 200), (Mayor.City.GetWorkerHut()!.CityEntityConfig.Level, Diamonds));

        // The world sells no fourth builder before the player has researched the next level of the hut.
        Host.RunFor(1);
        Player.Open(DialogConstants.CityEntityWorkerHut, Mayor.City.GetWorkerHut()!);
        Player.See(DialogConstants.CityEntityWorkerHut);
        Assert.False(ButtonOf(All<WorkersSlot>()[3], "button").IsButtonActive);
        Assert.Equal("Unlock technology", Label(All<WorkersSlot>()[3].Node, "text"));
        Photograph("builder-locked");
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void A_plot_is_paid_only_after_a_yes_and_the_question_can_be_switched_off()
    {
        Grant(ResourceType.PREMIUM, 1000);
        var (before, plots) = (Diamonds, Mayor.Get<IExpansionModelDataProvider>().GetExpansionLocations());
        var land = Mayor.Get<IUnlockedAreasModel>();

        BuyPlot(plots[0]);
        Player.Click("dontShowPremiumConfirmationToggle");
        Photograph("confirmation");
        Player.Click("cancelButton");
        Player.See(DialogConstants.BuildExpansion);
        Photograph("expansions");
        Assert.Equal(0, Mayor.Faults.Seen("CityMapService.unlockArea"));

        Click(ButtonOf(Card("Premium Expansion"), "buyButton"));
        Player.Click("dontShowPremiumConfirmationToggle");
        ConfirmDiamonds();
        Player.Until(() => land.IsGridPositionWithinUnlockedAreas(plots[0]) && Diamonds == before - 100);
        AwaitNoWindow();

        BuyPlot(plots[1]);
        Player.Until(() => land.IsGridPositionWithinUnlockedAreas(plots[1]));
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void From_the_menu_an_expansion_asks_for_its_plot()
    {
        Grant(ResourceType.PREMIUM, 100);
        OpenMenu();
        Player.ClickTab("Expansions");
        Assert.False(ButtonOf(Card("City Expansion"), "buyButton").IsButtonActive);

        Click(ButtonOf(Card("Premium Expansion"), "buyButton"));
        ConfirmDiamonds();

        AwaitNoWindow();
        Assert.Equal(CityActionState.EXPANSION, Mode);
        Assert.Equal(0, Mayor.Faults.Seen("CityMapService.unlockArea"));
    }

    [Fact]
    public void A_call_to_action_opens_the_menu_at_its_building()
    {
        var call = Actor.Of<ICrmCallToAction>().Answer("TargetId", "G_Humans_Gems").As<ICrmCallToAction>();

        Player.Open(DialogConstants.BuildingWithID, call);
        Player.See(DialogConstants.BuildingWithID);

        var card = All<BuildingSlot>().Single(each => each.Configuration!.CityEntityConfig.BaseEntityName == "G_Humans_Gems");
        Assert.True(All<RecyclerScrollview>()[0].ViewPort.WorldRect.Contains(card.Node.WorldRect.Center));
    }

    [Fact]
    public void Each_knowledge_point_bought_with_coins_makes_the_next_dearer()
    {
        Grant(ResourceType.MONEY, 4000 - Mayor.Has(ResourceType.MONEY));
        var points = Mayor.Has(ResourceType.KNOWLEDGE_POINTS);
        Mayor.Get<OpenDialogCommand>().Execute(DialogConstants.KnowledgepointsAdd);
        Player.See(DialogConstants.KnowledgepointsAdd);
        var button = ButtonOf(All<KnowledgeCardMediator>()[0], "buyButton");

        Click(button);

        Player.Until(() => Mayor.Has(ResourceType.KNOWLEDGE_POINTS) == points + 1);
        Photograph("knowledge");
        Assert.Equal(
            (2000, "2500", false), (Mayor.Has(ResourceType.MONEY), Label(button.Node, "resourceText"), button.IsButtonActive));
        Mayor.ExpectTheWorldToAgree();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Selling_pays_the_refund_and_warns_first_if_it_does_not_fit(bool isStoreFull)
    {
        var cap = Mayor.Get<IResourceModelDataProvider>().GetCapForResource(ResourceType.MONEY)!.Value;
        Grant(ResourceType.MONEY, (isStoreFull ? cap : 1) - Mayor.Has(ResourceType.MONEY));
        var workshop = Mayor.First(CityEntityType.WORKSHOP);
        Player.Open(DialogConstants.SellBuilding, workshop);
        Player.See(DialogConstants.SellBuilding);
        Photograph("sell");

        Player.Click("confirmButton");

        if (isStoreFull)
        {
            Player.See(DialogConstants.FullStorageSellBuildingPopup);
            Assert.Contains(workshop, Mayor.Entities);
            return;
        }
        AwaitNoWindow();
        Player.Until(() => Mayor.Has(ResourceType.MONEY) == 76);
        Assert.DoesNotContain(workshop, Mayor.Entities);
        Mayor.ExpectTheWorldToAgree();
    }

    private BuildingSlot Card(string name) => All<BuildingSlot>().Single(card => card.Configuration?.NameHeader == name);

    private void OpenMenu()
    {
        Player.Click("buildButton");
        Player.See(DialogConstants.Building);
    }

    private void BuyPlot(GridPosition plot)
    {
        Player.Open(DialogConstants.BuildExpansion, plot);
        Player.See(DialogConstants.BuildExpansion);
        Click(ButtonOf(Card("Premium Expansion"), "buyButton"));
    }
}
