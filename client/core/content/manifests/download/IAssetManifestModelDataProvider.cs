namespace Tessary.Client.Core.Content.Manifests.Download;

/// <summary>Which version of each manifest the content network names, and which one is in the cache.</summary>
public interface IAssetManifestModelDataProvider
{
    /// <summary>Whether a manifest was stored since the program started.</summary>
    bool IsAnyManifestNew { get; }

    /// <summary>Whether the main manifest is at hand: the current one or, while the network fails, the last one stored.</summary>
    bool HasLoadedAllManifests();

    /// <summary>Only ever a version whose file exists.</summary>
    string? GetCached(ManifestType type);

    bool HasServerManifestCached(ManifestType type);

    /// <summary>Null until the content network has answered.</summary>
    string? GetCurrent(ManifestType type);
}
