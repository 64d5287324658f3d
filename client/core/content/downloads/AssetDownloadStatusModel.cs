using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>The progress of a download, recorded by <see cref="AssetDownloadStatusModelManipulator"/>. Sizes in bytes.</summary>
public sealed class AssetDownloadStatusModel : InvalidatableModel
{
    public DownloaderState State { get; internal set; }

    public DownloadStopReason LastPauseReason { get; internal set; }

    public int TotalNumberOfAssets { get; internal set; }

    public int NumberOfItemsLeftToLoad { get; internal set; }

    /// <summary>The number of files that are being downloaded or written.</summary>
    public int ActiveDownloads { get; internal set; }

    public long TotalSize { get; internal set; }

    public long CurrentSize { get; internal set; }

    public long NeededSize => TotalSize - CurrentSize;

    public int StartTime { get; internal set; }

    public int RetryCounter { get; internal set; }

    internal Queue<IAssetFileDownloadInfo> DownloadQueue { get; set; } = [];

    internal Dictionary<string, int> AssetDownloadAttempts { get; } = [];

    internal Dictionary<string, int> AssetWriteAttempts { get; } = [];

    /// <summary>Resets everything except <see cref="State"/> and <see cref="LastPauseReason"/>.</summary>
    public override void Invalidate()
    {
        TotalNumberOfAssets = NumberOfItemsLeftToLoad = ActiveDownloads = StartTime = RetryCounter = 0;
        TotalSize = CurrentSize = 0;
        DownloadQueue.Clear();
        AssetDownloadAttempts.Clear();
        AssetWriteAttempts.Clear();
    }
}
