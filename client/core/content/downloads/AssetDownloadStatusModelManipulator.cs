using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>
/// Records the progress of a download. A file counts as being downloaded from <see cref="SetFileIsBeingDownloaded"/> until it is
/// stored or put back into the queue.
/// </summary>
public interface IAssetDownloadStatusModelManipulator
{
    void Start(IReadOnlyList<IAssetFileDownloadInfo> assetFilesToDownload);

    void Pause(DownloadStopReason reason);

    void Resume();

    void FinishDownload();

    IAssetFileDownloadInfo? DequeueNextAsset();

    void SetFileIsBeingDownloaded(IAssetFileDownloadInfo file);

    /// <summary>Puts an interrupted file back into the queue. The interruption does not count as a failed attempt.</summary>
    void PutBackUntried(IAssetFileDownloadInfo file);

    /// <summary>
    /// Puts a file back into the queue after a failed attempt, and returns true at every fifth failure of that file. Failures
    /// without a network connection do not count.
    /// </summary>
    bool TryReachMaximumDownloadAttempts(IAssetFileDownloadInfo file);

    /// <summary>Removes a queued file, so that the download can finish without it.</summary>
    void Skip(IAssetFileDownloadInfo file);

    /// <summary>Returns whether the file was written. If it was not, puts the file back into the queue.</summary>
    bool TryStoreAssetCompleted(StoreAssetTaskResult taskResult);

    void UpdateAssetStoredSuccessfully(IAssetFileDownloadInfo file);
}

public sealed class AssetDownloadStatusModelManipulator(
    AssetDownloadStatusModel model, IDownloadedFilesModelSetters downloadedFiles, INetworkConnection network,
    IQuorAssetDownloadConfig config)
    : IAssetDownloadStatusModelManipulator
{
    private const int MAX_NUMBER_OF_DOWNLOAD_ATTEMPTS = 5;

    public void Start(IReadOnlyList<IAssetFileDownloadInfo> assetFilesToDownload)
    {
        model.Invalidate();
        model.TotalSize = assetFilesToDownload.Sum(file => file.FileSizeInBytes);
        model.NumberOfItemsLeftToLoad = model.TotalNumberOfAssets = assetFilesToDownload.Count;
        model.StartTime = GameClock.TimeSinceStart;
        model.DownloadQueue = new(assetFilesToDownload);
        SetState(DownloaderState.Running, $"Assets to download : {model.TotalNumberOfAssets}");
    }

    public void Pause(DownloadStopReason reason)
    {
        model.LastPauseReason = reason;
        SetState(DownloaderState.Paused, reason.ToString());
    }

    public void Resume() => SetState(DownloaderState.Running);

    public void FinishDownload()
    {
        SetState(DownloaderState.Finished);
        model.Invalidate();
    }

    public IAssetFileDownloadInfo? DequeueNextAsset() => model.DownloadQueue.TryDequeue(out var file) ? file : null;

    public void SetFileIsBeingDownloaded(IAssetFileDownloadInfo file) => model.ActiveDownloads++;

    public void PutBackUntried(IAssetFileDownloadInfo file)
    {
        model.ActiveDownloads--;
        model.DownloadQueue.Enqueue(file);
    }

    public bool TryReachMaximumDownloadAttempts(IAssetFileDownloadInfo file)
    {
        PutBackFailed(file);
        var attempts = model.AssetDownloadAttempts.GetValueOrDefault(file.FileName) + (network.HasNetworkConnection ? 1 : 0);
        model.AssetDownloadAttempts[file.FileName] = attempts % MAX_NUMBER_OF_DOWNLOAD_ATTEMPTS;
        return attempts >= MAX_NUMBER_OF_DOWNLOAD_ATTEMPTS;
    }

    public void Skip(IAssetFileDownloadInfo file)
    {
        model.DownloadQueue = new(model.DownloadQueue.Where(queued => queued != file));
        model.NumberOfItemsLeftToLoad--;
        model.TotalSize -= file.FileSizeInBytes;
    }

    public bool TryStoreAssetCompleted(StoreAssetTaskResult taskResult)
    {
        if (taskResult.IsStored)
        {
            model.ActiveDownloads--;
            model.NumberOfItemsLeftToLoad--;
            return true;
        }

        var file = taskResult.AssetFileDownloadInfo;
        PutBackFailed(file);
        model.AssetWriteAttempts[file.FileName] = model.AssetWriteAttempts.GetValueOrDefault(file.FileName) + 1;
        return false;
    }

    public void UpdateAssetStoredSuccessfully(IAssetFileDownloadInfo file)
    {
        model.CurrentSize += file.FileSizeInBytes;
        downloadedFiles.AddFileName(file);
    }

    private void PutBackFailed(IAssetFileDownloadInfo file)
    {
        PutBackUntried(file);
        model.RetryCounter++;
    }

    private void SetState(DownloaderState state, string additionalInfo = "")
    {
        TagLog.Log<Tags.Assets.Download>($"[{state}][{config.DownloadBehavior}] {additionalInfo} ");
        model.State = state;
    }
}
