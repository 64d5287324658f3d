using Tessary.Client.Core.Content.Inventory;

namespace Tessary.Client.Core.Content.Manifests.Download;

public interface IQuorManifestDownloader
{
    /// <summary>
    /// True from the call of <see cref="Download"/> until a manifest has been loaded, or has turned out to be unreadable. Failed
    /// downloads are repeated.
    /// </summary>
    bool IsRunning { get; }

    void Download();
}

/// <summary>Downloads the server's manifests and puts them into the model of downloadable assets.</summary>
public sealed class QuorManifestDownloader(
    Container container,
    IAssetManifestModelDataProvider versions,
    IServerAssetsModelSetter serverAssets,
    CityAssetsManifestProcessedSignal.Trigger processed,
    NewAssetsManifestProcessedSignal.Trigger newProcessed) : IQuorManifestDownloader
{
    private readonly Dictionary<ManifestType, QuorManifestSingleDownloader> downloaders = [];

    public bool IsRunning => downloaders.Values.Any(downloader => downloader.IsRunning);

    public void Download()
    {
        TagLog.Log<Tags.Assets.LoadManifest>("Starting all manifest downloads");
        StartDownload(ManifestType.MainAssets);
    }

    private void StartDownload(ManifestType type)
    {
        downloaders[type] = container.Create<QuorManifestSingleDownloader>();
        downloaders[type].Download(type, OnDownloadFinished);
    }

    private void OnDownloadFinished()
    {
        if (IsRunning)
            return;
        serverAssets.SetManifest([.. downloaders.Values.Select(downloader => downloader.Result)]);
        TagLog.Log<Tags.Assets.LoadManifest>("Server Manifests set.");
        processed.Fire();
        if (versions.IsAnyManifestNew)
            newProcessed.Fire();
    }
}
