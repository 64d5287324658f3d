/*
 * Gives download tests a client whose manifest, files, login and network they control. A test
 * first describes its content with Offer or OfferBuilding and asks for its actors with Role, then
 * calls Start or StartReady, which publishes all of it before the client runs. After that it
 * steers with LogIn, Download, SwitchNetwork and LogOut, and waits with Finish or DrainWorker. The
 * actors read the login and network fields at each call, so changing a field changes what the
 * client is told from then on.
 */
using System.Security.Cryptography;
using System.Text.Json;
using Tessary.Api;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Network;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Core.Content;

/// <summary>
/// The real client against a content network that the test stocks. Nobody logs in: the test says when that is done.
/// </summary>
public abstract class DeliveryTest : IDisposable
{
    protected const string Checksum = "manifest_checksum_v5", ManifestFile = "/manifest_v5_";

    /// <summary>
    /// Without IncludeFields the serializer would leave out public fields, and the manifest would
    /// reach the client incomplete.
    /// </summary>
    private static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    /// <summary>
    /// Content by file name. It reaches the world only through Stock, so what is offered after a
    /// start needs another Stock or Start.
    /// </summary>
    private readonly Dictionary<string, byte[]> files = [];
    private readonly Dictionary<Type, Actor> actors = [];
    private readonly List<Action<Container>> bindings = [];
    private NetworkReachability network = NetworkReachability.ReachableViaLocalAreaNetwork;
    private bool isLoggedIn;

    protected DeliveryTest()
    {
        Role<IAccountController>();
        Role<IStartupModelDataProvider>().Answer("IsStartupProcessed", _ => isLoggedIn);
        Role<INetworkConnection>().Answer("Status", _ => network)
            .Answer("HasNetworkConnection", _ => network != NetworkReachability.NotReachable);
    }

    protected AssetManifest Manifest { get; set; } = new();

    /// <summary>
    /// One list for the actors made by Role, so the order of calls across different interfaces can
    /// be checked too.
    /// </summary>
    protected List<string> Calls { get; } = [];

    protected TestClient Client { get; private set; } = null!;

    protected FaultSwitches Faults => Client.World.Faults;

    protected IAllAssetsProvider Assets => Client.Get<IAllAssetsProvider>();

    protected IAssetDownloadStatusDataProvider Status => Client.Get<IAssetDownloadStatusDataProvider>();

    protected static string Cache => QuorAssetDownloaderConfiguration.AssetCachePath;

    protected static string[] CachedBundles => [.. CachedFiles("*").Where(name => !name.EndsWith(".json"))];

    public void Dispose() => Client?.Dispose();

    /// <summary>
    /// Sorted because the order of Directory.GetFiles is not guaranteed; a missing cache folder
    /// counts as empty.
    /// </summary>
    protected static string[] CachedFiles(string pattern) =>
        Directory.Exists(Cache) ? [.. Directory.GetFiles(Cache, pattern).Select(file => Path.GetFileName(file)).Order()] : [];

    protected static byte[] Zip(params (string Path, string Text)[] entries) =>
        Bundle.Pack(entries.Aggregate(new MemorySource(), (source, entry) => source.With(entry.Path, entry.Text)));

    /// <summary>Has an actor play the interface; ask for it before the client starts.</summary>
    protected Actor Role<T>() where T : class
    {
        // Only the first request for an interface adds a binding; later ones return the same
        // actor, so answers can be added step by step.
        if (actors.TryAdd(typeof(T), Actor.Of<T>(Calls)))
            bindings.Add(container => container.Bind<T>().ToInstance(actors[typeof(T)].As<T>()));
        return actors[typeof(T)];
    }

    /// <summary>
    /// Size and checksum are computed from the content, so an offer is consistent by default. The
    /// returned object is the one in the manifest, and a test may still change it before the start,
    /// for instance to add assets or to spoil the checksum.
    /// </summary>
    protected BundleConfig Offer(
        string fileName, BundleConfigStrategy strategy = BundleConfigStrategy.REQUIRED, string tag = "", byte[]? content = null)
    {
        content = files[fileName] = content ?? RandomNumberGenerator.GetBytes(1000);
        var bundle = new BundleConfig
        {
            BundleName = "bundle",
            fileName = fileName,
            fileSizeInBytes = content.Length,
            sha256 = Convert.ToHexString(SHA256.HashData(content)),
        };
        Manifest.BundleConfigs.Add(new BundleConfigs { Strategy = strategy, Tag = tag, Bundles = [bundle] });
        return bundle;
    }

    /// <summary>
    /// A building with the file "name.low" and the optional "name.high"; each holds a template named like itself.
    /// </summary>
    protected CityEntityAsset OfferBuilding(string name)
    {
        var asset = new CityEntityAsset { referenceName = name, qualities = [Quality("low", 1), Quality("high", 2)] };
        Manifest.CityEntityAssets.Add(asset);
        return asset;

        // Rank 1 is required and rank 2 optional, so "hall" gives hall.low, which has to be there,
        // and hall.high, which may follow later. The node's tag repeats the file name and later
        // reveals which file a template came from.
        AssetFile Quality(string label, int rank)
        {
            var fileName = $"{name}.{label}";
            var size =
                (files[fileName] = Zip(("templates/Main.xml", $"<Template><Node tag=\"{fileName}\" /></Template>"))).Length;
            return new() { fileName = fileName, fileSize = size, quality = rank, optional = rank > 1, pathInsideBundle = "Main" };
        }
    }

    /// <summary>Starts the client, or starts it anew, against what has been offered so far.</summary>
    protected void Start(Action<TestClient>? prepare = null)
    {
        isLoggedIn = false;
        if (Client is null)
            Client = TestClient.WithWorld(rebind: container => bindings.ForEach(bind => bind(container)), prepare: Prepare);
        else
            Client.Restart(Prepare);

        // Stocks first, so the test's own preparation can still replace content or arm faults
        // before the client asks for anything.
        void Prepare(TestClient client)
        {
            Stock(client);
            prepare?.Invoke(client);
        }
    }

    protected void StartReady(Action<TestClient>? prepare = null)
    {
        Start(prepare);
        // The providers have to be initialized before the login is announced, so tests begin from
        // the same state.
        Client.RunUntil(Assets.AreAllProvidersInitialized);
        LogIn();
    }

    protected void Stock(TestClient client)
    {
        client.World.Assets.Manifest = JsonSerializer.Serialize(Manifest, WithFields);
        foreach (var (name, content) in files)
            client.World.Assets.Publish(name, content);
    }

    /// <summary>From now on the client keeps records of its downloads in the server's log; here they go nowhere.</summary>
    protected void LogIn()
    {
        ((MessageBackendSubscriber)Client.Get<IQuorMessenger>())
            .SubscribeBackend((_, report, _) => report.OnSuccess(), ConnectionProviderType.HTTP);
        isLoggedIn = true;
    }

    protected void LogOut()
    {
        // Set before the signal fires, so whoever asks during the logout already hears that nobody
        // is logged in.
        isLoggedIn = false;
        Client.Get<ICoroutineService>().StopAllCoroutines();
        Client.Get<LogoutSignal.Trigger>().Fire();
        GameClock.RemoveAllCalls();
    }

    protected void Download(DownloadBehavior behavior = DownloadBehavior.Background) =>
        Client.Get<IQuorAssetDownloadManager>().StartDownloading(behavior);

    protected void Finish() => Client.RunUntil(() => Status.State == DownloaderState.Finished);

    protected void DrainWorker()
    {
        // Two frames give the client a chance to queue its work; Drain waits only for what is in
        // the queue before its marker.
        Client.Host.RunFrames(2);
        Client.Get<IBackgroundThreadQueueService>().Drain(Client.Host);
    }

    /// <summary>
    /// The assignment is evaluated before Fire runs, so a listener that asks for the network's
    /// status gets the new value.
    /// </summary>
    protected void SwitchNetwork(NetworkReachability reachability) =>
        Client.Get<NetworkReachabilityChangedSignal.Trigger>().Fire(network = reachability);
}
