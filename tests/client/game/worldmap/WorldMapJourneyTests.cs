using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Hud.Portraits;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.News;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;
using Tessary.Client.Game.WorldMap.Visiting;
using Tessary.World;
using Tessary.World.Faults;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class WorldMapJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    private Core.Accounts.Player Player => mayor.Player;

    private IEncountersModelDataProvider Encounters => mayor.Get<IEncountersModelDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_provinces_people_are_won_over_by_gifts()
    {
        OpenEncounter(3);
        Player.Click("negotiateButton");
        Client.RunUntil(() => Encounters.ProvinceEncounters[3].IsSolved);
        Client.Host.RunFor(1);
        Assert.Equal("", string.Join('\n', Client.Problems));
        Player.Photograph("negotiated");
    }

    [Fact]
    public void What_an_encounter_and_a_full_squad_cost_follows_the_stock()
    {
        var marble = ResourceType.GetResourceTypeForString("marble")!;
        mayor.Grant(marble, -mayor.Has(marble));
        OpenEncounter(3);
        Assert.InRange(PriceOn("negotiateButton"), 1, 1000);
        var prices = Prices();

        mayor.Grant(marble, 1000);
        Client.Host.RunFor(1);
        Assert.Equal("Negotiate", Player.Reachable("negotiateButton").Node.Read());
        Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => turn.City.Stock.Add(Units.Of(turn.City)[0].BaseName, -3));
        Client.RunUntil(() => !Prices().SequenceEqual(prices));
        Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id,
            turn => prices = Recruits.Prices(turn.City).ConvertAll(price => price.cost));
        Assert.Equal(prices, Prices());

        var diamonds = mayor.Has(ResourceType.PREMIUM);
        Player.Click("negotiateButton");
        Client.RunUntil(() => Encounters.ProvinceEncounters[3].IsSolved);
        Assert.Equal(diamonds, mayor.Has(ResourceType.PREMIUM));

        List<int> Prices()
        {
            List<int> prices = [];
            Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => prices = Recruits.Prices(turn.City)
                .ConvertAll(
                    price => Encounters.GetHealingCosts(mayor.Get<IUnitConfigDataProvider>().GetUnitConfig(price.unitId))));
            return prices;
        }
    }

    [Fact]
    public void Troops_that_are_sent_against_a_few_outlaws_clear_the_way()
    {
        OpenEncounter(1);
        Player.Reachable("fightButton");
        mayor.Get<OpenDialogAsQueuedCommand>().Execute(DialogConstants.RatingPopup);
        Player.Click("fightButton");
        Client.Host.RunFor(1);
        AssertAlone(DialogConstants.ArmyDeploymentWindow);
        foreach (var slot in Client.Stage.Scenes.FindAll<DeploySlotView>().Take(5))
            Client.Host.Click(slot);
        Player.Photograph("army");
        Player.Click("fightButton");
        Player.Until(() => Player.Reads("Victory!"));
        AssertAlone(DialogConstants.EncounterBattleResult);
        Client.Host.RunFor(2);
        Player.Photograph("battle");
        Player.Click("okButton");
        Client.RunUntil(() => Encounters.ProvinceEncounters[1].IsSolved);
        Assert.Equal("", string.Join('\n', Client.Problems));

        void AssertAlone(DialogBase dialog) =>
            Assert.Same(dialog, Assert.Single(mayor.Get<IDialogModelDataProvider>().GetOpenDialogs()).Dialog);
    }

    [Fact]
    public void An_encounter_does_not_wait_for_ever_for_a_battle_whose_answer_was_lost()
    {
        OpenEncounter(1);
        var encounter = Encounters.ProvinceEncounters[1];
        mayor.Faults.Refuse("BattlefieldService.instantBattle", 500);

        mayor.Get<InstantProvinceBattleCommand>().Execute(encounter, []);
        Assert.True(encounter.IsWaitingForResponse);

        Client.RunUntil(() => !encounter.IsWaitingForResponse);
    }

    [Fact]
    public void Players_without_troops_read_where_to_get_some()
    {
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            foreach (var unit in Units.Of(turn.City))
                turn.City.Stock.Add(unit.BaseName, -turn.City.Stock[unit.BaseName]);
        });
        Client.Restart();
        Player.Reach(GameStateId.City);
        OpenEncounter(1);
        Player.Until(() => Player.Reads("To fight, train troops in the barracks."));
        Player.Photograph("untrained");

        mayor.Wait(2 * 86_400);
        mayor.CloseGreetings();
        Client.Host.Click(Client.Stage.Scenes.FindAll<GoodsEncounterButton>()[1]);

        Player.Until(() => Player.Reads("Your new troops are waiting in the barracks."));
        Player.Photograph("trained");
    }

    [Fact]
    public void Only_known_provinces_lie_on_painted_land_and_it_goes_on_for_ever()
    {
        OpenMap();
        var map = Client.Find<WorldMapView>();
        var provinces = Cells(-4, 4).Select(mayor.Get<IWorldMapDataProvider>().GetProvinceAt)
            .ToLookup(province => province.IsScouted);
        Assert.All(provinces[false], province => Assert.False(LandBelow(province).ActiveSelf));
        Assert.All(provinces[true], province => Assert.NotNull(LandBelow(province).Require<SpriteRenderer>().Sprite));
        Assert.NotEmpty(provinces[false]);
        Assert.NotEmpty(provinces[true]);

        var sprites = mayor.Get<IProvincesTilesSpriteProvider>();
        Assert.All(Cells(-9, 9), cell => Assert.NotNull(sprites.GetTileSprite(CellTypeHelper.GetLandTile(cell))));

        Node LandBelow(IWorldMapProvince province) => map.GetProvinceView(province)!.Node.Find("land")!;

        static IEnumerable<OffsetCoordinate> Cells(int first, int last) =>
            from column in Enumerable.Range(first, last - first + 1)
            from row in Enumerable.Range(first, last - first + 1)
            select new OffsetCoordinate(column, row);
    }

    [Fact]
    public void A_scout_on_its_way_is_offered_once_and_only_while_it_is_on_its_way()
    {
        OpenMap();
        var scouting = mayor.Get<IWorldMapScoutingModelGetters>();
        var open = scouting.ScoutableProvinceList.Where(province => province.State == ScoutableProvinceState.UNLOCKED).Take(2)
            .ToList();
        Pick(open[0]);
        Player.See(DialogConstants.WorldMapStartScouting);
        Player.Click("confirmButton");
        Client.RunUntil(() => scouting.IsScouting && Player.Window is null);

        Pick(open[0]);
        Player.See(DialogConstants.WorldMapScoutingProgress);
        Assert.Single(mayor.Get<IDialogModelDataProvider>().GetOpenDialogs());
        var window = Client.Find<ScoutingProgressWindowView>().Node;
        Assert.Equal(window.WorldRect.Center.X, window.GetInChildren<ProgressBar>()!.Node.WorldRect.Center.X, 1f);
        mayor.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => Player.Window is null);

        Pick(open[1]);
        Player.See(DialogConstants.WorldMapScoutAnother);
        mayor.Get<WorldMapInstantFinishScoutingCommand>().Execute(scouting.ScoutData);
        Client.RunUntil(() => Player.Window is null);
        Assert.False(scouting.IsScouting);
        Assert.Equal("", string.Join('\n', Client.Problems));

        void Pick(IWorldMapProvince province) => mayor.Get<ProvinceClickedSignal.Trigger>().Fire(province);
    }

    [Fact]
    public void A_scout_that_has_nearly_arrived_is_called_off_for_what_is_left()
    {
        OpenMap();
        var scouting = mayor.Get<IWorldMapScoutingModelGetters>();
        var open = scouting.ScoutableProvinceList.Where(province => province.State == ScoutableProvinceState.UNLOCKED)
            .OrderByDescending(province => ((ScoutableProvince)province).Distance).ToList();
        mayor.Get<WorldMapStartScoutingCommand>().Execute(open[0]);
        Client.RunUntil(() => scouting.IsScouting);
        mayor.Wait(scouting.ScoutData!.TotalTime - 120);
        mayor.Get<ProvinceClickedSignal.Trigger>().Fire(open[1]);
        Player.See(DialogConstants.WorldMapScoutAnother);
        var (price, diamonds) = (PriceOn("confirmButton"), mayor.Has(ResourceType.PREMIUM));
        Assert.True(price < scouting.ScoutData.InstantCost);

        Player.Click("confirmButton");
        Player.See(DialogConstants.BuyWithPremiumConfirmation);
        Player.Click("acceptButton");
        Client.RunUntil(() => !scouting.IsScouting);
        Client.Host.RunFor(1);
        Assert.Equal(diamonds - price, mayor.Has(ResourceType.PREMIUM));
    }

    [Fact]
    public void Scouts_that_were_sent_from_another_window_are_shown_once_they_cannot_be_sent_again()
    {
        OpenMap();
        var scouting = mayor.Get<IWorldMapScoutingModelGetters>();
        var open = scouting.ScoutableProvinceList.First(province => province.State == ScoutableProvinceState.UNLOCKED);
        var (column, row) = open.CellPosition;
        Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => World.Features.Scouting.Start(turn.City, column, row));

        mayor.Get<WorldMapStartScoutingCommand>().Execute(open);

        Client.RunUntil(() => Player.Reads("Your scouts have not come back from their last province yet."));
        Client.RunUntil(() => scouting.IsScouting);
    }

    [Fact]
    public void What_was_told_of_the_map_since_the_last_visit_is_asked_for_anew()
    {
        OpenMap();
        mayor.Get<OpenGameStateCommand>().Execute(GameStateId.City);
        Client.RunUntil(GameStateId.City);
        mayor.Get<WorldMapFetchAreasCommand>().Execute(["0,-1"]);
        var map = mayor.Get<IWorldMapDataProvider>();
        Client.RunUntil(() => map.GetProvinceAt(new(0, -1)) is GoodProvince);
        var old = map.GetProvinceAt(new(0, -1));

        mayor.Get<OpenGameStateCommand>().Execute(GameStateId.WorldMap);
        Client.RunUntil(GameStateId.WorldMap);
        Client.RunUntil(() => map.GetProvinceAt(new(0, -1)) is GoodProvince);
        Assert.NotSame(old, map.GetProvinceAt(new(0, -1)));
    }

    [Fact]
    public void The_land_where_a_drag_stops_the_cameras_flight_is_loaded()
    {
        OpenMap();
        var camera = mayor.Get<IWorldMapCameraController>().GetCamera()!.Node;
        camera.Require<CameraMoverController>().MoveTo(HexGridUtils.GetCellCoordinatesAt(new(40, 0)));
        Client.Host.RunFor(0.2);
        var middle = Client.Stage.ScreenSize / 2;
        Client.Host.Drag(middle, middle + new Vector2(12, 0), frames: 3);

        var area = mayor.Get<WorldMapAreaFactory>().GetAreaPosition(camera.Position);
        Client.RunUntil(() => mayor.Get<IWorldMapDataProvider>().GetWorldAreaAt(area) is not VirtualWorldMapArea);
    }

    [Fact]
    public void Another_players_city_can_be_looked_at_and_left()
    {
        var (camera, zoomWhileLoading) = (mayor.Get<ICityMapCameraController>(), 0f);
        var viewAtHome = camera.View = (Vector2.Zero, 8);
        mayor.Get<VisitedCityStartLoadingBuildingsCommand>().Listen(() => zoomWhileLoading = camera.View.Zoom);
        OpenMap();
        var home = mayor.Get<IWorldMapDataProvider>().OwnPlayerProvince!;
        var neighbour = mayor.Get<IWorldMapDataProvider>().GetProvinces().OfType<IPlayerProvince>()
            .Where(province => province is { IsEmpty: false, ProvincePlayerInformation.GuildInfo: not null } && province != home)
            .MinBy(province => Vector2.Distance(province.Position, home.Position))!;
        Tap(neighbour.CellPosition.Q, neighbour.CellPosition.R);
        Assert.Single(Client.Stage.Scenes.FindAll<WorldMapPlayerButtonsMediator>(), fan => fan.Node.IsActiveInHierarchy);
        mayor.Get<VisitCityCommand>().Execute(neighbour.ProvincePlayerInformation!.Player);
        Client.RunUntil(GameStateId.Visiting);
        Client.Host.RunFor(2);
        Player.Photograph("visit");
        Assert.Equal(camera.View.Zoom, zoomWhileLoading);

        var visit = mayor.Get<IVisitedPlayersCityDataProvider>();
        Assert.Equal(neighbour.ProvincePlayerInformation!.Player.Name, visit.GetVisitedCity()?.Player.Name);
        Assert.NotEmpty(visit.GetAllBuildings());
        Assert.Contains(visit.GetVisitedCity()!.Player.Name!, Client.Find<VisitedPlayerPortraitMediator>().Node.Read());
        Assert.DoesNotContain(Client.Stage.Scenes.FindAll<NewsButtonMediator>(), button => button.Node.IsActiveInHierarchy);
        Assert.All(
            visit.GetVisitedCity()!.CityEntities.Where(entity => !entity.IsStreet())
                .GroupBy(entity => entity.CityEntityConfig.BaseEntityName),
            kind => Assert.Single(kind, entity => mayor.Get<ICityEntityTemplateResolver>().GetVariant(entity) == 0));

        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => turn.City.UnseenRequests = 1);
        Client.RunUntil(() => mayor.Get<IIndicatorDetector>().Detect(IndicatorId.GUILDS) == 1);
        Player.Click("ownBanner");
        Player.See(DialogConstants.ForeignGuildWindow);
        Player.Press(Key.Escape);
        mayor.AwaitNoWindow();
        mayor.AwaitAnswers();
        Assert.Equal(1, mayor.Get<IIndicatorDetector>().Detect(IndicatorId.GUILDS));

        Player.Click("backToCityButton");
        Client.RunUntil(GameStateId.City);
        Assert.False(visit.HasDownloadedPlayerCity());
        Assert.Equal(viewAtHome, camera.View);
        Client.Host.RunFor(1);
        Player.Photograph("home");
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    [Fact]
    public void A_visit_that_the_world_never_answers_ends_within_seconds()
    {
        OpenMap();
        mayor.Faults.DropRequest("OtherPlayerService.visitPlayer", FaultSwitches.Always);
        var province = mayor.Get<IWorldMapDataProvider>().OwnPlayerProvince!;
        mayor.Get<VisitCityCommand>().Execute(province.ProvincePlayerInformation!.Player);
        Client.RunUntil(() => Client.State == GameStateId.City, gameSeconds: 10);
    }

    [Fact]
    public void The_list_of_provinces_is_as_high_as_its_rows_and_keeps_its_tabs_in_place()
    {
        OpenMap();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.ProvinceOverview);
        Player.See(DialogConstants.ProvinceOverview);
        Client.Host.RunFor(0.5);
        var style = Client.Find<DialogDefaultStyle>();
        var (fewExplored, tabs) = (style.WindowContainer.Size.Y, style.TabContainer!.WorldRect.YMax);

        Client.Host.Click(style.TabContainer.Children[1]);
        Client.Host.RunFor(1);

        Assert.True(fewExplored < style.WindowContainer.Size.Y, $"{fewExplored}, {style.WindowContainer.Size.Y}");
        Assert.Equal(tabs, style.TabContainer.WorldRect.YMax, 0.5f);
    }

    private int PriceOn(string button) => int.Parse(Player.Reachable(button).Node.GetInChildren<Text>()!.Text);

    private void OpenEncounter(int number)
    {
        OpenMap();
        Tap(0, -1);
        Client.RunUntil(() => Encounters.ProvinceEncounters.Count > 0);
        Client.Host.RunFor(1);
        Client.Host.Click(Client.Stage.Scenes.FindAll<GoodsEncounterButton>()[number]);
    }

    private void OpenMap()
    {
        Player.Click("WorldMap");
        Client.RunUntil(GameStateId.WorldMap);
        Client.RunUntil(() => mayor.Get<IWorldMapDataProvider>().GetProvinceAt(new(0, -1)) is GoodProvince);
        Client.Host.RunFor(1);
    }

    private void Tap(int column, int row) => Client.Host.Tap(
        mayor.Get<IWorldMapCameraController>().GetCamera()!.WorldToScreen(HexGridUtils.GetCellCoordinatesAt(new(column, row))));
}
