using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Downloads;

/// <summary>Works through one list of files at a time.</summary>
public interface IQuorAssetDownloader
{
    /// <summary>Replaces a paused run; does nothing during a running one.</summary>
    void Start(IReadOnlyList<IAssetFileDownloadInfo> files, DownloadBehavior behavior);

    void Resume();

    /// <summary>Breaks off the requests under way. What they have received is kept, and they do not count as failures.</summary>
    void Pause(DownloadStopReason reason);

    /// <summary>Running or paused.</summary>
    bool IsDownloadInProgress();
}
