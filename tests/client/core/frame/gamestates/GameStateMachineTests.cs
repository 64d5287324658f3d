/*
 * Drives the real state machine through switches, logouts, refusals and aborted loads, and checks
 * which state and scenes are left. The base class GameStateRig supplies the client and the
 * helpers; tests ask for states, let frames run and then compare Calls, the ordered log, and
 * Reached, the states that became current. Requests may arrive during a transition, so many tests
 * stop after a few frames before they send the next one.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using static Tessary.Client.Core.Frame.GameStates.GameStateId;

namespace Tessary.Client.Tests.Core.Frame.GameStates;

public sealed class GameStateMachineTests : GameStateRig
{
    /// <summary>
    /// The scene that must be loaded while a state is current. A state missing here is expected to
    /// show no scene besides CityMap, which the storm test filters out.
    /// </summary>
    private static readonly Dictionary<GameStateId, string> OwnScenes = new()
    {
        [Download] = "Download",
        [Login] = "login_screens",
        [RaceSelection] = "race_selection",
        [FellowshipAdventure] = "FellowshipAdventure",
        [WorldMap] = "WorldMap",
        [TechTree] = "TechTree",
        [Spire] = "Spire",
        [AutomaticLogin] = "CityLoading",
    };

    private EventSystem Events => Client.Stage.Get<EventSystem>();

    [Fact]
    public void A_switch_announces_itself_in_order_behind_its_loading_scene()
    {
        Go(Startup);
        // Forgets the calls of the start-up, so that only the switch to the world map is compared.
        Calls.Clear();
        Client.Get<GameStateWillChangeSignal>().Listen(id => Calls.Add($"will {id}"));
        // Notes the scene loaded last at this moment, which shows that the loading scene is up
        // before the old state is taken down.
        Client.Get<GameStateUnloadingSignal>()
            .Listen((old, next) => Calls.Add($"unloading {old} {next} behind {Client.Scenes[^1]}"));
        Client.Get<GameStateChangedSignal>().Listen(id => Calls.Add($"changed {id}"));
        Client.Get<GameStateLoadedSignal>().Listen(id => Calls.Add($"loaded {id}"));
        Client.Get<GameStateTransitionFinished>().Listen(id => Calls.Add($"finished {id}"));

        Client.Get<OpenGameStateWithCallbackCommand>().Execute(WorldMap, Callback());
        Settle();

        AssertInOrder("will WorldMap", "CityDeselectEntityCommand", "unloading City WorldMap behind ModuleSwitch",
            "changed WorldMap", "loaded WorldMap", "GameStateLoaded()", "finished WorldMap");
        // The city's map stays loaded beneath the world map.
        Assert.Equal(["CityMap", "WorldMap"], ScenesButHuds);

        Client.Get<ReturnToPreviousGameStateCommand>().Execute();
        Settle();
        Assert.Equal(City, Client.State);
    }

    [Fact]
    public void A_new_request_aborts_the_running_transition_and_replaces_the_waiting_one()
    {
        Go(Startup);
        Reached.Clear();

        // Spire starts its transition, TechTree has to wait, and WorldMap takes its place before
        // it ever starts. Reached therefore holds Spire and WorldMap but not TechTree.
        Client.Get<OpenGameStateWithCallbackCommand>().Execute(Spire, Callback());
        Machine.GotoState(TechTree);
        Go(WorldMap);

        Assert.Equal([Spire, WorldMap], Reached);
        // An aborted state tells its callback so, never reports itself as loaded and must not ask
        // for its data.
        Assert.Contains("LoadingAborted()", Calls);
        Assert.DoesNotContain("GameStateLoaded()", Calls);
        Assert.DoesNotContain("SpireGetDataCommand", Calls);
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Any_storm_of_requests_and_logouts_leaves_one_state_and_no_orphaned_scene(int seed)
    {
        // A fixed seed repeats the same storms, so a failure can be replayed.
        var random = new Random(seed);
        // Leaves out the lowest value of the enum.
        var all = Enum.GetValues<GameStateId>()[1..];
        for (var storm = 0; storm < 60; storm++)
        {
            var story = new List<string>();
            var last = Unknown;
            // Next excludes its upper bound, so a storm has 1 to 4 requests.
            for (var requests = random.Next(1, 5); requests > 0; requests--)
            {
                var logsOut = random.Next(6) == 0;
                if (logsOut)
                    LogOut();
                // After a logout, only the two login states make sense as the next request.
                Machine.GotoState(last = logsOut ? random.GetItems([Login, AutomaticLogin], 1)[0] : all[random.Next(all.Length)]);
                // The nested draw gives 0 to 18 frames and favours small numbers, so requests
                // often hit a transition early. The last request gets none, as Settle follows at
                // once.
                var frames = requests == 1 ? 0 : random.Next(random.Next(1, 20));
                Client.Host.RunFrames(frames);
                story.Add($"{(logsOut ? "logout, " : "")}{last} +{frames}");
            }

            Settle();
            Client.Host.RunFrames(2);

            // The start-up asks for the city itself, in place of a request that came before its end.
            var expected = last == Startup ? City : last;
            // CityMap may stay loaded under other states, so it says nothing about orphans.
            var scenes = ScenesButHuds.Where(name => name != "CityMap");
            // Both sides begin with the same story, so a failed comparison also prints the
            // requests that led to it.
            Assert.Equal(
                $"{string.Join(", ", story)}: {expected} [{expected}] {OwnScenes.GetValueOrDefault(expected)}",
                $"{string.Join(", ", story)}: {Client.State} [{string.Join(' ', LiveStates)}] {string.Join(' ', scenes)}");
            Assert.Equal(GameStateStatus.RUNNING, Client.Get<IGameStateModelDataProvider>().CurrentGameState!.Status);
            // Equal only if no scene is loaded twice.
            Assert.Equal(Client.Scenes.Distinct(), Client.Scenes);
            Assert.False(SceneLoadUtil.IsLoadingScene);
            Assert.True(Events.Enabled);
        }

        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void After_a_logout_the_old_screens_hear_nothing_until_they_are_gone()
    {
        Go(Startup);
        Go(WorldMap);

        LogOut();
        Machine.GotoState(AutomaticLogin);

        // Checks at least one frame, then goes on for as long as the old scene is loaded: input
        // must be off the whole time, or a click could reach a screen of the account that has
        // logged out.
        for (var frame = 0; frame == 0 || Client.Scenes.Contains("WorldMap"); frame++)
        {
            Assert.False(Events.Enabled);
            Client.Host.RunFrames();
        }

        Settle();
        Assert.True(Events.Enabled);
    }

    [Fact]
    public void An_automatic_login_without_login_data_ends_on_the_login_screen_without_ever_being_current()
    {
        Role<IAccountModelDataProvider>().Answer("HasExistingSession", false);

        Go(AutomaticLogin);

        // AutomaticLogin must not appear here, because it hands over to Login before it becomes
        // current.
        Assert.Equal([Login], Reached);
        Assert.Equal(["login_screens"], Client.Scenes);
        LogIntoWorld();
        Settle();
        Assert.Equal([Login, Startup, City], Reached);
    }

    [Fact]
    public void A_world_that_still_needs_a_race_keeps_the_race_screen_up()
    {
        Go(RaceSelection);

        // Logging into a world would normally lead on to the city, but without a race the player
        // has to stay.
        LogIntoWorld(needsRace: true);
        Settle();

        Assert.Equal([RaceSelection], LiveStates);
        Assert.Equal(["race_selection"], ScenesButHuds);
    }

    [Fact]
    public void The_login_screen_ends_a_start_up_that_is_still_waiting()
    {
        // Holds the start-up in its wait for the assets, so that the login request meets it
        // halfway.
        Role<IAllAssetsProvider>().Answer("IsInitialized", false);
        Machine.GotoState(Startup);
        Client.Host.RunFrames(10);

        Go(Login);
        // Ends the wait after the start-up was aborted. If it were still listening, it would now
        // process its data.
        Role<IAllAssetsProvider>().Answer("IsInitialized", true);
        Client.Host.RunFrames(10);

        Assert.Equal([Login], Reached);
        Assert.DoesNotContain("ProcessStartupData", Calls);
        Assert.False(Client.Stage.Get<HostDevice>().KeepScreenAwake);
    }

    [Theory]
    [InlineData(WorldMap), InlineData(TechTree), InlineData(Visiting), InlineData(Spire)]
    public void A_module_whose_data_is_refused_leads_back_to_the_city(GameStateId module)
    {
        Go(Startup);
        // Leaves the module's data request without an answer, so the transition hangs until the
        // test refuses it.
        IsSilent = true;
        Machine.GotoState(module);
        Client.Host.RunFrames(10);

        // A refusal that belongs to another request must not end the transition.
        Refuse(isWhatWasAsked: false);
        Client.Host.RunFrames(10);
        Assert.True(Machine.IsInTransition());

        // Answers have to flow again before the refusal, since the way back to the city may ask
        // for data too.
        IsSilent = false;
        Refuse(isWhatWasAsked: true);
        Settle();

        // City is reached twice, once by the start-up and once as the way back; the module never
        // became current.
        Assert.Equal([Startup, City, City], Reached);
        Assert.Equal(["CityMap"], ScenesButHuds);
        Assert.Equal(["GameStateTransitionFailed"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void An_aborted_visit_stops_waiting_at_once()
    {
        Go(Startup);
        IsSilent = true;
        Machine.GotoState(Visiting);
        Client.Host.RunFrames(10);

        // The visit's data never arrives, so this only gets through if the abort ends the wait
        // itself.
        Go(FellowshipAdventure);

        Assert.Equal([FellowshipAdventure], LiveStates);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_download_that_is_running_in_the_background_is_restarted_in_the_foreground()
    {
        Role<IAssetDownloadStatusDataProvider>().Answer("State", DownloaderState.Running);

        Go(Download);

        // The running download has to be paused before it is started again in the foreground.
        AssertInOrder("Pause(PauseToRestart)", "StartDownloading(Foreground)");
        Assert.Equal("Download", Client.Stage.Scenes.Active.Name);
    }

    /// <summary>
    /// Writes its calls to the same log as everything else, so their order can be compared with the
    /// signals.
    /// </summary>
    private IGameStateCallback Callback() => Actor.Of<IGameStateCallback>(Calls).As<IGameStateCallback>();
}
