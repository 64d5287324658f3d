namespace Tessary.Client.Core.Content.Downloads;

public interface IQuorAssetDownloadManager
{
    void StartDownloading(DownloadBehavior behavior);
}
