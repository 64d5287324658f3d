/*
 * Builds the setting for tests of static data: a container with the real loader, models and
 * handlers, and three small controllers that write each table they are given into Applied. Begin
 * fills the server's tables and logs a guest in, Connect fetches the version reply with the file
 * hashes and announces the market, StartLoad starts the routine that applies the tables, and
 * Finish runs it to its end. Load joins the last three. LogInAgain begins another login on the
 * same cache.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Tests.Core.Communication;
using Mapping = Tessary.Client.Core.Frame.Installers.StaticDataConfiguration;

namespace Tessary.Client.Tests.Core.Content.StaticData;

/// <summary>
/// The real static-data machinery against the real world, with three tables whose models write down what they get.
/// </summary>
public abstract class StaticDataFixture : LocalWorldFixture
{
    protected const string Goods = "xml.balancing.Goods";
    protected const string Buildings = "xml.balancing.city.Buildings";
    protected const string Incidents = "xml.balancing.videoads.VideoAdCityIncidents";

    protected StaticDataFixture()
    {
        // Answered by lambdas, because Selected and the login state change during a test and must
        // be read at each call.
        Actor.Bind<IMarketModelDataProvider>(Container)
            .Answer("GetSelectedMarket", _ => Selected?.Market)
            .Answer("GetMarketConnectionInfo", _ => Selected)
            .Answer("HasMarketConnectionInfo", _ => Selected is not null)
            .Answer("IsLoggedIntoWorld", _ => Around.IsLoggedIn);
        Container.Bind<Ledger>().ToInstance(Applied);
        new Mapping().Install(Container);
        new StaticDataModelConfiguration().Install(Container);
        new StaticDataHandlerConfiguration().Install(Container);
        new Tables().Install(Container);
        // Neighbours have to be bound before CreateNonLazy builds the objects that may ask for
        // them.
        BindNeighbours();
        Container.CreateNonLazy();
        Container.Resolve<CityLoadingStateChangedSignal>().Listen(Progress.Add);
    }

    protected Ledger Applied { get; } = [];

    protected List<CityLoadingState?> Progress { get; } = [];

    protected IMarketConnectionInfo? Selected { get; set; }

    /// <summary>Those of the tables; events have files of their own.</summary>
    protected static string[] CachedFiles =>
        [.. Directory.GetFiles(DataFolders.StaticData, "*.bytes").Where(file => file.Contains(Buildings) || file.Contains(Goods))
            .Order()];

    /// <summary>
    /// The id is the part before "=", the name the whole text: "a=2" gives the id a and the name
    /// a=2. A patch thus finds its row by id, and the name shows which patch won.
    /// </summary>
    protected static string Table(params string[] ids) =>
        $"[{string.Join(',', ids.Select(id => $$"""{"id":"{{id.Split('=')[0]}}","name":"{{id}}"}"""))}]";

    /// <summary>Runs before anything is made.</summary>
    protected virtual void BindNeighbours()
    {
    }

    /// <summary>Small tables, a guest, and the version check of the English market.</summary>
    protected void Begin(string goods = "wood", string buildings = "hut")
    {
        World.Tables.Replace(Goods, Table(goods.Split(' ')));
        World.Tables.Replace(Buildings, Table(buildings.Split(' ')));
        LogInAsNewGuest();
    }

    /// <summary>
    /// Selected is set before the signal, so that listeners asking for the market get the new one.
    /// The signal alone sets the downloads going. The hashes come with the version reply, so a
    /// table changed later is noticed only after another Connect.
    /// </summary>
    protected IMarketConnectionInfo Connect(Market? market = null)
    {
        var version = Call<MobileVersionResponseVO>($"{World.Address}/mobile/mobilemaster/version", new MobileVersionRequestVO());
        Selected = new Connection(market ?? Market.EN_MARKET, version);
        Container.Resolve<ConnectedToMarketSignal.Trigger>().Fire(Selected);
        return Selected;
    }

    protected Routine StartLoad() =>
        Container.Resolve<ICoroutineService>().StartCoroutine(
            Container.Resolve<IStaticDataManager>().DownloadAndApplyStaticData());

    /// <summary>
    /// The worker is drained after the routine, since cache files may still wait to be written when
    /// the load is done.
    /// </summary>
    protected void Finish(Routine load)
    {
        Host.RunUntil(() => load.IsDone);
        Assert.Null(load.Failure);
        Container.Resolve<IBackgroundThreadQueueService>().Drain(Host);
    }

    protected void Load()
    {
        Connect();
        Finish(StartLoad());
    }

    /// <summary>
    /// Applied is emptied after the logout, so that it holds only what the new login brings.
    /// Selected stays until the next Connect.
    /// </summary>
    protected void LogInAgain()
    {
        LogOut();
        Applied.Clear();
        LogInAsNewGuest();
    }

    /// <summary>
    /// A type of its own lets the container tell it from a List&lt;string&gt; that a test binds for
    /// itself.
    /// </summary>
    protected sealed class Ledger : List<string>;

    private sealed class Connection(Market market, MobileVersionResponseVO version)
        : AbstractStaticDataManifest, IMarketConnectionInfo
    {
        public override Market Market => market;

        public string Url => market.Url;

        public Locale Locale => market.Locale;

        public string BackendVersion => version.backendVersion;

        public bool ShouldForceUpdate => false;

        /// <summary>
        /// Null when the version reply does not list the file.
        /// </summary>
        public override string? GetHashFor(StaticDataConfiguration configuration) =>
            version.staticFiles.GetValueOrDefault(configuration.GetBaseFileName());

        public override string GetCdnUrl() => version.cdnUrl;

        public override string GetNamespace() => "";
    }

    // Bound in another order than the one in which they are to be applied.
    private sealed class Tables : QuorConfigurationMapping
    {
        protected override void BindModels() => Model<UnusedStaticDataInvalidatableModel>()
            .FilledBy<IncidentsController>().FilledBy<GoodsController>().FilledBy<BuildingsController>();
    }

    private sealed class GoodsController(Ledger ledger)
        : StaticDataController<GoodConfigurationVO>(StaticDataConfiguration.RESOURCE_CONFIGS)
    {
        protected override void SetConfigModelInternal(List<GoodConfigurationVO> rows) =>
            ledger.Add($"goods: {string.Join(' ', rows.Select(row => row.name))}");
    }

    /// <summary>
    /// A row with the id "ruin" makes this model throw, for the test of a failing model.
    /// </summary>
    private sealed class BuildingsController(Ledger ledger)
        : StaticDataController<CityEntityVO>(StaticDataConfiguration.CITY_ENTITY_CONFIGS)
    {
        protected override void SetConfigModelInternal(List<CityEntityVO> rows) => ledger.Add(
            rows.Exists(row => row.id == "ruin")
                ? throw new InvalidDataException()
                : $"buildings: {string.Join(' ', rows.Select(row => row.name))}");

        /// <summary>
        /// Rows are matched by id and unmatched ones added. The goods controller has no such
        /// override, so a patch for goods changes nothing.
        /// </summary>
        protected override void PatchManifestDiffInternal(List<CityEntityVO> voList, List<CityEntityVO> diff) =>
            ApplyDiffAndIfNewAdd(voList, diff, row => row.id);
    }

    private sealed class IncidentsController(Ledger ledger)
        : StartupStaticDataController<VideoAdCityIncidentVO>(StaticDataConfiguration.VIDEO_AD_CITY_INCIDENTS)
    {
        /// <summary>
        /// A row without a title fails here on the null, by which a test can tell when the rows are
        /// applied.
        /// </summary>
        protected override void SetStartupConfigModelInternal(List<VideoAdCityIncidentVO> rows) =>
            ledger.Add($"incidents: {string.Join(' ', rows.Select(row => row.title.ToUpperInvariant()))}");
    }
}
