using System.Security.Cryptography;
using System.Text;
using Tessary.Api.Records;
using Tessary.Client.Core.Content.Serialization;
using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Content.StaticData.Cache;

/// <summary>
/// Keeps downloaded tables on disk, with one file for each market, table and hash. A worker thread reads and writes the files in
/// the order of the calls.
/// </summary>
public interface IStaticDataCache
{
    bool HasCachedVo<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest);

    /// <summary>Always calls back on the main thread. If the file is missing or damaged, the callback gets null.</summary>
    void LoadStaticData<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest, Action<List<T>?> callback);

    /// <summary>The caller may change the list afterwards, but not the records in it.</summary>
    void StoreStaticData<T>(StaticDataConfiguration<T> configuration, IStaticDataManifest manifest, List<T> data);

    /// <summary>Deletes cached tables that the manifests do not use. Tables of other markets are kept.</summary>
    void DeleteUnused(IReadOnlyList<IStaticDataManifest> manifests);

    void DeleteAll();
}

/// <summary>
/// Stores tables in the binary format of <see cref="Serializer"/>. The files have no version. Instead, all files are deleted if
/// the classes of the records have changed since the last run. If that fails, this run works without a cache.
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

    /// <summary>Does the slow part of the setup in advance. Can be called on any thread.</summary>
    public static void Prepare() => _ = Digest.Value;

    /// <summary>
    /// The cache file of a table. Names and hashes come from the server, and escaping prevents them from leading out of the
    /// folder. The name also depends on the server's address, so that the data of different servers is never mixed up.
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

    // Stores the new digest last. If the program ends early, the next run finds the old digest and deletes the old files again.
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
