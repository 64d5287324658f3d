/*
 * Offers the bundles marked optional in the server's manifest and forces none, since it keeps the
 * inherited empty GetForcedAssets.
 */
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

public sealed class OptionalStrategyHandler : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.OPTIONAL);
}
