/*
 * Checks when unwanted files leave the asset cache and how the list of downloaded names follows.
 * Each test writes cache files through Fill while a client is being started, then asks for a
 * cleanup by a login or a signal. Cleanups run on the worker, so a test drains it or runs the
 * client on before it compares the folder with Listed.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Tests.Core.Content.Cleanup;

public sealed class AssetCleanupTests : DeliveryTest
{
    private List<string> Listed => [.. Client.Get<IDownloadedFilesDataProvider>().GetFileNames().Order()];

    [Fact]
    public void Nothing_goes_before_the_login_and_then_only_what_is_unwanted_or_empty()
    {
        Role<ISystemMemoryInfoDataProvider>().Answer("IsLowMemoryDevice", true);
        Offer("kept");
        Offer("void");
        OfferBuilding("hall");
        // "KEPT" is offered as "kept", so names must match whatever their case. "hall.low" belongs
        // to the offered building on a low-memory device, "old" is not offered, and "void" is
        // offered but empty.
        Start(_ => Fill(("KEPT", "x"), ("hall.low", "x"), ("old", "x"), ("void", "")));
        Client.RunUntil(Assets.AreAllProvidersInitialized);
        LogOut();
        DrainWorker();
        Assert.Equal(4, CachedBundles.Length);

        LogIn();
        DrainWorker();

        Assert.Equal(["hall.low", "KEPT"], CachedBundles);
        Assert.Equal(CachedBundles, Listed);
        Assert.Single(CachedFiles("*.json"));
    }

    [Fact]
    public void A_request_during_a_cleanup_gets_one_of_its_own()
    {
        Offer("file");
        StartReady(_ => Fill(("file", "x")));
        DrainWorker();

        Client.Get<EmptyCityEntityBundleFoundSignal.Trigger>().Fire();
        // The file vanishes after the first request, so the list is sure to become empty only if
        // the second request gets a pass of its own.
        File.Delete(Path.Combine(Cache, "file"));
        Client.Get<EmptyCityEntityBundleFoundSignal.Trigger>().Fire();

        Client.RunUntil(() => Listed.Count == 0);
    }

    [Fact]
    public void A_cleanup_that_was_still_asked_for_when_the_program_ended_is_made_up_for()
    {
        Start(_ => Fill(("old", "x")));
        Client.RunUntil(Assets.AreAllProvidersInitialized);
        // The worker is not drained here, so the request is still open when the next client
        // starts.
        Client.Get<NewAssetsManifestProcessedSignal.Trigger>().Fire();

        StartReady();
        Client.Get<CityStartupProcessedSignal.Trigger>().Fire();
        DrainWorker();

        Assert.Empty(CachedBundles);
        Assert.False(PlayerPrefsHelper.GetBool("UNUSED_ASSETS_NEED_CLEANING"));
    }

    [Fact]
    public void A_file_that_cannot_be_deleted_stays_listed_and_does_not_save_the_others()
    {
        Start(_ => Fill(("a", "x"), ("b", "x"), ("c", "x")));
        Client.RunUntil(Assets.AreAllProvidersInitialized);
        File.Delete(Path.Combine(Cache, "b"));
        // A folder in place of the file makes deleting it as a file fail, on each platform.
        Directory.CreateDirectory(Path.Combine(Cache, "b"));

        LogIn();
        DrainWorker();

        Assert.Equal(["b"], Listed);
        Assert.Contains("ObsoleteAssetsControllerCleanUpError", Client.Tracker.ErrorNames);
    }

    private static void Fill(params (string Name, string Text)[] files)
    {
        Directory.CreateDirectory(Cache);
        foreach (var (name, text) in files)
            File.WriteAllText(Path.Combine(Cache, name), text);
    }
}
