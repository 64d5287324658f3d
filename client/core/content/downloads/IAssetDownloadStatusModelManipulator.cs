using Tessary.Client.Core.Content.Manifests;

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
