namespace Tessary.Client.Core.Content.Downloads;

public interface IQuorAssetDownloader
{
    void Pause(DownloadStopReason reason);
}
