using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>A foreground or background download has ended. The second value is true if a logout aborted it.</summary>
public sealed class AssetsDownloadedSignal : Signal<AssetsDownloadedSignal, DownloadBehavior, bool>;

public sealed class DownloadPausedSignal : Signal<DownloadPausedSignal, DownloadStopReason>;

/// <summary>An attempt to download the given file has failed.</summary>
public sealed class SingleAssetDownloadFailedSignal : Signal<SingleAssetDownloadFailedSignal, IAssetFileDownloadInfo>;

/// <summary>The player wants to continue a paused download.</summary>
public sealed class RetryAssetDownloadAfterErrorSignal : Signal<RetryAssetDownloadAfterErrorSignal>;

/// <summary>The player says that there is enough free disk space now.</summary>
public sealed class DiskSpaceChangedSignal : Signal<DiskSpaceChangedSignal>;
