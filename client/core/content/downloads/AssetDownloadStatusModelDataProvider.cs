using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Core.Content.Downloads;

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
