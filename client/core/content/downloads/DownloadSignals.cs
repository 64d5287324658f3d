using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>A run of that behaviour is over; the flag tells that a logout cut it short.</summary>
public sealed class AssetsDownloadedSignal : Signal<AssetsDownloadedSignal, DownloadBehavior, bool>;

public sealed class DownloadPausedSignal : Signal<DownloadPausedSignal, DownloadStopReason>;

/// <summary>One try for that file failed.</summary>
public sealed class SingleAssetDownloadFailedSignal : Signal<SingleAssetDownloadFailedSignal, IAssetFileDownloadInfo>;

/// <summary>The player wants a paused run to go on.</summary>
public sealed class RetryAssetDownloadAfterErrorSignal : Signal<RetryAssetDownloadAfterErrorSignal>;

/// <summary>The player says that there is room now.</summary>
public sealed class DiskSpaceChangedSignal : Signal<DiskSpaceChangedSignal>;
