namespace Tessary.Client.Core.Content.Manifests.Download;

/// <summary>The server's manifests are in their model. Fires again if a newer one follows the one from the cache.</summary>
public sealed class CityAssetsManifestProcessedSignal : Signal<CityAssetsManifestProcessedSignal>;

/// <summary>Follows <see cref="CityAssetsManifestProcessedSignal"/> if a manifest was stored since the program started.</summary>
public sealed class NewAssetsManifestProcessedSignal : Signal<NewAssetsManifestProcessedSignal>;

/// <summary>The request for a manifest failed and is sent again.</summary>
public sealed class ManifestDownloadRetrySignal : Signal<ManifestDownloadRetrySignal>;

/// <summary>The content network sent a manifest that cannot be read, and there is no other.</summary>
public sealed class AssetsDownloadErrorSignal : Signal<AssetsDownloadErrorSignal, AssetDownloadError>;
