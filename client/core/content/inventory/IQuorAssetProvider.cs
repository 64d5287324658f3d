using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>What a manifest lists, by name.</summary>
public interface IQuorAssetProvider
{
    /// <summary>Whether manifests were set, even none.</summary>
    bool IsInitialized { get; }

    /// <summary>For an asset with an alias, the asset of that name, whose own alias is not followed.</summary>
    QuorAsset? GetAsset(string referenceName);

    /// <summary>Case and the kind of slash do not matter.</summary>
    BundleConfig? GetBundleConfig(string assetPath, string bundleName, string? tag);

    /// <summary>A new list of all assets, those of the UI and the sounds too.</summary>
    List<QuorAsset> GetCityEntityAssets();

    bool HasAssetFileName(string fileName);
}
