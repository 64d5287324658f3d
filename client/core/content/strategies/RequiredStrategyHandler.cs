using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>Bundles that every player needs. A newcomer in the tutorial gets them in the background instead of waiting.</summary>
public sealed class RequiredStrategyHandler(Lazy<IDownloadDataProvider> downloadDataProvider) : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() =>
        downloadDataProvider.Value.IsAllowedToLoadRequiredStrategy() ? GetOptionalAssets() : [];

    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.REQUIRED);
}
