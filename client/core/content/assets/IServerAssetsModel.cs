/*
 * Answers, by asset name, whether the manifest contains an asset.
 */
namespace Tessary.Client.Core.Content.Assets;

public interface IServerAssetsModel
{
    bool HasAssetInManifest(string assetName);
}
