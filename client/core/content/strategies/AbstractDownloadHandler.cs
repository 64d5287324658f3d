using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>A strategy that forces nothing until it says otherwise, and then the same for either behaviour.</summary>
public abstract class AbstractDownloadHandler : IDownloadStrategyHandler
{
    [field: Inject]
    protected IServerAssetsModel ServerAssetsModel { get; private set; } = null!;

    public virtual IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() => [];

    public virtual IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior) => GetForcedAssets();

    public abstract IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets();
}
