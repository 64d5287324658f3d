/*
 * Covers the way from the command line to the first game state. Most tests start a TestClient and
 * watch the scenes, signals and commands that its start brings about; some prepare the data
 * folders first, to see how tables of an older installation are taken over. The last two only
 * parse arguments into AppOptions and start no client.
 */
using Tessary.App;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Core.Phones.Attribution;

namespace Tessary.Client.Tests.Core.Frame.Entry;

public sealed class StartTests
{
    [Fact]
    public void The_client_installs_then_sets_up_then_asks_for_its_first_state()
    {
        // Container callbacks, actors and the scene listener all write here, which makes the order
        // across these parts visible.
        var calls = new List<string>();
        using var client = TestClient.Offline(
            container =>
            {
                calls.Add("installed");
                // The account controller normally decides where to go first. Here it asks at once
                // for a state that no login would lead to, so reaching it proves that this request
                // was obeyed.
                Actor.Bind<IAccountController>(container, calls).Answer("Startup", _ =>
                {
                    container.Resolve<IGameStateMachine>().GotoState(GameStateId.FellowshipAdventure);
                    return null;
                });
                container.Resolve<StartupTrackingStepUpdatedSignal>().Listen(step => calls.Add(step.Name));
                container.BindCommand<ChangeLanguageCommand>()
                    .To((Container _) => (Locale locale) => calls.Add(locale.ToString()));
                Actor.Bind<IQuorAssetDownloadManager>(container, calls);
            },
            client => client.Stage.Scenes.SceneLoaded += (scene, _) => calls.Add(scene.Name));

        // Bindings must be in place before the language is set, and MainScene must be loaded
        // before accounts and background downloads start.
        Assert.Equal(
            ["EntryPoint", "installed", "en_DK", "MainScene", "app-started", "Startup()", "StartDownloading(Background)"], calls);
        client.RunUntil(GameStateId.FellowshipAdventure);
    }

    [Fact]
    public void The_client_installs_without_a_problem()
    {
        using var client = TestClient.Idle();
        client.Host.RunFrames(5);

        Assert.Empty(client.Problems);
    }

    [Fact]
    public void An_older_installations_tables_replace_the_current_ones()
    {
        var scenes = new List<string>();
        using var client = TestClient.Idle(prepare: client =>
        {
            // The listener is added before the client starts, or it would miss EntryPoint.
            client.Stage.Scenes.SceneLoaded += (scene, _) => scenes.Add(scene.Name);
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(DataFolders.OldStaticData).FullName, "old"), "");
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(DataFolders.StaticData).FullName, "current"), "");
        });

        Assert.Equal(["EntryPoint", "UpgradeGameScene", "MainScene"], scenes);
        // The old folder takes the place of the current one and is not merged with it, so the file
        // "current" is gone.
        Assert.Equal(["old"], Directory.GetFiles(DataFolders.StaticData).Select(Path.GetFileName));
        Assert.False(UpgradeGameManager.IsUpgradeRequired());
        Assert.Empty(client.Problems);
    }

    [Fact]
    public void A_folder_that_cannot_be_moved_is_deleted_and_the_game_starts()
    {
        using var client = TestClient.Idle(prepare: _ =>
        {
            Directory.CreateDirectory(DataFolders.OldStaticData);
            // A file where the folder should go makes the move fail.
            File.WriteAllText(DataFolders.StaticData, "a file is in the way");
        });

        Assert.Contains(client.Problems, problem => problem.StartsWith("Could not move directory"));
        // If the old folder stayed, each later start would try the upgrade again; it is therefore
        // given up after the failed move.
        Assert.False(UpgradeGameManager.IsUpgradeRequired());
    }

    [Fact]
    public void Attribution_starts_with_the_first_login_screen_and_keeps_the_install_id()
    {
        var events = new List<AttributionEventType>();
        // Replaces the command's handler, so events are collected here and not sent.
        using var client = TestClient.Idle(container =>
            container.BindCommand<TrackAttributionEventCommand>().To((Container _) => (Action<AttributionEventType>)events.Add));
        var service = client.Get<AttributionService>();
        Assert.False(service.IsInitialized);

        // Fires the signal alone, without a real change of state, because the service only listens
        // for it.
        client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.RaceSelection);

        Assert.True(service.IsInitialized);
        Assert.Equal(InstallIdHelper.InstallId, service.GlobalProperties["install_id"]);
        Assert.Equal([AttributionEventType.GuestConfirm], events);
    }

    /// <summary>
    /// The cases are a missing value, a width of zero, a size that is no number, one that is too
    /// large, an address that is not on the web, a start value that is not accepted and an unknown
    /// option.
    /// </summary>
    [Theory]
    [InlineData("--data"), InlineData("--size 0x600"), InlineData("--size big"), InlineData("--size 99999x720")]
    [InlineData("--world file:///etc"), InlineData("--start 9"), InlineData("--quickly")]
    public void A_command_line_that_makes_no_sense_is_refused(string line) =>
        Assert.Throws<FormatException>(() => AppOptions.Parse(line.Split(' ')));

    [Fact]
    public void The_command_line_chooses_world_and_window()
    {
        var options = AppOptions.Parse(["--fullscreen", "--world", "http://localhost:7420", "--size", "1280x720"]);

        // Compares by value, so options that were not given must have kept their defaults.
        Assert.Equal(
            new AppOptions { FullScreen = true, WorldAddress = new("http://localhost:7420"), WindowSize = new(1280, 720) },
            options);
    }
}
