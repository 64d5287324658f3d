using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>A file is active from <see cref="SetFileIsBeingDownloaded"/> until it is stored, has failed or is put back.</summary>
public interface IAssetDownloadStatusModelManipulator
{
    void Start(IReadOnlyList<IAssetFileDownloadInfo> assetFilesToDownload);

    void Pause(DownloadStopReason reason);

    void Resume();

    void FinishDownload();

    IAssetFileDownloadInfo? DequeueNextAsset();

    void SetFileIsBeingDownloaded(IAssetFileDownloadInfo file);

    /// <summary>Queues an active file again without holding it against it.</summary>
    void PutBackUntried(IAssetFileDownloadInfo file);

    /// <summary>Queues a file that failed again. True at every fifth failure; those without a network do not count.</summary>
    bool TryReachMaximumDownloadAttempts(IAssetFileDownloadInfo file);

    /// <summary>Lets the run end without a file that is in its queue.</summary>
    void Skip(IAssetFileDownloadInfo file);

    /// <summary>Whether the file was written; if not, it is queued again.</summary>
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
