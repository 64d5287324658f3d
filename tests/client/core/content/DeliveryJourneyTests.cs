/*
 * Follows downloads as a player meets them: on the download screen, in the loading pictures, after
 * a restart and during longer play. Most tests let Begin start a client with a running event and
 * then check through ArriveByWayOfTheDownloadScreen that the player had to wait for the files.
 * Faults are armed in the prepare callback or before the click that starts the loading, and
 * requests are counted afterwards by a piece of the file's name. The last two tests use a Mayor
 * and PlayUntil instead, where a question about downloads counts as a failure.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Faults;
using Tessary.World.Features;
using Player = Tessary.Client.Tests.Core.Accounts.Player;

namespace Tessary.Client.Tests.Core.Content;

/// <summary>
/// From the first start to the city, with the bundles of the content folder and, unless said, an event running.
/// </summary>
public sealed class DeliveryJourneyTests
{
    private const string RequiredFile = "/eventimages_pool_", EventFile = "/eventimages_lantern_night_";

    [Fact]
    public void Without_an_event_nobody_waits_and_the_next_loading_screen_shows_the_players_people()
    {
        using var player = Player.New();
        // Held until the city is reached, which proves that nobody waits for this file when no
        // event is running.
        var held = player.Faults.Hold(RequiredFile);
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        held.Release();
        player.Until(player.Client.Get<IAllAssetsProvider>().AreAllAssetsAvailable);

        Assert.Equal("loading/humans_left", ShowLoadingScreen(player));
        Assert.Equal(0, player.Faults.Seen(EventFile));
        Assert.Empty(player.Client.Problems);
    }

    [Fact]
    public void A_cut_connection_is_resumed_and_the_second_start_fetches_nothing()
    {
        using var player = Begin(client => client.World.Faults.BreakOff(EventFile));
        ArriveByWayOfTheDownloadScreen(player);
        // A request that names a byte range asks for the rest of a file, so one match means one
        // resumed download.
        Assert.Equal(1, player.Faults.Seen(".zip bytes="));
        PlayerPrefsHelper.SetString(LoadingScreenMediator.PLAYERPREFS_CURRENTEVENT_KEY, "lantern_night");
        Assert.Equal("loading/night_left", ShowLoadingScreen(player));

        player.Client.Restart();
        player.Reach(GameStateId.City);

        // The event's file counts two requests, the broken one and the one that resumed it. Any
        // fetch by the second start would raise one of the numbers.
        Assert.Equal((1, 2), (player.Faults.Seen(RequiredFile), player.Faults.Seen(EventFile)));
        Assert.Empty(player.Client.Problems);
    }

    [Fact]
    public void Without_the_content_network_the_screen_waits_for_it_once_and_never_again()
    {
        // Assigned by the callback while Begin runs, so it is set before Release is called below.
        Fault dead = null!;
        using var player = Begin(client => dead = client.World.Faults.DropRequest("/manifest_", FaultSwitches.Always));
        player.Until(() => player.Reads("Looking for new buildings..."));
        dead.Release();
        ArriveByWayOfTheDownloadScreen(player);

        // This fault is never released: reaching the city shows that a client which already has
        // its files does not wait for the network.
        player.Faults.DropRequest("/manifest_", FaultSwitches.Always);
        player.Client.Restart();

        player.Reach(GameStateId.City);
    }

    [Fact]
    public void A_full_disk_holds_the_download_until_there_is_room()
    {
        using var player = Begin(client => client.Stage.Get<HostDevice>().PretendedFreeDiskBytes = 0);
        player.Click("buttonComponent");
        // Gives a download two seconds to begin, so the zero requests below mean that it was held
        // back and not merely slow.
        player.Client.Host.RunFor(2);
        Assert.True(player.Reads("Not enough disk space"));
        Assert.Equal(0, player.Faults.Seen(RequiredFile));
        player.Photograph("download-disk-full");

        // Null ends the pretence, and the second click then tries the download again.
        player.Client.Stage.Get<HostDevice>().PretendedFreeDiskBytes = null;
        player.Click("buttonComponent");

        ArriveByWayOfTheDownloadScreen(player);
        Assert.Null(player.Window);
        Assert.Empty(player.Client.Problems);
    }

    [Fact]
    public void A_damaged_cache_file_costs_one_picture_and_is_fetched_again()
    {
        using var player = Begin();
        ArriveByWayOfTheDownloadScreen(player);
        var file = Directory.GetFiles(QuorAssetDownloaderConfiguration.AssetCachePath, "eventimages_pool_*").Single();
        // Cuts off the last 100 bytes, so 1000 would become 900. The file keeps its name and place
        // in the cache, but a zip has its directory at the end and can no longer be read.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^100]);

        player.Client.Restart();
        player.Reach(GameStateId.City);
        // This start shows no picture instead of failing; the file is fetched anew in time for the
        // next restart.
        Assert.Null(ShowLoadingScreen(player));
        Assert.Single(player.Client.Tracker.ErrorNames, "AssetBundleFailedToRead");

        player.Client.Restart();
        player.Reach(GameStateId.City);
        var assets = player.Client.Get<IAllAssetsProvider>();
        Assert.NotNull(assets.GetAsset<LoadingScreenPoolSetup>(nameof(LoadingScreenPoolSetup), "eventimages_pool"));
        Assert.Empty(player.Client.Problems);
    }

    [Fact]
    public void What_play_brings_up_is_fetched_before_the_player_gets_there()
    {
        // The short pause brings the next event within a minute of play instead of after a long
        // wait.
        using var mayor = new Mayor(StartingWorld.HeadStart, pauseBetweenEvents: TimeSpan.FromMinutes(1));
        var (spire, id) = (
            Technologies.All.First(each => each.Opens.Contains("spire")), mayor.Get<IOwnPlayerModelDataProvider>().Id);
        var (bundles, onDisk) = (mayor.Get<IServerAssetsModel>(), mayor.Get<IDownloadedAssetBundleAssetsProvider>());
        mayor.CloseGreetings();

        mayor.Client.World.Visit(id, turn => turn.City.GreatGoalsReached = GreatGoal.Count);
        PlayUntil(mayor, mayor.Get<ICurrencyEventDataProvider>().IsEventActive);

        // Grants research up to the last technology in a column before the spire's, so the player
        // is close but the spire is still locked. Its bundles must arrive in this stage, before
        // the next grant opens it.
        mayor.Client.World.Visit(
            id, turn => Research.GrantUpTo(turn.City, Technologies.All.Last(each => each.Column < spire.Column).Key));
        PlayUntil(mayor, () => bundles.GetAssetsByStrategy(BundleConfigStrategy.SPIRE).TrueForAll(onDisk.HasDownloadedAsset));
        mayor.Client.World.Visit(id, turn => Research.GrantUpTo(turn.City, spire.Key));
        PlayUntil(mayor, () => mayor.Get<IFeatureModelDataProvider>().IsFeatureUnlocked(FeatureId.SPIRE));
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void After_weeks_asleep_the_next_event_comes_without_a_question()
    {
        using var mayor = new Mayor(StartingWorld.Advanced, pauseBetweenEvents: TimeSpan.FromMinutes(1));
        var events = mayor.Get<ICurrencyEventDataProvider>();
        mayor.AwaitEvent();
        // Kept because the first event may still be active later; only a different id shows that
        // the next one has come.
        var first = events.GetActiveEvent()!.EventId;

        // 20 * 86,400 seconds are 20 days, passed in one go.
        mayor.Wait(20 * 86_400);

        PlayUntil(mayor, () => events.GetActiveEvent() is { } next && next.EventId != first);
        Assert.Empty(mayor.Client.Problems);
    }

    /// <summary>
    /// The body runs each time Until checks its condition, so a question about downloads fails the
    /// test as soon as it is seen. Other windows are closed on the way, but only when they have
    /// finished opening and are not closing already, so that no window is closed twice.
    /// </summary>
    private static void PlayUntil(Mayor mayor, Func<bool> condition) => mayor.Player.Until(() =>
    {
        Assert.NotEqual(DialogConstants.DownloadNeededPopup, mayor.Player.Window?.Dialog);
        if (mayor.Player.Window is { FinishedAnimating: true, IsClosing: false } window)
            mayor.Get<CloseDialogCommand>().Execute(window);
        return condition();
    });

    /// <summary>
    /// Returns right after the choice of the people, with the city still to be reached, so a test
    /// can look at the download screen first.
    /// </summary>
    private static Player Begin(Action<TestClient>? prepare = null)
    {
        var running =
            Actor.Of<ISeasonalEvent>().Answer("State", "running").Answer("SubType", "lantern_night").As<ISeasonalEvent>();
        var player = Player.New(prepare, container =>
        {
            // A player with a great goal would not be made to wait for the event's files.
            Actor.Bind<IMilestoneDataProvider>(container);
            Actor.Bind<ISeasonalEventsModelDataProvider>(container)
                .Answer("GetSeasonalEvents", new List<ISeasonalEvent> { running });
            // The setter stores nothing; it only announces a change, upon which listeners find the
            // same running event through GetSeasonalEvents. The trigger is resolved at the time of
            // the call, not while the bindings are still being made.
            Actor.Bind<ISeasonalEventsModelSetter>(container).Answer("SetSeasonalEvents", _ =>
            {
                container.Resolve<SeasonalEventsUpdatedSignal.Trigger>().Fire();
                return null;
            });
        });
        player.Click("buttonSelectHumans");
        return player;
    }

    private static void ArriveByWayOfTheDownloadScreen(Player player)
    {
        player.Reach(GameStateId.City);
        // Arriving in the city is not enough: the state just before it must have been the download
        // screen, or the player was never made to wait.
        Assert.Equal(GameStateId.Download, player.Client.Get<IGameStateModelDataProvider>().PreviousGameStateId);
        Assert.True(player.Client.Get<IAllAssetsProvider>().AreAllRequiredAssetsAvailable());
        Assert.DoesNotContain(SceneNames.Download, player.Client.Scenes);
    }

    /// <summary>Leaves for the world map and tells which downloaded picture the screen in between has on its left half.</summary>
    private static string? ShowLoadingScreen(Player player)
    {
        player.Client.Get<OpenGameStateCommand>().Execute(GameStateId.WorldMap);
        player.Until(() => player.Client.Scenes.Contains(SceneNames.ModuleSwitch));
        player.Client.Host.RunFrames(2);
        var images = player.Client.Stage.Scenes.FindAll<Image>();
        // Null stands both for a missing image and for an image without a sprite.
        return images.FirstOrDefault(image => image.Node.Name == "leftBackground")?.Sprite?.Path;
    }
}
