namespace Tessary.Client.Core.Content.Manifests.Download;

/// <summary>
/// The manifest, which lists the files on the server, has been loaded. If only an older copy from the cache was available at
/// first, the signal fires again when the current version arrives.
/// </summary>
public sealed class CityAssetsManifestProcessedSignal : Signal<CityAssetsManifestProcessedSignal>;

/// <summary>
/// Fires after <see cref="CityAssetsManifestProcessedSignal"/>, but only if the program has downloaded a new manifest since it
/// started.
/// </summary>
public sealed class NewAssetsManifestProcessedSignal : Signal<NewAssetsManifestProcessedSignal>;

/// <summary>The request for a manifest failed and is sent again.</summary>
public sealed class ManifestDownloadRetrySignal : Signal<ManifestDownloadRetrySignal>;

/// <summary>The downloaded manifest cannot be read, and no older manifest has been loaded from the cache.</summary>
public sealed class AssetsDownloadErrorSignal : Signal<AssetsDownloadErrorSignal, AssetDownloadError>;
