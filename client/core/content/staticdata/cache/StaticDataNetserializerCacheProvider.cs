using System.Security.Cryptography;
using System.Text;
using Tessary.Api.Records;
using Tessary.Client.Core.Content.Serialization;
using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Content.StaticData.Cache;

/// <summary>
/// Downloaded tables on disk, one file for each market, table and hash. The worker reads and writes them, in order.
/// </summary>
public interface IStaticDataCache
{
    bool HasCachedVo<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest);

    /// <summary>The callback always follows, on the main thread: with no rows if the file was missing or damaged.</summary>
    void LoadStaticData<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest, Action<List<T>?> callback);

    /// <summary>The list may be changed as soon as this returns; its records may not.</summary>
    void StoreStaticData<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest, List<T> data);

    /// <summary>Deletes the files of these manifests' markets that none of their controllers loads.</summary>
    void DeleteUnused(IReadOnlyList<IStaticDataManifest> manifests);

    void DeleteAll();
}

/// <summary>
/// Keeps tables in the binary form of the <see cref="Serializer"/>. The files carry no version: all are deleted when the records'
/// digest differs from the last run's. If that fails, this run goes without a cache.
/// </summary>
public sealed class StaticDataNetserializerCacheProvider : IStaticDataCache
{
    public const string VO_VERSION_KEY = "cacheNetserializerVoVersion";

    private static readonly Lazy<Serializer> SharedSerializer = new(() => new Serializer(GetSubclasses(typeof(AbstractVO))));
    private static readonly Lazy<string> Digest = new(() => SharedSerializer.Value.GetSHA256());

    private readonly IPerformanceTrackerService performance;
    private readonly IBackgroundThreadQueueService worker;
    private readonly Serializer serializer;
    private readonly bool isUsable;

    public StaticDataNetserializerCacheProvider(IPerformanceTrackerService performance, IBackgroundThreadQueueService worker)
    {
        this.performance = performance;
        this.worker = worker;
        using (performance.CreateStopwatch("StaticDataNetserializerCacheProvider initializing NetSerializer"))
            serializer = SharedSerializer.Value;
        try
        {
            SetupCacheDirectory();
            isUsable = true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            ErrorTracking.RecordException("StaticDataCacheUnusable", $"Could not prepare {StaticDataCachePath}", exception);
        }
    }

    public static string StaticDataCachePath => DataFolders.StaticData;

    /// <summary>Gets the serializer ready, on any thread, before the first cache needs it.</summary>
    public static void Prepare() => _ = Digest.Value;

    /// <summary>
    /// Names and hashes come from the server; escaped, they cannot lead out of the folder. What one server gave is never taken
    /// for another's.
    /// </summary>
    public static FileInfo GetFileInfoForStaticData(StaticDataConfiguration configuration, IStaticDataManifest manifest)
    {
        var name = Uri.EscapeDataString(
            $"{manifest.GetHashFor(configuration)}{KeyOf(ServerSettings.Current.Address)}_{configuration.GetFullFileName()}");
        return new FileInfo(Path.Combine(StaticDataCachePath, $"{PrefixOf(manifest)}{name}.bytes"));
    }

    public bool HasCachedVo<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest) =>
        isUsable && GetFileInfoForStaticData(configuration, manifest) is { Exists: true, Length: > 0 };

    public void LoadStaticData<T>(
        StaticDataConfiguration<T> configuration, IStaticDataManifest manifest, Action<List<T>?> callback) =>
        worker.QueueOnBackgroundThread(new LoadStaticDataTask<T>(
            configuration, GetFileInfoForStaticData(configuration, manifest), performance, serializer, callback));

    public void StoreStaticData<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest, List<T> data)
    {
        var file = GetFileInfoForStaticData(configuration, manifest);
        if (isUsable)
            worker.QueueOnBackgroundThread(new StoreStaticDataBackgroundTask<T>(serializer, performance, file, [.. data]));
    }

    public void DeleteUnused(IReadOnlyList<IStaticDataManifest> manifests)
    {
        var used = manifests.SelectMany(
            manifest => manifest.Select(controller => GetFileInfoForStaticData(controller.Configuration, manifest).Name));
        if (isUsable)
            worker.QueueOnBackgroundThread(
                new DeleteUnusedStaticDataTask(StaticDataCachePath, [.. manifests.Select(PrefixOf)], [.. used]));
    }

    public void DeleteAll()
    {
        if (!Directory.Exists(StaticDataCachePath))
            return;
        Directory.Delete(StaticDataCachePath, recursive: true);
        Directory.CreateDirectory(StaticDataCachePath);
    }

    private static string KeyOf(string server) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(server)).AsSpan(0, 4));

    private static string PrefixOf(IStaticDataManifest manifest) => Uri.EscapeDataString(manifest.Market.Id) + "_";

    private static IEnumerable<Type> GetSubclasses(Type type) => type.Assembly.GetTypes().Where(type.IsAssignableFrom);

    // The digest is stored last: a run that ends half way must not leave old files under the new one.
    private void SetupCacheDirectory()
    {
        var preferences = Stage.Current.Get<Preferences>();
        var digest = Digest.Value;
        if (preferences.GetString(VO_VERSION_KEY) != digest && Directory.Exists(StaticDataCachePath))
        {
            Log.Info("New Version of vos found - deleting old cached files...");
            DeleteAll();
        }

        Directory.CreateDirectory(StaticDataCachePath);
        preferences.SetString(VO_VERSION_KEY, digest);
        preferences.Save();
    }
}
