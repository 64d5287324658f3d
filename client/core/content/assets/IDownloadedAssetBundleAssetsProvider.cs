using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Assets;

public interface IDownloadedAssetBundleAssetsProvider : IAssetProvider
{
    bool HasDownloadedAsset(IAssetFileDownloadInfo file);

    /// <summary>Frees all that was loaded from the bundle. It opens again for the next who needs something from it.</summary>
    void Unload(IAssetFileDownloadInfo file);
}
