/*
 * Checks how the downloader fetches offered files: parallel limits, pauses, retries, bad answers,
 * logouts and disk space. Most tests go through Begin, which offers files, starts the client, sets
 * a fault in the server's answers and only then starts a run. The fault holds or spoils requests,
 * so a test can act at a known moment and count what was asked for. Ended runs leave a line in
 * ends, which shows their behavior and how many bundles were cached by then.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Network;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Content.Downloads;

public sealed class AssetDownloadTests : DeliveryTest
{
    /// <summary>
    /// Filled by the listener in Begin, in the order in which runs end: "Background with 3" for a
    /// run that finished, "Foreground aborted" for one that did not.
    /// </summary>
    private readonly List<string> ends = [];

    private IQuorAssetDownloader Downloader => Client.Get<IQuorAssetDownloader>();

    [Theory]
    [InlineData(DownloadBehavior.Foreground, false, 8), InlineData(DownloadBehavior.Foreground, true, 3)]
    [InlineData(DownloadBehavior.Background, false, 3), InlineData(DownloadBehavior.Background, true, 2)]
    public void The_limit_of_parallel_requests_holds_through_pauses_which_are_no_failures(
        DownloadBehavior behavior, bool isLowMemory, int limit)
    {
        Role<ISystemMemoryInfoDataProvider>().Answer("IsLowMemoryDevice", isLowMemory);
        var held = Begin(10, behavior, () => Faults.Hold("/file_", FaultSwitches.Always));
        // Held requests never finish, so each round can only add one full set of repeats. With a
        // limit of 8 the count goes 8, 16, 24 and so on to 48; one request too many would break
        // the equality.
        for (var round = 1; round <= 6; round++)
        {
            Client.RunUntil(() => Faults.Seen("/file_") == round * limit);
            Assert.False(Status.CanStartNewDownloads());
            SwitchNetwork(NetworkReachability.NotReachable);
            SwitchNetwork(NetworkReachability.ReachableViaLocalAreaNetwork);
        }

        Assert.Equal(0, Status.RetryCounter);
        held.Release();
        Finish();
        Assert.Equal(10, CachedBundles.Length);
        // No file got through in the six rounds, so all ten are asked for once more: 6 * 8 + 10 =
        // 58 with a limit of 8.
        Assert.Equal(6 * limit + 10, Faults.Seen("/file_"));
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_switch_to_the_foreground_ends_only_with_all_forced_files_and_leaves_the_rest_for_afterwards()
    {
        Offer("later", BundleConfigStrategy.OPTIONAL);
        // Three of the five required files are on their way when the run changes its behavior.
        var held = Begin(5, DownloadBehavior.Background, () => Faults.Hold("/file_", 3));
        Client.RunUntil(() => Faults.Seen("/file_") == 3);

        Download(DownloadBehavior.Foreground);
        held.Release();

        Client.RunUntil(() => ends.Count == 2);
        // The foreground ends with the five required files. The optional one comes in a background
        // run after it, which makes six.
        Assert.Equal(["Foreground with 5", "Background with 6"], ends);
        Assert.Empty(Client.Problems);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_write_that_lands_after_a_pause_or_a_restart_is_counted_once(bool restarts)
    {
        using var gate = new ManualResetEventSlim();
        Begin(1, DownloadBehavior.Background, () => Faults.Hold("none"));
        // Keeps the worker busy, so the downloaded bytes cannot be written yet. When RequestCount
        // has gone from 1 back to 0, the request is over but its write still waits in the queue.
        Client.Get<IBackgroundThreadQueueService>().QueueOnBackgroundThread(new Blocker(gate));
        Client.RunUntil(() => Client.Get<QuorAssetDownloaderLoop>().RequestCount == 1);
        Client.RunUntil(() => Client.Get<QuorAssetDownloaderLoop>().RequestCount == 0);
        // Set only now, so the first request passed freely and any repeat of it is held.
        var held = Faults.Hold("/file_");

        if (restarts)
            Download(DownloadBehavior.Foreground);
        else
            Downloader.Pause(DownloadStopReason.NetworkInterrupted);
        // The late write lands after the pause or restart. It must not end the run by itself, so
        // ends is still empty after the worker is drained.
        gate.Set();
        DrainWorker();

        Assert.Empty(ends);
        held.Release();
        Downloader.Resume();
        Finish();
        Assert.Equal(restarts ? "Foreground with 1" : "Background with 1", Assert.Single(ends));
    }

    [Fact]
    public void A_cut_connection_goes_on_from_the_last_byte()
    {
        Begin(1, DownloadBehavior.Foreground, () => Faults.BreakOff("/file_", times: 2));
        Finish();

        // The file has 1000 bytes and each break leaves half of what was asked for: 500 arrive,
        // then 250 of the other 500, then the last 250. That takes three requests, two of which
        // start at an offset.
        Assert.Equal((3, 1, 1), (Faults.Seen("/file_0"), Faults.Seen("/file_0 bytes=500-"), Faults.Seen("/file_0 bytes=750-")));
        Assert.Equal(["file_0"], CachedBundles);
        Assert.Empty(Client.Problems);
    }

    [Theory]
    [InlineData("status"), InlineData("short"), InlineData("long"), InlineData("other bytes")]
    public void A_file_that_is_not_what_the_manifest_says_is_never_stored_and_pauses_the_foreground_at_the_fifth_try(string fault)
    {
        // "other bytes" has the right length of 1000 but the wrong content, so a check of the size
        // alone would let it through. "long" is one byte over.
        Begin(1, DownloadBehavior.Foreground, () => fault switch
        {
            "status" => Faults.Refuse("/file_", 404, times: 5),
            "short" => Faults.CutOff("/file_", times: 5),
            _ => Faults.Answer("/file_", new string('x', fault == "long" ? 1001 : 1000), times: 5),
        });
        Client.RunUntil(() => Status.PauseReason == DownloadStopReason.DownloadError);
        Assert.Equal(5, Faults.Seen("/file_"));
        Assert.Empty(CachedBundles);

        // Each fault lasts for five tries, so the sixth, which this signal asks for, gets the true
        // file.
        Client.Get<RetryAssetDownloadAfterErrorSignal.Trigger>().Fire();

        Finish();
        Assert.Equal(["Foreground with 1"], ends);
        Assert.Equal(["AssetDownloadFailed"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void In_the_background_bad_files_are_skipped_and_no_name_leads_out_of_the_cache()
    {
        // One name climbs out of the folder, one is an absolute path, and one is that of a
        // manifest. None of them may even be requested.
        foreach (var name in new[] { "../escape", Path.Combine(Path.GetTempPath(), "escape"), "manifest_v5_1.json" })
            Offer(name);
        Begin(4, DownloadBehavior.Background, () => Faults.Refuse("/file_1", 404, FaultSwitches.Always));
        Finish();

        Assert.Equal(["file_0", "file_2", "file_3"], CachedBundles);
        Assert.Equal(0, Faults.Seen("escape") + Faults.Seen("_1.json"));
        // The three bad names and the refused file_1 give one error each, and the other files
        // still arrive.
        Assert.Equal(Enumerable.Repeat("AssetDownloadFailed", 4), Client.Tracker.ErrorNames);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_logout_ends_the_run_and_loads_what_can_wait(bool whilePaused)
    {
        Offer("later", BundleConfigStrategy.OPTIONAL);
        var held = Begin(2, DownloadBehavior.Foreground, () => Faults.Hold("/file_", 2));
        Client.RunUntil(() => Faults.Seen("/file_") == 2);
        if (whilePaused)
            Downloader.Pause(DownloadStopReason.DownloadError);

        LogOut();
        held.Release();
        // "later" is optional and was not part of the foreground run, so a request for it shows
        // that a background run has taken over after the logout.
        Client.RunUntil(() => Faults.Seen("/later") == 1 && Status.State == DownloaderState.Finished);

        LogIn();
        Download();
        Finish();
        // The run after the new login finds all three files in place and ends with the same count.
        Assert.Equal(["Foreground aborted", "Background with 3", "Background with 3"], ends);
        Assert.Equal(["MissingRequiredAssetsAfterForegroundDownload"], Client.Tracker.ErrorNames);
    }

    /// <summary>
    /// Sizes are compared in whole megabytes, with one megabyte free. 1048575 missing bytes count
    /// as 0, which is fewer than 1, so the run goes on; 1048576 count as 1, which is not fewer, so
    /// it pauses.
    /// </summary>
    [Theory]
    [InlineData((1 << 20) - 1, DownloaderState.Running), InlineData(1 << 20, DownloaderState.Paused)]
    public void The_missing_whole_megabytes_must_be_fewer_than_the_free_ones(int size, DownloaderState expected)
    {
        Offer("big", content: new byte[size]);
        StartReady(client => client.Stage.Get<HostDevice>().PretendedFreeDiskBytes = 1 << 20);

        Download();

        Assert.Equal(expected, Status.State);
    }

    [Fact]
    public void In_the_background_a_full_disk_holds_it_only_until_there_is_room()
    {
        Begin(2, DownloadBehavior.Background, () =>
        {
            Client.Stage.Get<HostDevice>().PretendedFreeDiskBytes = 0;
            return Faults.Hold("none");
        });
        Client.Host.RunFor(100);
        Assert.Equal(DownloadStopReason.OutOfDiskSpace, Status.PauseReason);

        // Takes the pretended value away again. Nothing calls Resume, so the downloader has to
        // notice the room by itself.
        Client.Stage.Get<HostDevice>().PretendedFreeDiskBytes = null;
        Client.Host.RunFor(60);

        Finish();
        Assert.Equal(["Background with 2"], ends);
    }

    /// <summary>
    /// The order matters. Files are offered before the start so that the manifest names them, the
    /// worker is drained so that work from the start is out of the way, and the listener and the
    /// fault are in place before the first request of the run. The caller gets the fault back to
    /// release it.
    /// </summary>
    private Fault Begin(int count, DownloadBehavior behavior, Func<Fault> setFault)
    {
        for (var i = 0; i < count; i++)
            Offer($"file_{i}");
        StartReady();
        DrainWorker();
        Client.Get<AssetsDownloadedSignal>().Listen(
            (ended, isAborted) => ends.Add(isAborted ? $"{ended} aborted" : $"{ended} with {CachedBundles.Length}"));
        var fault = setFault();
        Download(behavior);
        return fault;
    }

    /// <summary>
    /// Occupies the background thread until the gate opens. The wait ends after 20 seconds at the
    /// latest, so a test that fails before opening the gate does not block the thread for good.
    /// </summary>
    private sealed class Blocker(ManualResetEventSlim gate) : AbstractResultLessBackgroundTask
    {
        protected override void DoBackgroundWorkWithoutResult() => gate.Wait(TimeSpan.FromSeconds(20));
    }
}
