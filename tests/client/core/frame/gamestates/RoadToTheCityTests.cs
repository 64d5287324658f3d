/*
 * Follows the way from login through the start-up into the city, both undisturbed and with
 * failures, waits, a logout or a tutorial in between. Each test prepares the rig's switches or an
 * actor's answer, starts a transition and reads the recorded calls and states. Tests that expect a
 * transition to end use Go or Settle; those that expect it to hang or fail call Machine.GotoState
 * and run the clock for a set time, since Settle would fail on a wait without end.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Tutorial;
using static Tessary.Client.Core.Frame.GameStates.GameStateId;

namespace Tessary.Client.Tests.Core.Frame.GameStates;

public sealed class RoadToTheCityTests : GameStateRig
{
    [Fact]
    public void The_start_up_fills_the_models_and_opens_the_city_behind_one_loading_screen()
    {
        var loads = new List<string>();
        // Listens from before the first transition, so the order of loads can be checked even for
        // scenes that are gone by the end.
        Client.Stage.Scenes.SceneLoaded += (scene, _) => loads.Add(scene.Name);
        Go(AutomaticLogin);

        LogIntoWorld();
        Settle();

        AssertInOrder(
            "ContinueSession()", "waiting-for-static-data", "GetStartupData", "waiting-for-city-startup-data",
            "ProcessStartupData", "RequestCityResourcesServiceGetResources",
            "city-scene-loaded", "quest-hud-scene-loaded", "player-hud-scene-loaded", "WorldMapStartupCommand", "city-loaded",
            "SetCameraEnabled(True)", "GetPendingRewardsCommand", "DisplayPoint(login)", "DisplayPoint(instant)");
        Assert.Equal([AutomaticLogin, Startup, City], Reached);
        Assert.Equal(["CityLoading", "CityMap"], loads.Take(2));
        Assert.Equal(10, loads.Count);
        Assert.Equal(["CityMap"], ScenesButHuds);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void Coming_back_to_the_city_repeats_nothing_of_the_login()
    {
        // The start-up leads on into the city, so this is the first arrival. Calls is cleared
        // after leaving it, and what follows belongs to the second arrival alone.
        Go(Startup);
        Go(TechTree);
        Calls.Clear();

        Go(City);

        Assert.Contains("DisplayPoint(backToCity)", Calls);
        Assert.DoesNotContain(
            Calls, call => call is "GetPendingRewardsCommand" or "WorldMapStartupCommand" or "DisplayPoint(login)");
    }

    [Fact]
    public void A_download_demanded_by_the_start_up_data_still_lets_the_start_up_finish()
    {
        // The hook asks for the download in the middle of processing, while the start-up is still
        // the running transition. The start-up must finish its own requests first, and the city
        // reached later still counts as the arrival after a login.
        WhileProcessing = () => Machine.GotoState(Download);

        Go(Startup);

        Assert.Equal([Startup, Download], Reached);
        Assert.Contains("RequestCityResourcesServiceGetResources", Calls);
        Assert.Equal(["Download"], ScenesButHuds);
        Assert.True(Client.Stage.Get<HostDevice>().KeepScreenAwake);
        Go(City);
        Assert.Contains("DisplayPoint(login)", Calls);
        Assert.False(Client.Stage.Get<HostDevice>().KeepScreenAwake);
    }

    [Theory]
    [InlineData("throws"), InlineData("empty"), InlineData("silent")]
    public void A_start_up_that_fails_offers_to_log_in_again_and_then_reaches_the_city(string trouble)
    {
        // Each case sets one switch and leaves the others at rest: the processing throws, the data
        // is reported missing, or no answer comes at all.
        WhileProcessing = trouble == "throws" ? () => throw new FormatException() : null;
        IsStartupDataMissing = trouble == "empty";
        IsSilent = trouble == "silent";

        Machine.GotoState(Startup);
        // Silence is noticed only when the patience of the wait runs out, so that case needs
        // longer than the other two.
        Client.Host.RunFor(IsSilent ? LoadingWaits.PatienceSeconds + 1 : 1);

        Assert.Contains("UnrecoverableError", Calls);
        // The start-up never became the current state, because it failed during its transition.
        Assert.Empty(Reached);
        (WhileProcessing, IsStartupDataMissing, IsSilent) = (null, false, false);
        LogOut();
        Go(AutomaticLogin);
        LogIntoWorld();
        Settle();
        Assert.Equal([City], LiveStates);
    }

    [Fact]
    public void An_open_error_popup_stops_the_clock_of_a_wait()
    {
        // Without the open dialog this silence would end in an error after PatienceSeconds; twice
        // that time shows that the clock stood still.
        IsSilent = true;
        Role<IDialogModelDataProvider>().Answer("HasOpenDialog", true);

        Machine.GotoState(Startup);
        Client.Host.RunFor(2 * LoadingWaits.PatienceSeconds);

        Assert.True(Machine.IsActiveTransition(Startup));
    }

    [Fact]
    public void A_forced_update_holds_the_start_up_for_good()
    {
        // The actor's connection info demands the update. Neither the next step nor a timeout may
        // follow, even after twice the patience.
        Role<IMarketModelDataProvider>().Answer(
            "GetMarketConnectionInfo", Actor.Of<IMarketConnectionInfo>().Answer("ShouldForceUpdate", true));

        Machine.GotoState(Startup);
        Client.Host.RunFor(2 * LoadingWaits.PatienceSeconds);

        Assert.IsType<OutdatedPopupConfiguration>(Assert.Single(Dialogs).DialogParams);
        Assert.DoesNotContain("waiting-for-static-data", Calls);
        Assert.DoesNotContain("UnrecoverableError", Calls);
    }

    [Fact]
    public void A_logout_at_any_moment_of_the_loading_is_followed_by_a_whole_first_load()
    {
        // Cuts the loading after 0 to 24 frames, using one client throughout, so anything left
        // over from a cut load would disturb the login after it. Calls is cleared before that
        // login, and the round ends back at Login.
        for (var frames = 0; frames < 25; frames++)
        {
            Machine.GotoState(Startup);
            Client.Host.RunFrames(frames);
            LogOut();
            Go(AutomaticLogin);
            Calls.Clear();

            LogIntoWorld();
            Settle();

            AssertInOrder("GetStartupData", "city-loaded", "DisplayPoint(login)");
            LogOut();
            Go(Login);
        }

        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_new_player_gets_the_tutorial_in_place_of_the_world_maps_data()
    {
        // The actor answers at the time the start-up asks, so setting this after construction is
        // early enough.
        Role<ITutorialModelDataProvider>().Answer("ShouldStartTutorial", true);

        Go(Startup);

        AssertInOrder("tutorial-hud-scene-loaded", "city-loaded", "StartTutorialCommand", "GetPendingRewardsCommand");
        Assert.DoesNotContain("WorldMapStartupCommand", Calls);
    }

    [Fact]
    public void A_resent_tutorial_finish_neither_restarts_the_tutorial_nor_locks_the_player_out()
    {
        // The tutorial only seems due once its completion was sent again, so a start-up that asks
        // afterwards would wrongly start it.
        Role<ITutorialModelDataProvider>().Answer("ShouldResendTutorialFinished", true)
            .Answer("ShouldStartTutorial", _ => Calls.Contains("CompleteTutorialCommand"));
        Machine.GotoState(Startup);
        // CompleteTutorialCommand has no answer in the rig, so the rewards are held back until the
        // request is refused.
        Client.Host.RunFor(5);
        Assert.DoesNotContain("GetPendingRewardsCommand", Calls);

        Refuse(isWhatWasAsked: true);
        Settle();

        Assert.Equal(City, Client.State);
        Assert.DoesNotContain("StartTutorialCommand", Calls);
    }
}
