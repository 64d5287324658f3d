using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>How the current run stands. Sizes are in bytes; all figures are 0 once it has finished.</summary>
public interface IAssetDownloadStatusDataProvider
{
    DownloaderState State { get; }

    /// <summary>Null unless the run is paused.</summary>
    DownloadStopReason? PauseReason { get; }

    long NeededSize { get; }

    long TotalSize { get; }

    /// <summary>Of the files that are stored.</summary>
    long CurrentSize { get; }

    int RetryCounter { get; }

    /// <summary>In seconds of the <see cref="GameClock"/>.</summary>
    int StartTime { get; }

    int TotalNumberOfAssets { get; }

    bool CanStartNewDownloads();

    int GetDownloadsToStartAmount();

    bool IsDownloadInitialized();

    bool IsDownloadInProgress();

    int GetCurrentNumberOfDownloadedAssets();

    /// <summary>Whether it is running and has a network that it may use.</summary>
    bool IsMainDownloadValid();

    bool IsCompleted();

    /// <summary>In whole seconds.</summary>
    float GetElapsedTime();

    bool HasRunOutOfWriteAttempts(IAssetFileDownloadInfo file);
}
