using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Hud.Offers;
using Tessary.Client.Game.Hud.Portraits;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Hud.TopBar;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class HudJourneyTests : HudJourney
{
    private Node Bar => Client.Find<TopHUDMediator>().Node;

    private CityActionState? Mode => Client.Get<ICityActionStateDataProvider>().CurrentState;

    [Fact]
    public void The_top_bar_follows_what_a_building_costs_and_who_builds_it()
    {
        Client.Host.RunFor(4);
        Player.Photograph("hud");
        var (coins, builders) = (Mayor.Has(ResourceType.MONEY), Client.Get<IWorkersDataProvider>().GetMaxWorkers());
        Assert.Equal(coins.AsFormattedAmount(), Bar.Named("money").Read());
        Assert.Equal($"{builders} | /{builders}", Bar.Named("builders").Read());

        Mayor.Place("R_Humans_Residential_1", 15, 11);
        Mayor.AwaitAnswers();
        Client.Host.RunFor(1);

        Assert.True(Mayor.Has(ResourceType.MONEY) < coins);
        Assert.Equal(Mayor.Has(ResourceType.MONEY).AsFormattedAmount(), Bar.Named("money").Read());
        Assert.Equal($"{builders - 1} | /{builders}", Bar.Named("builders").Read());
    }

    [Fact]
    public void The_quest_panel_covers_neither_events_nor_coins_and_the_world_map_shows_relics_in_place_of_people()
    {
        var events = Client.Find<OffersHudMediator>().Node.Named("events");
        // The notifications' handle waits until there are neighbours.
        var quests = Assert.Single(
            Client.Find<LeftSidePanelMediator>().Node.GetAllInChildren<SidePanelHandleMediator>(),
            handle => handle.Node.ActiveSelf);
        var place = events.AnchoredPosition;
        quests.FireHandlePressed();
        Client.Host.RunFor(1);
        Assert.True(events.WorldRect.Min.X > quests.Node.WorldRect.Max.X, "The panel's handle lies over the events.");
        var title = Client.Find<LeftSidePanelMediator>().Node.Named("titleText");
        Assert.True(title.WorldRect.Max.Y < Bar.Named("money").WorldRect.Min.Y, "The panel lies over the coins.");
        quests.FireHandlePressed();
        Client.Host.RunFor(1);
        Assert.Equal(place, events.AnchoredPosition);

        Client.Get<OpenGameStateCommand>().Execute(GameStateId.WorldMap);
        Player.Reach(GameStateId.WorldMap);

        Assert.False(Bar.Named("cityGroup").ActiveSelf);
        Assert.All(["relic1", "relic2", "relic3"], relic => Assert.NotEqual("", Bar.Named(relic).Read()));
    }

    [Fact]
    public void Build_builders_and_knowledge_open_their_windows()
    {
        (string Button, DialogBase Window)[] ways =
        [
            ("buildButton", DialogConstants.Building),
            ("builders", DialogConstants.CityEntityWorkerHut),
            ("knowledge", DialogConstants.KnowledgepointsAdd),
        ];
        foreach (var (button, window) in ways)
        {
            Player.Click(button);
            Player.See(window);
            Client.Snap($"hud-window-{button}");
            Player.Click("closeButton");
            Player.Reachable("settingsButton");
        }
    }

    [Fact]
    public void The_dock_leads_into_moving_and_selling_and_out_again()
    {
        Player.Click("moveButton");
        Assert.Same(CityActionState.MOVE_ENTITY, Mode);
        Assert.False(Player.Shows("buildButton") || Player.CanUse("moveModeButton"));
        Assert.Empty(Client.Stage.Scenes.FindAll<PlayerHUDMediator>());
        Player.Photograph("hud-move");

        Player.Click("sellModeButton");
        Assert.Same(CityActionState.SELL_ENTITY, Mode);
        Player.Click("doneButton");
        Assert.Same(CityActionState.DEFAULT, Mode);
        Player.Click("sellButton");
        Assert.Same(CityActionState.SELL_ENTITY, Mode);
        Assert.True(Player.CanUse("moveModeButton"));
    }

    [Fact]
    public void Buttons_stay_away_while_a_window_is_open_and_honour_a_mode_that_began_under_it()
    {
        Player.Click("settingsButton");
        Player.See(DialogConstants.SettingsWindow);
        Client.Get<CityChangeModeSignal.Trigger>().Fire(CityActionState.MOVE_ENTITY);
        Assert.False(Player.Shows("buildButton") || Player.Shows("doneButton"));

        Player.Click("closeButton");

        Player.Reachable("doneButton");
        Assert.False(Player.Shows("buildButton"));
    }

    [Fact]
    public void Escape_ends_a_mode_first_and_then_asks_to_leave_the_game()
    {
        Player.Click("moveButton");
        Player.Press(Key.Escape);
        Assert.Same(CityActionState.DEFAULT, Mode);
        Assert.Null(Player.Window);

        Player.Press(Key.Escape);
        Player.See(DialogConstants.ConfirmationPopupWithHardwareBackButton);
        Assert.False(Client.Stage.QuitRequested);
        Player.Click("accept");
        Assert.True(Client.Stage.QuitRequested);
    }

    [Fact]
    public void Escape_ends_a_mode_although_a_panel_was_left_open_under_it()
    {
        Player.Reachable("settingsButton");
        var panel = Client.Find<LeftSidePanelMediator>();
        panel.Node.GetInChildren<SidePanelHandleMediator>()!.FireHandlePressed();
        Player.Until(() => panel.IsViewExpanded);
        Player.Click("moveButton");

        Player.Press(Key.Escape);

        Assert.Same(CityActionState.DEFAULT, Mode);
        Assert.True(panel.IsViewExpanded);
    }

    [Fact]
    public void A_selected_building_is_named_with_its_level_unless_it_gives_culture_and_says_that_it_lacks_a_street()
    {
        Player.Click("moveButton");
        var house = Mayor.First(CityEntityType.RESIDENTIAL);
        Client.Get<CitySelectEntityCommand>().Execute(house);
        Assert.Equal($"{house.CityEntityConfig.Name} | {house.CityEntityConfig.Level}", Caption());
        Player.Photograph("hud-selected");

        var statue = Mayor.Place("A_Humans_Statue_1", 15, 11);
        Mayor.AwaitAnswers();
        Client.Get<CitySelectEntityCommand>().Execute(statue);
        Assert.Equal(statue.CityEntityConfig.Name, Caption());

        var remote = Mayor.Place("R_Humans_Residential_1", 26, 5);
        Mayor.AwaitAnswers();
        Client.Get<CitySelectEntityCommand>().Execute(remote);
        Assert.Equal("This building needs a street to the Main Hall. | Residence | 1", Caption());

        Client.Get<CityDeselectEntityCommand>().Execute();
        Assert.Null(Caption());

        string? Caption() => Client.Stage.Scenes.FindAll<BuildingCenterHUDMediator>().SingleOrDefault()?.Node.Read();
    }

    [Fact]
    public void Every_plate_explains_itself()
    {
        var capacity = Client.Get<IResourceModelDataProvider>().GetCapForResource(ResourceType.MONEY)!.Value;
        Player.Reachable("settingsButton");

        Assert.Contains($"Coins | {Mayor.Has(ResourceType.MONEY)} / {capacity}", Explain("money"));
        Assert.Contains($"Supplies | {Mayor.Has(ResourceType.SUPPLIES)} / ", Explain("supplies"));
        Assert.Matches(@"0% \| 10% \| 25% \| 50% .* Available \| 22 \| For the next level \| 28 ", Explain("culture"));
        Assert.EndsWith("In total | 48 | At work | 8 | Available | 40", Explain("population"));
        Assert.Contains("Limit | 10", Explain("knowledge"));
        Assert.Contains($"Diamonds | {Mayor.Has(ResourceType.PREMIUM)} | ", Explain("premium"));
    }

    [Fact]
    public void An_icon_flies_from_the_map_to_the_coins()
    {
        Player.Reachable("settingsButton");
        var camera = Client.Get<ICityMapCameraController>().GetCamera()!;
        var icon = Client.Stage.Assets.Load<Template>("Hud/FlyingIcons/FlyingIcon")!;
        var (start, arrivals) = (new Vector2(700, 300), 0);
        Client.Get<FlyingBlimpAnimationCompletedSignal>().Listen(_ => arrivals++);

        Client.Get<FlyingBlimpCommand>().Execute(
            new FlyingBlimpParameter(icon, camera.ScreenToWorld(start)) { BlimpText = "+250" });

        Assert.Equal(0, Vector2.Distance(start, Client.Find<FlyingBlimpView>().Node.Position), 1f);
        Client.Host.RunFor(0.4);
        Client.Snap("hud-flying");
        Client.Host.RunFor(1.2);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void A_troubled_connection_shows_until_a_request_gets_through()
    {
        var symbol = Client.Find<DisconnectedItemMediator>().Node.Named("disconnectedImage");
        Client.Host.RunFrames(2);
        Assert.False(symbol.ActiveSelf);

        var held = Mayor.Faults.Hold("CityMapService.placeBuilding");
        Mayor.Place("R_Humans_Residential_1", 15, 11);
        Player.Until(() => symbol.ActiveSelf);
        held.Release();

        Player.Until(() => !symbol.ActiveSelf);
    }

    [Fact]
    public void A_new_session_in_German_has_one_top_bar_again()
    {
        var old = Bar;
        Client.Get<ChangeLanguageCommand>().Execute(Locale.de_DE);
        Player.Until(() => Player.Reads("Bauen"));
        Client.Get<RelogCommand>().Execute();
        Player.Until(() => !old.IsAlive() && Player.CanUse("builders"));

        Assert.Single(Client.Stage.Scenes.FindAll<TopHUDMediator>());
        Client.Host.RunFor(4);
        Explain("culture", "-German");
        Explain("knowledge", "-German");
        Player.Click("settingsButton");
        Player.See(DialogConstants.SettingsWindow);
        foreach (var tab in new[] { "Spiel", "Konto", "Hilfe" })
        {
            Player.ClickTab(tab);
            Player.Photograph($"settings-{tab}");
        }
    }

    private string Explain(string plate, string variant = "")
    {
        Client.Host.Move(Bar.Named(plate).WorldRect.Center);
        Client.Host.RunFor(1.2);
        Client.Snap($"hud-{plate}{variant}");
        return Assert.Single(Client.Stage.Scenes.FindAll<BrixTooltipComponent>()).Node.Read();
    }
}
