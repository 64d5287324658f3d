/*
 * Drives the city model through the life of its entities: timed states, matching server news to
 * what stands, plots for sale, removal and selection. The tests put entities in place with Build,
 * move the clock with Wait, feed server answers in with Receive, and read what was announced as
 * text from the list that Listen returns. Intercept catches outgoing batches, so a test decides
 * when and how each is answered. Built entities are numbered from 1 in the order of building, and
 * the expected texts rely on that.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Tests.Game;

public sealed class EntityTests : CityTest
{
    /// <summary>
    /// A transition falls due strictly after its second. With 30 seconds the site is still under
    /// construction at second 30 and idle at 31; with 0 it still needs one further second.
    /// </summary>
    [Theory]
    [InlineData(30)]
    [InlineData(0)]
    public void A_construction_ends_in_the_second_after_it_is_due_and_asks_the_server_to_confirm(int seconds)
    {
        var (sent, heard) = (Intercept(), Listen());
        var config = Define("Hut", with: vo => vo.requirements = new() { worker = 1 });
        var site = Build(config, state: new ConstructionVO { next_state_transition_in = seconds });

        Wait(seconds);
        // The forced refresh shows that the site is unfinished because of the time, not because
        // nobody looked.
        Model.RefreshAllStates();
        Assert.Equal((CityEntityState.CONSTRUCTION, 0, 1), (site.State, site.ActiveLevel(), site.CurrentWorkingWorkers));

        Wait(1);
        Assert.Equal((CityEntityState.IDLE, 1, 0), (site.State, site.ActiveLevel(), site.CurrentWorkingWorkers));
        Assert.Equal(["updated 1", "finished 1"], heard);
        Assert.IsType<RequestCityMapServiceUpdate>(Assert.Single(sent).Requests[0]);
    }

    [Fact]
    public void Time_stands_still_for_a_building_without_a_street()
    {
        // The unconnected state wraps the one it pauses. The site reports the inner state, and its
        // 120 seconds remain 120 after a wait of 500.
        var site =
            Build(Define("Hut"), state: new UnconnectedVO { paused_state = new UpgradingVO { next_state_transition_in = 120 } });
        Wait(500);

        Assert.Equal((false, CityEntityState.UPGRADING), (site.IsConnected, site.State));
        Assert.Equal(120, site.GetRemainingConstructionTimeInSeconds());
    }

    /// <summary>
    /// Elapsed time is the full 3600 less what is left, and collecting opens once more than 600
    /// seconds have passed. With 3400 left, 200 have passed and 400 are to go; with 3000 left the
    /// minimum is just reached, so one more second is enough.
    /// </summary>
    [Theory]
    [InlineData(3400, 400)]
    [InlineData(3000, 0)]
    public void An_automatic_production_becomes_collectable_after_its_minimum_time(int secondsLeft, int untilCollectable)
    {
        var coins = Product("money 100", 3600);
        var config = Define("House", "residential", with: vo => vo.production = Automatic(600, coins));
        var house = Build(config, state: Producing(coins, secondsLeft));

        Wait(untilCollectable);
        Assert.Equal((CityEntityState.PRODUCING, false), (house.State, house.CanCollect()));
        Wait(1);
        Assert.Equal((CityEntityState.PRODUCING_COLLECTABLE, "money 100"), (house.State, Text(house.CollectibleResources())));
        // With 2000 left, 1600 seconds have passed, so the state is right from the start without
        // any wait.
        Assert.Equal(CityEntityState.PRODUCING_COLLECTABLE, Build(config, state: Producing(coins, 2000)).State);
    }

    [Fact]
    public void A_queued_producer_can_be_collected_whenever_it_holds_something()
    {
        var config = Define("Barracks", "military");
        var busy = Producing(Product("hb_lm 1"), 60);
        Assert.False(Build(config, state: busy).CanCollect());

        // The same running production, now with resources from earlier orders, becomes collectable
        // although its own time is not up.
        busy.resources = Record("hb_lm 2");
        Assert.Equal(CityEntityState.PRODUCING_COLLECTABLE, Build(config, state: busy).State);
        var waiting = Build(config, state: new WaitingVO { resources = Record("hb_lm 4") });
        Assert.Equal((CityEntityState.PRODUCTION_FINISHED, "hb_lm 4"), (waiting.State, Text(waiting.CollectibleResources())));
    }

    [Fact]
    public void A_new_entity_is_found_by_its_cell_and_from_then_on_by_its_id()
    {
        var config = Define("Hut", with: vo => vo.construction_time = 10);
        var hut = Model.CreateNewEntity(config, new GridPosition(5, 7));
        var heard = Listen();

        // The id 812 is new to the model, so the match is made by cell 5,7 and the entity takes
        // the id over. The next update names another cell and can match only by that id.
        Assert.Same(hut, Model.UpdateCityEntity(Standing(config, 812, 5, 7), true));
        Assert.Same(hut, Model.UpdateCityEntity(Standing(config, 812, 9, 9), true));
        Assert.Null(Model.UpdateCityEntity(new CityMapEntityVO { id = 4, cityentity_id = "unknown" }, true));
        // The wait outlasts the construction time of 10 seconds, so a timer left over from the new
        // entity would show up as an extra entry.
        Wait(20);
        Assert.Equal(["updated 812", "moved 812"], heard);

        // While a move is unanswered, the player's position wins: the server's 1,1 is kept only as
        // the original position, and 9,9 stays in force.
        hut.PendingMoveRequestCount = 1;
        Model.UpdateCityEntity(Standing(config, 812, 1, 1), true);
        Assert.Equal((new GridPosition(9, 9), new GridPosition(1, 1)), (hut.Position, hut.GetOriginalPosition()));
    }

    [Fact]
    public void Replacing_the_city_is_announced_once_and_silences_the_old_timers()
    {
        var config = Define("Hut");
        // Five seconds are left on this site and the test waits ten after the swap, so a timer
        // that survived would add its own entry to the list.
        var old = Build(config, state: new ConstructionVO { next_state_transition_in = 5 });
        var heard = Listen();
        Client.Get<CityEntitiesCleanAndUpdateSignal>().Listen(
            (before, after) => heard.Add($"{before.Single().Id} -> {after.Single().Id}"));

        Receive(new ResponseTutorialServiceComplete { ResponseData = new() { entities = [Standing(config, 7, 0, 0)] } });
        Wait(10);

        Assert.Equal(["1 -> 7"], heard);
        Assert.False(Entities.HasCityEntity(old));
    }

    /// <summary>
    /// Plots need both the offers from the server and the end of start-up; either alone leaves the
    /// city empty. The unlocked land reaches to 10 on both axes, so plots five cells apart line its
    /// two open edges, and the corner at 10,10 gets none.
    /// </summary>
    [Fact]
    public void Plots_for_sale_wait_for_start_up_and_offers_and_follow_the_edge_of_the_land()
    {
        Client.Get<ICityMapSizeModelSetter>().SetSize(new() { width = 20, height = 20 });
        Unlock((0, 0, 10, 10));
        Receive(new ResponseCityMapServiceUpdateExpansions { ResponseData = [new CityEntityProvinceExpansionVO()] });
        Assert.Empty(Entities.CityEntities);

        Client.Get<CityStartupProcessedSignal.Trigger>().Fire();
        Assert.Equal("0,10 5,10 10,0 10,5", string.Join(' ', Entities.CityEntities.Select(plot => plot.Position)));
        Assert.DoesNotContain(Entities.CityEntities, plot => plot.IsSelectable());

        var heard = Listen();
        // Three places for four plots: existing plots are moved to the new places and the surplus
        // one is removed, rather than all being made anew.
        Model.RearrangeExpansions([new(15, 0), new(15, 5), new(15, 10)]);
        Assert.Equal(["moved -1", "moved -1", "moved -1", "removed -1"], heard);
        // A hut built on a plot's cell is an entity of its own, so three plots and the hut make
        // four.
        Assert.False(Build(Define("Hut"), 15, 0).IsExpansion());
        Assert.Equal(4, Entities.CityEntities.Count);
    }

    /// <summary>
    /// A sold building must stay away while its removal is unanswered, even if a city reset still
    /// lists it. A refusal lifts this for the refused building only.
    /// </summary>
    [Theory]
    [InlineData("production")]
    [InlineData("street")]
    public void What_was_under_way_about_sold_buildings_brings_none_back_and_what_follows_a_refusal_only_the_refused(string type)
    {
        var config = Define("Hut", type);
        var (first, second) = (Build(config), Build(config, 5));
        var sent = Intercept();
        ResponseCityMapServiceReset News(params ICityEntity[] standing) =>
            new() { ResponseData = [.. standing.Select(each => Standing(config, each.Id, 0, 0))] };

        foreach (var hut in (ICityEntity[])[first, second])
            Client.Get<CityRemoveBuildingCommand>().Execute(hut, true);
        Receive(News(first, second));
        Assert.Empty(Entities.CityEntities);
        // The removals may leave in one batch or in two. Reporting success for the latest batch
        // lets the next one go, until both requests are out and the last one is the removal of the
        // second hut.
        while (sent.Sum(batch => batch.Requests.Length) < 2)
            sent[^1].Report.OnSuccess();

        // The refusal by itself puts nothing back; the second hut returns only with later news
        // that lists it.
        Receive(new ResponseExceptionServiceException { RequestId = sent[^1].Requests[^1].RequestId });
        Assert.Empty(Entities.CityEntities);
        Receive(News(second));
        sent.ForEach(batch => batch.Report.OnSuccess());
        Receive(News(first, second));

        Assert.Equal(second.Id, Assert.Single(Entities.CityEntities).Id);
    }

    [Fact]
    public void An_expired_wishing_well_falls_idle()
    {
        var config = Define("Well", "expiring");
        var (well, other) = (Build(config, state: new ProductionFinishedVO()), Build(config, state: new ProductionFinishedVO()));
        var effectConfig = Actor.Of<IEffectConfig>().Answer("EffectName", EffectActionName.WISHING_WELL).As<IEffectConfig>();

        // The effect names its owner by id as text, so only the first well falls idle and the
        // other keeps its finished production.
        Model.HandleExpiringEffect(Actor.Of<IEffect>().Answer("OwnerId", "1").Answer("Config", effectConfig).As<IEffect>());

        Assert.Equal((CityEntityState.IDLE, CityEntityState.PRODUCTION_FINISHED), (well.State, other.State));
    }

    /// <summary>
    /// Selecting the same entity again is silent. When the selection passes from 1 to 2, the state
    /// already holds 2 by the time 1 is announced as deselected. Removing 1, no longer selected,
    /// says nothing, while removing 2 deselects it with nothing selected in its place.
    /// </summary>
    [Fact]
    public void The_selection_is_announced_on_change_only_and_ends_with_its_entity()
    {
        var config = Define("Hut");
        var (first, second, state) = (Build(config), Build(config), Client.Get<ICityActionStateDataProvider>());
        List<string> heard = [];
        Client.Get<CityEntitySelectedSignal>().Listen(entity => heard.Add($"+{entity.Id}"));
        Client.Get<CityEntityDeselectedSignal>().Listen(entity => heard.Add($"-{entity.Id} for {state.SelectedEntity?.Id}"));

        foreach (var entity in (ICityEntity[])[first, first, second])
            Client.Get<CitySelectEntityCommand>().Execute(entity);
        Model.RemoveCityEntity(first);
        Model.RemoveCityEntity(second);

        Assert.Equal(["+1", "-1 for 2", "+2", "-2 for "], heard);
    }
}
