/*
 * Follows the tables through download, cache and models, checking what a login applies, what it
 * fetches and which files stay on disk. A test sets the server's tables with Begin, may plant a
 * fault or a damaged file, and then uses Load, or Connect, StartLoad and Finish where it has to
 * step in between. Applied shows the rows in the order of application, World.Faults counts
 * requests, and LogInAgain separates logins that share the cache.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Tests.Core.Content.StaticData;

public sealed class StaticDataLoadTests : StaticDataFixture
{
    /// <summary>
    /// Buildings are applied before goods, although the fixture binds them the other way round.
    /// </summary>
    private static readonly string[] Plain = ["buildings: hut", "goods: wood"];

    [Fact]
    public void Tables_come_from_the_network_first_and_from_the_cache_then()
    {
        var tracked = new List<string>();
        Container.Bind<List<string>>().ToInstance(tracked);
        Container.BindCommand<TrackDownloadStartCommand>().To((Downloads c) => c.Start);
        Container.BindCommand<TrackDownloadFinishCommand>().To((Downloads c) => c.Finish);
        var model = Container.Resolve<IStaticDataDataProvider>();
        Begin();
        Load();
        Assert.Equal(Plain, Applied);
        Assert.True(model.IsStaticDataDownloaded);

        LogInAgain();
        Assert.False(model.IsStaticDataDownloaded);
        Progress.Clear();
        Load();

        Assert.Equal(Plain, Applied);
        // Counted over both loads, so the second took the table from the cache; the single start
        // and finish below confirm it.
        Assert.Equal(1, World.Faults.Seen($"/frontend/static/en_DK/{Goods}_"));
        Assert.Equal(["start static_data", "finish static_data"], tracked);
        Assert.Contains(CityLoadingState.LOADING_STATIC_DATA_RESOURCE_CONFIGS, Progress);
        // One report for each of the three tables.
        Assert.Equal(3, Progress.Count);
        Assert.Empty(Tracker.Errors);
    }

    [Fact]
    public void A_changed_table_is_fetched_anew_and_only_its_old_file_goes()
    {
        Begin();
        // Two markets with two tables each leave four files. The changed goods replace only the
        // English file, so the count stays at four.
        Connect(Market.FR_MARKET);
        Finish(StartLoad());
        LogInAgain();
        Load();
        var before = CachedFiles;

        World.Tables.Replace(Goods, Table("stone"));
        LogInAgain();
        Load();

        Assert.Equal(["buildings: hut", "goods: stone"], Applied);
        Assert.Equal(4, CachedFiles.Length);
        Assert.Matches(@"en_[0-9a-f]+_xml\.balancing\.Goods\.json\.bytes$", Assert.Single(before.Except(CachedFiles)));
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("01")]
    [InlineData("00")]
    [InlineData("FFFFFFFF07")]
    public void A_damaged_cache_file_is_replaced_from_the_network(string damage)
    {
        Begin();
        Load();
        var file = CachedFiles.Single(path => path.Contains(Goods));
        var sound = File.ReadAllBytes(file);
        File.WriteAllBytes(file, damage == "cut" ? sound[..^2] : Convert.FromHexString(damage));

        LogInAgain();
        Load();

        Assert.Equal(Plain, Applied);
        Assert.Equal(["LoadingStaticDataFileFromCacheFailed"], Tracker.ErrorNames);
        // The hash has not changed, so the new download ends up under the same path with the same
        // bytes.
        Assert.Equal(sound, File.ReadAllBytes(file));
    }

    [Theory]
    [InlineData("404")]
    [InlineData("empty")]
    [InlineData("broken")]
    public void A_failed_download_waits_for_the_players_retry(string failure)
    {
        Begin();
        _ = failure switch
        {
            "404" => World.Faults.Refuse(Goods, 404),
            "empty" => World.Faults.Answer(Goods, ""),
            _ => World.Faults.DropReply(Goods),
        };
        Connect();
        var load = StartLoad();
        // The failure does not end the load: the same routine goes on after the retry.
        Host.RunUntil(() => Around.IsRetryPopupOpen);
        Assert.Empty(Applied);

        PressRetry();
        Finish(load);

        Assert.Equal(Plain, Applied);
    }

    [Fact]
    public void Neither_an_unreadable_table_nor_a_failing_model_stops_the_start()
    {
        Begin(buildings: "ruin");
        World.Faults.Answer(Goods, "<html>");
        Load();

        // Buildings come first and throw, yet goods are still applied, without rows because the
        // reply was not JSON.
        Assert.Equal(["goods: "], Applied);
        Assert.Equal("ErrorProcessingStaticData", Tracker.ErrorNames[^1]);
        Assert.DoesNotContain(CachedFiles, path => path.Contains(Goods));
    }

    [Theory]
    [InlineData("a b", "buildings: a=2 b c=3 d")]
    [InlineData("a b b", "buildings: a b b")]
    public void Patches_change_the_table_but_not_its_cached_file(string buildings, string expected)
    {
        Begin(buildings: buildings);
        // For "a b", "first" adds c=3 and turns a into a=1, then "second" turns it into a=2 and
        // adds d: a=2 b c=3 d. When the table itself has the id b twice, neither patch changes it.
        World.Tables.Publish("feature", "first", (Buildings, Table("c=3", "a=1")), (Goods, Table("gold")));
        World.Tables.Publish("feature", "second", (Buildings, Table("a=2", "d")));
        Load();
        Assert.Equal([expected, "goods: wood"], Applied);
        Assert.Equal(1, World.Faults.Seen($"/frontend/static/second/en_DK/{Buildings}_"));
        Assert.Equal(3, Progress.Count);

        // Published without files, the patches are gone, and the next load shows the cached rows
        // as they were before patching.
        World.Tables.Publish("feature", "first");
        World.Tables.Publish("feature", "second");
        LogInAgain();
        Load();

        Assert.Equal($"buildings: {buildings}", Applied[0]);
        Assert.Equal(2, CachedFiles.Length);
    }

    [Fact]
    public void Going_back_to_an_earlier_market_applies_that_markets_tables()
    {
        Begin();
        var held = World.Faults.Hold(Buildings);
        var first = Connect();
        // Goods have arrived and buildings are held back, so the market changes in the middle of a
        // download. The "stone" published next must not show up in the first market's result.
        Host.RunUntil(() => held.Reached.IsCompleted && World.Faults.Seen(Goods) == 1 && Progress.Count == 2);
        World.Tables.Replace(Goods, Table("stone"));
        Connect(Market.FR_MARKET);
        held.Release();
        Host.RunUntil(() => first.IsStaticDataDownloaded);

        Selected = first;
        Finish(StartLoad());

        Assert.Equal(Plain, Applied);
        Assert.Equal(1, World.Faults.Seen($"en_DK/{Buildings}"));
    }

    [Fact]
    public void The_manifests_are_asked_for_after_the_login_and_may_be_missing_from_the_reply()
    {
        Begin();
        World.Faults.Answer("ManifestService.getManifests", "[]");
        Around.IsLoggedIn = false;
        var market = Connect();
        var load = StartLoad();
        Host.RunUntil(() => market.IsStaticDataDownloaded);
        // The tables are complete by now, but the manifests are not requested before the login.
        Assert.Equal(0, World.Faults.Seen("ManifestService"));

        Around.IsLoggedIn = true;
        Finish(load);

        Assert.Equal(Plain, Applied);
        Assert.Equal(["StaticDataManifestsMissing"], Tracker.ErrorNames);
    }

    [Fact]
    public void A_startup_table_waits_for_the_city_of_its_own_login()
    {
        var cityIsProcessed = Container.Resolve<CityStartupProcessedSignal.Trigger>();
        Begin();
        World.Tables.Replace(Incidents, """[{"title":"old"}]""");
        Load();
        LogInAgain();
        // The old rows were waiting for this signal; the new login dropped them, so there is
        // nothing to apply.
        cityIsProcessed.Fire();
        Assert.Empty(Applied);

        World.Tables.Replace(Incidents, """[{"title":"new"}]""");
        // The city is already processed, so these rows are applied during the load.
        Load();
        Assert.Equal("incidents: NEW", Applied[^1]);

        // Without a title the model throws, but only once the signal lets the rows through.
        World.Tables.Replace(Incidents, """[{"race":"elves"}]""");
        LogInAgain();
        Load();
        Assert.Empty(Tracker.Errors);
        cityIsProcessed.Fire();
        Assert.Equal(["ErrorProcessingStaticData"], Tracker.ErrorNames);
    }

    private sealed class Downloads(List<string> tracked)
    {
        public void Start(DownloadCategory category, int size) => tracked.Add($"start {category}");

        public void Finish(DownloadCategory category, int retries, int time, int size) => tracked.Add($"finish {category}");
    }
}
