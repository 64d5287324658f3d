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
