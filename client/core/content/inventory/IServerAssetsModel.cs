using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>What the content network offers.</summary>
public interface IServerAssetsModel : IQuorAssetProvider
{
    IReadOnlyList<string> GetCityEntityConfigIdsWithAlias(string aliasEntity);

    string? GetCityEntityConfigIdForFileName(string fileName);

    List<IAssetFileDownloadInfo> GetEventAssetsByTag(string tag);

    List<IAssetFileDownloadInfo> GetSeasonAssetsByTag(string tag);

    /// <summary>Tag after tag, in the order of the manifest.</summary>
    List<IAssetFileDownloadInfo> GetAssetsByStrategy(BundleConfigStrategy strategy);

    bool HasAssetInManifest(string referenceName);
}
