namespace Tessary.Client.Core.Content.Downloads;

public interface IQuorAssetDownloadManager
{
    /// <summary>
    /// Fetches the manifest if there is none; else, once the start-up data is processed, the files that are due.
    /// </summary>
    void StartDownloading(DownloadBehavior behavior);
}
