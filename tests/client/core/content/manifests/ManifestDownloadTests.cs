/*
 * Tests how a starting client gets its manifest from a server that may refuse, stay silent or
 * answer nonsense. A start first asks for the checksum and fetches the manifest file only if the
 * stored one does not match. Offer changes what the server lists, StartReady runs a client until
 * it is ready, and the faults are set in its callback, before the first request goes out. The
 * results are read from the client's models, its cached files and its tracker.
 */
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Content.Manifests;

public sealed class ManifestDownloadTests : DeliveryTest
{
    private string[] Listed =>
        [.. Client.Get<IServerAssetsModel>().GetAssetsByStrategy(BundleConfigStrategy.REQUIRED).Select(file => file.FileName)];

    [Fact]
    public void A_manifest_is_fetched_once_and_replaced_by_its_next_version()
    {
        Offer("first");
        StartReady();
        StartReady();
        // Both starts ask for the checksum, but the second finds its manifest stored and leaves
        // the file alone.
        Assert.Equal((2, 1), (Faults.Seen(Checksum), Faults.Seen(ManifestFile)));
        Assert.False(Client.Get<IAssetManifestModelDataProvider>().IsAnyManifestNew);

        Offer("second");
        StartReady();

        // Offer adds to the manifest, so the second version lists both files, while the cache
        // keeps just the newer JSON file.
        Assert.Equal(["first", "second"], Listed);
        Assert.Single(CachedFiles("*.json"));
        Assert.Empty(Client.Problems);
    }

    [Theory]
    [InlineData("refusing"), InlineData("silent")]
    public void After_three_failures_the_stored_manifest_serves_until_a_newer_one_comes(string server)
    {
        Offer("old");
        OfferBuilding("hall");
        StartReady();
        // Without this the new manifest would list "old" too, and the check on Listed could not
        // tell which version serves.
        Manifest.BundleConfigs.Clear();
        Offer("new");
        Fault fault = null!;

        StartReady(client =>
        {
            // A held request fails only when the silence limit runs out, hence 0.2 seconds there;
            // a refusal comes back at once and needs no short limit.
            fault = server == "silent"
                ? Faults.Hold(Checksum, FaultSwitches.Always) : Faults.Refuse(Checksum, 503, FaultSwitches.Always);
            client.Stage.Get<DownloadConnections>().LongestSilence = TimeSpan.FromSeconds(server == "silent" ? 0.2 : 10);
        });
        Assert.Equal(["old"], Listed);
        Assert.True(Client.Get<IAssetManifestModelDataProvider>().HasLoadedAllManifests());

        // The normal limit has to be back before the release, or a slow but good answer could
        // still be cut off as silence.
        Client.Stage.Get<DownloadConnections>().LongestSilence = TimeSpan.FromSeconds(10);
        fault.Release();
        Client.RunUntil(() => CachedBundles.Contains("new"));
        Assert.Equal(["new"], Listed);
        // The failure is tracked once, not once per try, and taking over the newer manifest must
        // not report reference names as already existing.
        Assert.Single(Client.Tracker.ErrorNames, "ManifestchecksumRetryableConnectionErrorError");
        Assert.DoesNotContain("QuorAssetReferenceNameExists", Client.Tracker.ErrorNames);
    }

    [Fact]
    public void The_retries_outlast_a_logout()
    {
        Fault fault = null!;
        Start(client => fault = client.World.Faults.DropRequest(Checksum, FaultSwitches.Always));
        // Waits until a retry is noted, then runs on a little, so that the logout falls among the
        // retries.
        Client.RunUntil(() => Client.Tracker.Breadcrumbs.ToArray().Any(line => line?.Contains("attempt: 1") == true));
        Client.Host.RunFor(0.5);

        LogOut();
        fault.Release();

        // Nothing starts the download again after the logout, so only retries that are still going
        // can get here.
        Client.RunUntil(Assets.AreAllProvidersInitialized);
    }

    [Theory]
    [InlineData(""), InlineData("../../../escape"), InlineData("<html>Sign in to this network</html>")]
    public void A_checksum_that_is_no_version_counts_as_a_failed_try(string text)
    {
        StartReady(client => client.World.Faults.Answer(Checksum, text));

        // The bad text costs one more checksum request, and no manifest is asked for under it.
        Assert.Equal((2, 1), (Faults.Seen(Checksum), Faults.Seen(ManifestFile)));
    }

    [Fact]
    public void An_unreadable_answer_is_not_kept_and_the_next_attempt_starts_afresh()
    {
        Start(client => client.World.Faults.Answer(ManifestFile, "<html>"));
        Client.RunUntil(() => Client.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.RetryErrorPopup));
        // The answer must be parsed before it is stored: a kept "<html>" would meet the next
        // attempt again.
        Assert.Empty(CachedFiles("*"));

        Download();

        Client.RunUntil(Assets.AreAllProvidersInitialized);
        Assert.Equal(["ManifestFailedParsing"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void A_damaged_stored_manifest_is_fetched_again_without_a_word_to_the_player()
    {
        Offer("file");
        StartReady();
        // Cuts the stored JSON off in the middle, as a broken write would leave it.
        File.WriteAllText(Path.Combine(Cache, CachedFiles("*.json")[0]), "{\"Base");

        StartReady();

        Assert.Equal(["file"], Listed);
        Assert.Empty(Client.Get<IDialogModelDataProvider>().GetOpenDialogs());
    }

    [Fact]
    public void A_manifest_that_cannot_be_stored_still_serves()
    {
        Offer("file");
        // A plain file at the path of the cache folder keeps the folder from being created, so
        // storing fails while the download itself works.
        StartReady(_ => File.WriteAllText(Cache, "in the folder's place"));

        Assert.Equal(["file"], Listed);
        Assert.True(Client.Get<IAssetManifestModelDataProvider>().HasLoadedAllManifests());
        Assert.Empty(Client.Problems);
    }
}
