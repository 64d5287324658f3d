namespace Tessary.Client.Core.Content.Downloads;

public interface IAssetDownloadStatusDataProvider
{
    DownloaderState State { get; }
}
