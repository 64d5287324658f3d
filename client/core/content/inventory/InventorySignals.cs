using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>
/// The list of shipped assets or the list of downloadable assets has been loaded. Fired separately for each list.
/// </summary>
public sealed class AssetProviderInitializedSignal : Signal<AssetProviderInitializedSignal>;

/// <summary>The files in the cache folder have been listed. This happens once per program start.</summary>
public sealed class DownloadedFilesOnDiskCheckedSignal : Signal<DownloadedFilesOnDiskCheckedSignal>;

/// <summary>The given file has been stored in the cache.</summary>
public sealed class SingleAssetFileDownloadedSignal : Signal<SingleAssetFileDownloadedSignal, IAssetFileDownloadInfo>;
