/*
 * Answers queries about the bundles that ship with the client. The lookups and SetManifest come
 * from the base class; the model itself only decides which variant it handles.
 */
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>The bundles that ship with the client.</summary>
public interface IIncludedAssetsModel : IQuorAssetProvider
{
    bool IsAssetIncluded(string referenceName);
}

public interface IIncludedAssetsModelSetters : IQuorManifestSetter;

public sealed class IncludedAssetsModel(AssetProviderInitializedSignal.Trigger initialized)
    : AbstractQuorAssetManifestModel(initialized), IIncludedAssetsModel, IIncludedAssetsModelSetters
{
    public override bool HandlesVariant(string? variant) => variant == AssetBundleStrategy.Included.StrategyName;

    /// <summary>
    /// Follows an alias as GetAsset does, so one step at most.
    /// </summary>
    public bool IsAssetIncluded(string referenceName) => GetAsset(referenceName) is not null;
}
