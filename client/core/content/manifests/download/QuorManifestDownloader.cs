using Tessary.Client.Core.Content.Inventory;

namespace Tessary.Client.Core.Content.Manifests.Download;

public interface IQuorManifestDownloader
{
    /// <summary>
    /// From <see cref="Download"/> until there is a manifest, from the network or the cache, or an unreadable one came.
    /// </summary>
    bool IsRunning { get; }

    void Download();
}

/// <summary>Gets the server's manifests into their model.</summary>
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
