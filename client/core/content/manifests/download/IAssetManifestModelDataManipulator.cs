namespace Tessary.Client.Core.Content.Manifests.Download;

public interface IAssetManifestModelDataManipulator
{
    void SetServerManifestVersion(ManifestType manifestType, string serverManifestVersion);

    void SetCachedManifestVersion(ManifestType manifestType, string? cachedManifestVersion);

    /// <summary>The current version has been stored.</summary>
    void SetManifestAsCached(ManifestType type);

    /// <summary>A manifest of the type has been read, whatever its version and whether or not it could be stored.</summary>
    void SetManifestAsLoaded(ManifestType type);
}
