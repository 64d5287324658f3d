using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Manifests.Download;

public interface IAssetManifestModelDataManipulator
{
    void SetServerManifestVersion(ManifestType manifestType, string serverManifestVersion);

    void SetCachedManifestVersion(ManifestType manifestType, string? cachedManifestVersion);

    /// <summary>Records that the current version of the manifest has been stored in the cache.</summary>
    void SetManifestAsCached(ManifestType type);

    /// <summary>Records that a manifest of this type has been loaded, even if only an older version was available.</summary>
    void SetManifestAsLoaded(ManifestType type);
}

/// <summary>For each manifest, the current version on the content network and the version in the cache.</summary>
public interface IAssetManifestModelDataProvider
{
    /// <summary>Whether a manifest has been stored since the program started.</summary>
    bool IsAnyManifestNew { get; }

    /// <summary>Checks only the main manifest, because no other asset manifests are downloaded.</summary>
    bool HasLoadedAllManifests();

    /// <summary>The version of the manifest in the cache, or null if there is no such file.</summary>
    string? GetCached(ManifestType type);

    bool HasServerManifestCached(ManifestType type);

    /// <summary>The current version on the content network, or null until the content network has answered.</summary>
    string? GetCurrent(ManifestType type);
}

public sealed class AssetManifestModel : IAssetManifestModelDataProvider, IAssetManifestModelDataManipulator
{
    private const string PLAYERPREFS_MANIFEST_DICT_VERSIONS_KEY = "PLAYERPREFS_MANIFEST_DICT_VERSIONS_KEY";

    private readonly Dictionary<ManifestType, string> serverManifestVersions = [];
    private readonly HashSet<ManifestType> loaded = [];

    public bool IsAnyManifestNew { get; private set; }

    public bool HasLoadedAllManifests() => loaded.Contains(ManifestType.MainAssets);

    public string? GetCurrent(ManifestType type) => serverManifestVersions.GetValueOrDefault(type);

    public string? GetCached(ManifestType type) => ReloadCachedVersions().GetValueOrDefault(type.ToString());

    public bool HasServerManifestCached(ManifestType type) =>
        GetCurrent(type) is { Length: > 0 } current && current == GetCached(type);

    public void SetServerManifestVersion(ManifestType manifestType, string serverManifestVersion) =>
        serverManifestVersions[manifestType] = serverManifestVersion;

    public void SetCachedManifestVersion(ManifestType manifestType, string? cachedManifestVersion)
    {
        if (string.IsNullOrEmpty(cachedManifestVersion))
        {
            ErrorTracking.RecordException(
                "AssetManifestVersionToCacheWasNullOrEmpty",
                $"Tried caching manifest of type {manifestType} but was empty or null.");
            return;
        }

        IsAnyManifestNew = true;
        var versions = ReloadCachedVersions();
        versions[manifestType.ToString()] = cachedManifestVersion;
        PlayerPrefsHelper.SetDictionary(PLAYERPREFS_MANIFEST_DICT_VERSIONS_KEY, versions);
    }

    public void SetManifestAsCached(ManifestType type) => SetCachedManifestVersion(type, GetCurrent(type));

    public void SetManifestAsLoaded(ManifestType type) => loaded.Add(type);

    /// <summary>
    /// The versions of all manifests in the cache. The keys are the names of the <see cref="ManifestType"/> values, because the
    /// JSON serializer starts faster with string keys than with enum keys.
    /// </summary>
    private static Dictionary<string, string> ReloadCachedVersions()
    {
        var stored = PlayerPrefsHelper.GetDictionary<string, string>(PLAYERPREFS_MANIFEST_DICT_VERSIONS_KEY);
        var present = stored.Where(entry => SafeFileName.IsValid(entry.Value)
            && Enum.TryParse(entry.Key, out ManifestType type)
            && File.Exists(ManifestConstants.GetConfig(type)?.GetManifestPath(entry.Value))).ToDictionary();
        if (present.Count < stored.Count)
            PlayerPrefsHelper.SetDictionary(PLAYERPREFS_MANIFEST_DICT_VERSIONS_KEY, present);
        return present;
    }
}
