namespace Tessary.Client.Core.Content.Manifests.Download;

/// <summary>
/// The server's manifests have been loaded. Fires again if a newer manifest arrives after the one from the cache.
/// </summary>
public sealed class CityAssetsManifestProcessedSignal : Signal<CityAssetsManifestProcessedSignal>;

/// <summary>
/// Fires after <see cref="CityAssetsManifestProcessedSignal"/> if a downloaded manifest has been saved since the program started.
/// </summary>
public sealed class NewAssetsManifestProcessedSignal : Signal<NewAssetsManifestProcessedSignal>;

/// <summary>The request for a manifest failed and is sent again.</summary>
public sealed class ManifestDownloadRetrySignal : Signal<ManifestDownloadRetrySignal>;

/// <summary>The downloaded manifest cannot be read, and no older manifest has been loaded from the cache.</summary>
public sealed class AssetsDownloadErrorSignal : Signal<AssetsDownloadErrorSignal, AssetDownloadError>;
