/*
 * Tests the disk cache of static data on its own, without a server. Start makes a provider as a
 * launch of the game would, with folder, preferences and worker shared between calls, so that a
 * second Start sees what the first one left. Store writes one table under a given hash and returns
 * the manifest by which it is looked up. Reading and writing go through the worker, which must be
 * drained before a result is checked.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Content.StaticData.Cache;
using Tessary.Client.Core.Frame.Entry;
using DummyPerformanceTracker = Tessary.Client.Core.Frame.Installers.DummyPerformanceTracker;

namespace Tessary.Client.Tests.Core.Content.StaticData;

public sealed class StaticDataCacheTests : StageTest
{
    private const string DigestKey = StaticDataNetserializerCacheProvider.VO_VERSION_KEY;
    private static readonly StaticDataConfiguration<LoadingTipsVO> Hints = StaticDataConfiguration.LOADING_HINTS_CONFIGS;

    private readonly BackgroundThreadQueueService worker;

    public StaticDataCacheTests()
    {
        MainThreadQueueService.Initialize();
        worker = new BackgroundThreadQueueService(new SingleThreadBackgroundExecutor());
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData("", false)]
    [InlineData("another build's", false)]
    public void Files_last_as_long_as_the_records_stay_the_same(string? storedDigest, bool isKept)
    {
        // Null leaves the digest that the first Start stored, so the second keeps the file. Either
        // of the other texts makes it give up the file and write a digest of its own, 64
        // lower-case hex digits.
        var manifest = Store(Start(), "1");
        if (storedDigest is not null)
            Host.Stage.Get<Preferences>().SetString(DigestKey, storedDigest);

        Assert.Equal(isKept, Start().HasCachedVo(Hints, manifest));
        Assert.Matches("^[0-9a-f]{64}$", Host.Stage.Get<Preferences>().GetString(DigestKey));
    }

    [Fact]
    public void A_file_with_a_single_wrong_bit_is_fetched_again()
    {
        var cache = Start();
        var manifest = Store(cache, "1");
        var path = Assert.Single(Directory.GetFiles(DataFolders.StaticData, "*.bytes"));
        var bytes = File.ReadAllBytes(path);
        bytes[^40] ^= 1;
        File.WriteAllBytes(path, bytes);
        // Starts as an empty list, so that null can only have come from the callback.
        List<LoadingTipsVO>? rows = [];

        cache.LoadStaticData(Hints, manifest, loaded => rows = loaded);
        worker.Drain(Host);

        Assert.Null(rows);
        Assert.False(cache.HasCachedVo(Hints, manifest));
        Assert.Equal(["LoadingStaticDataFileFromCacheFailed"], Tracker.ErrorNames);
    }

    [Fact]
    public void A_hash_cannot_lead_out_of_the_folder()
    {
        var cache = Start();
        var manifest = Store(cache, "x/../../outside");

        Assert.True(cache.HasCachedVo(Hints, manifest));
        // The search goes down from the data folder, so a file that had slipped out of the static
        // data folder within it would be found too.
        Assert.Equal(DataFolders.StaticData, Path.GetDirectoryName(
            Assert.Single(Directory.GetFiles(Host.Stage.DataFolder, "*.bytes", SearchOption.AllDirectories))));
    }

    [Fact]
    public void Without_a_folder_the_game_runs_without_a_cache()
    {
        // A plain file at the folder's path keeps the folder from being created.
        File.WriteAllText(DataFolders.StaticData, "in the way");
        var cache = Start();

        Assert.False(cache.HasCachedVo(Hints, Store(cache, "1")));
        Assert.Equal(["StaticDataCacheUnusable"], Tracker.ErrorNames);
        Assert.False(Host.Stage.Get<Preferences>().HasKey(DigestKey));
    }

    private StaticDataNetserializerCacheProvider Start() => new(new DummyPerformanceTracker(), worker);

    private StaticDataDiffManifest Store(IStaticDataCache cache, string hash)
    {
        var market = Actor.Of<IMarketConnectionInfo>().Answer("Market", Market.EN_MARKET).As<IMarketConnectionInfo>();
        var manifest = new StaticDataDiffManifest(
            market, new ManifestVO { manifest = new() { [Hints.GetBaseFileName()] = hash } });
        cache.StoreStaticData(Hints, manifest, [new LoadingTipsVO { tips = ["Build streets."] }]);
        worker.Drain(Host);
        return manifest;
    }
}
