using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

public sealed class IncludedAssetsModel(AssetProviderInitializedSignal.Trigger initialized)
    : AbstractQuorAssetManifestModel(initialized), IIncludedAssetsModel, IIncludedAssetsModelSetters
{
    public override bool HandlesVariant(string? variant) => variant == AssetBundleStrategy.Included.StrategyName;

    public bool IsAssetIncluded(string referenceName) => GetAsset(referenceName) is not null;
}
