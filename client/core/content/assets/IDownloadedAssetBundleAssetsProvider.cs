using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Assets;

public interface IDownloadedAssetBundleAssetsProvider : IAssetProvider
{
    bool HasDownloadedAsset(IAssetFileDownloadInfo file);
}
