using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>
/// The base class of download strategies. By default, there are no files that must be downloaded. An override of
/// <see cref="GetForcedAssets()"/> applies to both foreground and background downloads.
/// </summary>
public abstract class AbstractDownloadHandler : IDownloadStrategyHandler
{
    [field: Inject]
    protected IServerAssetsModel ServerAssetsModel { get; private set; } = null!;

    public virtual IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() => [];

    public virtual IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior) => GetForcedAssets();

    public abstract IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets();
}
