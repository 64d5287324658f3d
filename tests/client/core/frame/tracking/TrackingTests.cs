/*
 * Drives the tracking code through a test client and checks what comes out of it: graphite
 * counters, startup steps and the batched error about missing assets. Tests that need a server
 * build their client with WithWorld, which also fills the shared market field so that a test can
 * supply the current world later. Events enter through the static EventTracking, which must first
 * be initialized with the client's GraphiteEventTracker. The asset test needs no client and only
 * moves a headless host's time forward.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Batches;
using Tessary.Client.Core.Frame.Tracking.Counters;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Tests.Core.Frame.Tracking;

public sealed class TrackingTests
{
    /// <summary>
    /// Path of the early startup steps on the test server. The refusal and the request count both
    /// use it, so they concern the same endpoint.
    /// </summary>
    private const string Funnel = "/mobile/mobilemaster/startup-tracking";

    /// <summary>
    /// Null until the callback in WithWorld has run. Only tests that build their client that way
    /// may touch it.
    /// </summary>
    private Actor market = null!;

    [Fact]
    public void Events_become_counters_of_the_world_once_there_is_one()
    {
        using var client = WithWorld();
        var download = new ForceDownloadEventTracking(
            GameStateId.City, ForceDownloadEventTracking.ForceDownloadTrigger.MissingBuilding);
        EventTracking.Initialize(client.Get<GraphiteEventTracker>());
        // The market has no answer for GetCurrentWorld yet, so this event is logged while there is
        // no world to address.
        EventTracking.LogCustomEvent(download);

        var world = Actor.Of<IWorld>().Answer("NumericId", 1);
        market.Answer(
            "GetCurrentWorld", Actor.Of<ICurrentWorld>().Answer("World", world).Answer("Url", client.World.Address + "/en1"));
        EventTracking.LogCustomEvent(download);

        // The world's Url ends in /en1, so its counters arrive at /en1/tracking. The wait ends
        // only when exactly one request has been seen there, although the event was logged twice.
        client.RunUntil(() => client.World.Faults.Seen("/en1/tracking") == 1);
    }

    [Fact]
    public void A_counter_is_named_after_its_event_and_its_attributes_in_ordinal_order()
    {
        var counters = new List<string>();
        // The bound actor writes each call into counters as text, such as "SendRequest(Justaname,
        // 1)", so names can be compared without a server.
        using var client = TestClient.Idle(container => Actor.Bind<IGraphiteRequestService>(container, counters));
        EventTracking.Initialize(client.Get<GraphiteEventTracker>());
        // Two squads of 10 units at weight 2 and 5 units at weight 3 weigh 20 and 15. That gives
        // the army size of 35 expected below, while the squad size of 20 equals the heavier squad
        // alone.
        var squads = new[] { (10, 2), (5, 3) }.Select(squad => Actor.Of<ISquad>().Answer("UnitsNum", squad.Item1)
            .Answer("UnitConfig", Actor.Of<IUnitConfig>().Answer("UnitWeight", squad.Item2)).As<ISquad>()).ToArray();

        EventTracking.LogCustomEvent("Just a name!");
        EventTracking.LogCustomEvent(new ShopEventTracking(ShopEventTracking.ShopEventTrackingType.Error, null));
        EventTracking.LogCustomEvent(new InvalidHttpResponseEventTracking("http://a.b", "/x", "m", "e", 503));
        EventTracking.LogCustomEvent(new LongBattleEventTracking(
            new("", "", null, 1, [], null, squads, 9, EncounterType.SPIRE, Actor.Of<IBattleResult>().As<IBattleResult>(),
                false)));
        EventTracking.LogCustomEvent(new LowMemoryEvent(1, GameStateId.City, "OpenGL ES 3.2 build 415.0"));

        Assert.Equal(
            [
                "SendRequest(Justaname, 1)",
                "SendRequest(Purchase_Error.product_noproductpassed, 1)",
                "SendRequest(InvalidHttpResponse.EndPoint_x.Error_e.Message_m.ServerUrl_httpab.StatusCode_503, 1)",
            ],
            counters.Take(3));
        Assert.Matches(
            @"LongBattle_spireStableNetwork.*enemyArmySize_35\.enemySquadSize_20.*victory_False\.world_null", counters[3]);
        // The version text is cut before "build" and loses its spaces and dot. The dot at the end
        // of the expected text is the separator before the next attribute, which proves that
        // nothing of the build number follows.
        Assert.Contains("deviceGraphicsVersion_OpenGLES32.", counters[4]);
    }

    [Fact]
    public void Early_steps_go_to_the_market_one_at_a_time_and_later_ones_to_the_world()
    {
        var atWorld = new List<StartupTrackingStep>();
        // Replaces the command that reports to the world with a plain list, so steps sent there
        // are recorded in order without a request.
        using var client = WithWorld(
            container => container.BindCommand<LogServiceTrackStartupStepCommand>()
                .To((Container _) => (Action<StartupTrackingStep>)atWorld.Add));
        var track = client.Get<TrackStartupStepCommand>();
        // The client reports a step of its own while starting. Waiting for its success keeps that
        // request from running into the refusal set up next.
        client.RunUntil(() => client.Tracker.Breadcrumbs.Contains("StartupTrackingController On Success"));
        client.World.Faults.Refuse(Funnel, 500);

        track.Execute(StartupTrackingStep.ClickNewPlayer);
        track.Execute(StartupTrackingStep.ClickSelectRace);
        track.Execute(StartupTrackingStep.RaceSelected);
        // None is no valid step: it yields the InvalidStepInTrackingSend error and leaves
        // RaceSelected as the current step.
        track.Execute(StartupTrackingStep.None);
        client.RunUntil(() => client.Tracker.Events.Exists(entry => entry.Name == "InvalidHttpResponse"));

        Assert.Equal(2, client.World.Faults.Seen(Funnel));
        Assert.Equal([StartupTrackingStep.RaceSelected], atWorld);
        // Compares references, so the model has to hold the shared step instance and not merely an
        // equal one.
        Assert.Same(StartupTrackingStep.RaceSelected, client.Get<IStartupTrackingModelDataProvider>().GetCurrentStep());
        Assert.Equal(["InvalidStepInTrackingSend"], client.Tracker.ErrorNames);
    }

    [Fact]
    public void A_burst_of_missing_assets_is_one_error_three_seconds_after_its_end()
    {
        using var host = new HeadlessHost();
        var tracker = new RecordingTracker();
        var batch = new Container { MakeStandIn = StandIns.Of }.Create<BatchedAssetMissingInManifestError>();

        batch.ReportDelayed("hall");
        host.RunFor(2);
        batch.ReportDelayed("farm");
        batch.ReportDelayed("hall");
        // The second burst came at 2 seconds, so 2.9 more leads to 4.9, just short of the 5 at
        // which the error is due. A delay counted from the first report would have fired at 3 and
        // failed the next assertion.
        host.RunFor(2.9);
        Assert.Empty(tracker.Errors);
        host.RunFor(10);

        // "hall" was reported twice but counts once, hence 2 assets. The (?s) lets the dots match
        // across the line breaks of the report.
        Assert.Matches("(?s)^Batched reporting of 2 assets.*hall, Had asset in manifest\\? False.*farm, ",
            Assert.Single(tracker.Errors).Reason);
    }

    private TestClient WithWorld(Action<Container>? rebind = null) => TestClient.WithWorld(rebind: container =>
    {
        Actor.Bind<IAccountController>(container);
        market = Actor.Bind<IMarketModelDataProvider>(container).Answer("GetSelectedMarket", Market.GetMarketOrFallback("en"));
        rebind?.Invoke(container);
    });
}
