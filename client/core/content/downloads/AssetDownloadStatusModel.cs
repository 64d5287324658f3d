using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>The books of one run, kept by <see cref="AssetDownloadStatusModelManipulator"/>. Sizes are in bytes.</summary>
public sealed class AssetDownloadStatusModel : InvalidatableModel
{
    public DownloaderState State { get; internal set; }

    public DownloadStopReason LastPauseReason { get; internal set; }

    public int TotalNumberOfAssets { get; internal set; }

    public int NumberOfItemsLeftToLoad { get; internal set; }

    /// <summary>Files that are being fetched or written.</summary>
    public int ActiveDownloads { get; internal set; }

    public long TotalSize { get; internal set; }

    public long CurrentSize { get; internal set; }

    public long NeededSize => TotalSize - CurrentSize;

    public int StartTime { get; internal set; }

    public int RetryCounter { get; internal set; }

    internal Queue<IAssetFileDownloadInfo> DownloadQueue { get; set; } = [];

    internal Dictionary<string, int> AssetDownloadAttempts { get; } = [];

    internal Dictionary<string, int> AssetWriteAttempts { get; } = [];

    /// <summary>Leaves the state as it is.</summary>
    public override void Invalidate()
    {
        TotalNumberOfAssets = NumberOfItemsLeftToLoad = ActiveDownloads = StartTime = RetryCounter = 0;
        TotalSize = CurrentSize = 0;
        DownloadQueue.Clear();
        AssetDownloadAttempts.Clear();
        AssetWriteAttempts.Clear();
    }
}
