/*
 * Checks the download screen as a player meets it: its progress texts, its popups and the way on
 * to the city. Tests offer files, start a client that is ready or still lacks its manifest, and
 * call Open, which enters the screen and begins to record the game states asked for. Faults,
 * network switches and a pretended full disk then bring up each situation, and the tests read or
 * click what is shown. A download that went well ends with the city as the only entry in asked.
 */
using Tessary.Client.Core.Content.DownloadScreen;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.WorldMap.Visiting;
using Tessary.Client.Tests.Core.Accounts;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Content.DownloadScreen;

public sealed class DownloadScreenTests : DeliveryTest
{
    /// <summary>
    /// Open starts to listen only after it has asked for the download screen, so that request is
    /// not in the list and [City] means that nothing else was asked for.
    /// </summary>
    private readonly List<GameStateId> asked = [];

    private OpenedDialogData? Popup => Client.Get<IDialogModelDataProvider>().CurrentOpenedDialog;

    private Player Player => new(Client);

    [Fact]
    public void It_shows_size_time_and_a_lost_connection_and_opens_the_city_at_the_end()
    {
        var held = new List<Fault>();
        // Four files of 400 KB make 1600 KB, or 1.5625 MB, shown as 1.56. One file is 0.39 and two
        // are 0.78.
        for (var i = 0; i < 4; i++)
            Offer($"file_{i}", content: new byte[400 << 10]);
        StartReady();
        // file_0 is not held and arrives by itself. The others have a fault each, so that they can
        // be let through one at a time; held[0] belongs to file_1.
        for (var i = 1; i < 4; i++)
            held.Add(Faults.Hold($"/file_{i}", FaultSwitches.Always));
        Open();
        Client.RunUntil(() => Player.Reads("0.39 / 1.56MB"));
        // One finished file is not enough for a time; the field is filled once the second has
        // arrived.
        Assert.Equal("", TextOf("progressBarTextField"));

        held[0].Release();
        Client.RunUntil(() => Player.Reads("0.78 / 1.56MB"));
        Assert.NotEmpty(TextOf("progressBarTextField"));
        Assert.Equal(0.5f, Client.Find<ProgressBar>().Value / Client.Find<ProgressBar>().MaxValue);
        Player.Photograph("download");

        SwitchNetwork(NetworkReachability.NotReachable);
        // The sign may not show after 1.9 seconds but must after 2.1, so short gaps in the
        // connection do not make it flicker.
        Client.Host.RunFor(1.9);
        Assert.False(ShowsNoConnection());
        Client.Host.RunFor(0.2);
        Assert.True(ShowsNoConnection());
        Player.Photograph("download-offline");

        held.ForEach(fault => fault.Release());
        SwitchNetwork(NetworkReachability.ReachableViaLocalAreaNetwork);
        Assert.False(ShowsNoConnection());
        Client.RunUntil(() => asked is [GameStateId.City]);
        Assert.Empty(Client.Problems);
    }

    [Theory]
    [InlineData("Proceed"), InlineData("Cancel"), InlineData("Cancel while visiting")]
    public void On_a_cellular_network_nothing_is_fetched_before_the_player_agrees(string answer)
    {
        // Only the third case pretends that another player's city is loaded, which changes what
        // declining does.
        Role<IVisitedPlayersCityDataProvider>().Answer("HasDownloadedPlayerCity", answer.EndsWith("visiting"));
        Offer("file_0");
        StartReady();
        SwitchNetwork(NetworkReachability.ReachableViaCarrierDataNetwork);
        Open();
        Player.See(DialogConstants.ConfirmationPopup);
        Assert.Equal(0, Faults.Seen("/file_0"));

        Player.Click(answer == "Proceed" ? "accept" : "cancel");

        // Declining logs the player out only when no visit is going on. During a visit it leaves a
        // breadcrumb instead.
        Assert.Equal(answer == "Cancel", Calls.Contains("WorldLogout(True)"));
        Assert.Equal(
            answer.EndsWith("visiting"), Client.Tracker.Breadcrumbs.Contains("Player declined download while visiting city"));
        if (answer == "Proceed")
            Client.RunUntil(() => asked is [GameStateId.City]);
        // Agreeing counts for this download only: the permission is off again in all three cases,
        // also after "Proceed".
        Assert.False(Client.Get<IQuorAssetDownloadConfig>().IsCellularDownloadAllowed);
    }

    [Theory]
    [InlineData("Could not download asset file."), InlineData("Could not write asset file to disk.")]
    public void A_file_that_keeps_failing_gets_one_popup_whose_button_goes_on(string message)
    {
        Offer("file_0");
        Offer("file_1");
        StartReady();
        // The message decides what goes wrong. For the download message all file requests are
        // refused; for the other one "none" matches no file, so the bytes arrive and file_0 fails
        // at the folder that stands in its place.
        var refused = Faults.Refuse(message.Contains("download") ? "/file_" : "none", 500, FaultSwitches.Always);
        var obstacle = Directory.CreateDirectory(Path.Combine(Cache, "file_0"));
        Open();
        Player.See(DialogConstants.RetryErrorPopup);
        Assert.True(Player.Reads(message));
        // Both files are refused in the first case, yet the player sees a single popup.
        Assert.Single(Client.Get<IDialogModelDataProvider>().GetOpenDialogs());

        refused.Release();
        obstacle.Delete();
        Player.Click("buttonComponent");

        Client.RunUntil(() => asked is [GameStateId.City]);
        Assert.Null(Popup);
    }

    [Fact]
    public void A_manifest_that_comes_late_to_a_full_disk_still_gets_its_popup()
    {
        Offer("file_0");
        Fault refused = null!;
        // The fault must be set while the client starts, before it can ask for the manifest, and
        // is kept so that it can be released later.
        Start(client => refused = client.World.Faults.Refuse(ManifestFile, 500, FaultSwitches.Always));
        LogIn();
        Open();
        Player.See(DialogConstants.ConfirmationPopup);
        Assert.True(Player.Reads("Failed looking for new buildings"));

        // The disk is full before the manifest is let through, so the shortage is first found when
        // the screen is already open with another popup.
        Client.Stage.Get<HostDevice>().PretendedFreeDiskBytes = 0;
        refused.Release();

        // The missing file has only 1000 bytes, so the amount asked for is rounded up to a whole
        // megabyte.
        Client.RunUntil(() => Player.Reads("Please free up at least 1 MB"));
        Assert.Empty(asked);
    }

    [Fact]
    public void A_manifest_that_comes_while_the_screen_loads_starts_a_foreground_run()
    {
        Offer("file_0");
        StartReady();
        Faults.Hold("/file_0", FaultSwitches.Always);

        // Does not use Open, which would wait until the screen has been reached. The signal has to
        // come during the transition, and the first assertion makes sure that it did.
        Client.Get<OpenGameStateCommand>().Execute(GameStateId.Download);
        Client.Get<CityAssetsManifestProcessedSignal.Trigger>().Fire();

        Assert.True(Client.Get<IGameStateMachine>().IsInTransition());
        Assert.Equal(DownloadMediatorState.WaitForDownloadFinish, Client.Get<IDownloadMediatorDataProvider>().GetState());
    }

    [Fact]
    public void A_required_file_that_turns_out_empty_after_the_run_made_its_list_is_fetched_all_the_same()
    {
        Offer("file_0");
        // The empty file exists under the right name, so looking only for its presence would take
        // it as downloaded. The length of 1000 at the end proves that it was fetched.
        StartReady(_ => WholeFile.Write(Path.Combine(Cache, "file_0"), []));

        Open();

        Client.RunUntil(() => asked is [GameStateId.City]);
        Assert.Equal(1000, new FileInfo(Path.Combine(Cache, "file_0")).Length);
    }

    /// <summary>
    /// Returns once the download state has been reached, so callers can look for its texts and
    /// popups right away.
    /// </summary>
    private void Open()
    {
        Client.Get<OpenGameStateCommand>().Execute(GameStateId.Download);
        Client.Get<GameStateWillChangeSignal>().Listen(asked.Add);
        Client.RunUntil(GameStateId.Download);
    }

    /// <summary>
    /// Takes the first text whose node has this name and throws if there is none, so a renamed node
    /// fails the test instead of reading as empty.
    /// </summary>
    private string TextOf(string name) => Client.Stage.Scenes.FindAll<Text>().First(text => text.Node.Name == name).Text;

    private bool ShowsNoConnection() => Client.Stage.Scenes.FindAll<Image>().Any(image => image.Node.Name == "noConnection");
}
