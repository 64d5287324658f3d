using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>
/// The progress of the current download. Sizes are in bytes. After the download, the sizes, counters and start time are 0.
/// </summary>
public interface IAssetDownloadStatusDataProvider
{
    DownloaderState State { get; }

    /// <summary>Null unless the download is paused.</summary>
    DownloadStopReason? PauseReason { get; }

    long NeededSize { get; }

    long TotalSize { get; }

    /// <summary>The size of the files that this download has stored so far.</summary>
    long CurrentSize { get; }

    int RetryCounter { get; }

    /// <summary>When the download started, in seconds of the <see cref="GameClock"/>.</summary>
    int StartTime { get; }

    int TotalNumberOfAssets { get; }

    bool CanStartNewDownloads();

    int GetDownloadsToStartAmount();

    bool IsDownloadInitialized();

    bool IsDownloadInProgress();

    int GetCurrentNumberOfDownloadedAssets();

    /// <summary>Whether the download is running and may use the current network.</summary>
    bool IsMainDownloadValid();

    bool IsCompleted();

    /// <summary>In whole seconds.</summary>
    float GetElapsedTime();

    bool HasRunOutOfWriteAttempts(IAssetFileDownloadInfo file);
}

public sealed class AssetDownloadStatusModelDataProvider(
    AssetDownloadStatusModel model, IQuorAssetDownloadConfig config, INetworkConnection network)
    : IAssetDownloadStatusDataProvider
{
    private const int MAX_NUMBER_OF_WRITE_ATTEMPTS = 5;

    public DownloaderState State => model.State;

    public DownloadStopReason? PauseReason => State == DownloaderState.Paused ? model.LastPauseReason : null;

    public long NeededSize => model.NeededSize;

    public long TotalSize => model.TotalSize;

    public long CurrentSize => model.CurrentSize;

    public int RetryCounter => model.RetryCounter;

    public int StartTime => model.StartTime;

    public int TotalNumberOfAssets => model.TotalNumberOfAssets;

    public bool CanStartNewDownloads() => GetDownloadsToStartAmount() > 0;

    public int GetDownloadsToStartAmount() => Math.Max(0, config.MaxParallelDownloads - model.ActiveDownloads);

    public bool IsDownloadInitialized() => TotalNumberOfAssets > 0;

    public bool IsDownloadInProgress() => IsDownloadInitialized() && State != DownloaderState.Finished;

    public int GetCurrentNumberOfDownloadedAssets() => TotalNumberOfAssets - model.NumberOfItemsLeftToLoad;

    public bool IsMainDownloadValid() => State == DownloaderState.Running && CanDownload();

    public bool IsCompleted() => model.ActiveDownloads < 1 && model.NumberOfItemsLeftToLoad < 1;

    public float GetElapsedTime() => GameClock.TimeSinceStart - StartTime;

    public bool HasRunOutOfWriteAttempts(IAssetFileDownloadInfo file) =>
        model.AssetWriteAttempts.GetValueOrDefault(file.FileName) >= MAX_NUMBER_OF_WRITE_ATTEMPTS;

    private bool CanDownload() => network.HasNetworkConnection
        && (network.Status != NetworkReachability.ReachableViaCarrierDataNetwork || config.IsCellularDownloadAllowed);
}
