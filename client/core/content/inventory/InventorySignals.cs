using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>The shipped or the server's manifests were set.</summary>
public sealed class AssetProviderInitializedSignal : Signal<AssetProviderInitializedSignal>;

/// <summary>The cache folder has been listed; once per start.</summary>
public sealed class DownloadedFilesOnDiskCheckedSignal : Signal<DownloadedFilesOnDiskCheckedSignal>;

/// <summary>That file is in the cache now.</summary>
public sealed class SingleAssetFileDownloadedSignal : Signal<SingleAssetFileDownloadedSignal, IAssetFileDownloadInfo>;
