using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

[After(typeof(RequiredStrategyHandler))]
public sealed class OptionalStrategyHandler : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.OPTIONAL);
}

/// <summary>Bundles that every player needs. A newcomer in the tutorial gets them in the background instead of waiting.</summary>
public sealed class RequiredStrategyHandler(Lazy<IDownloadDataProvider> downloadDataProvider) : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() =>
        downloadDataProvider.Value.IsAllowedToLoadRequiredStrategy() ? GetOptionalAssets() : [];

    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.REQUIRED);
}

/// <summary>
/// All strategies as one; each is found where it lies. The first to name a file decides its place in the result, and so in the
/// download.
/// </summary>
public sealed class AllDownloadStrategiesHandler(Container container) : IDownloadStrategyHandler
{
    private readonly IDownloadStrategyHandler[] allStrategyHandlers =
        [.. FeatureParts.Find<AbstractDownloadHandler>().Select(type => (IDownloadStrategyHandler)container.Create(type))];

    public IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() => Merge(handler => handler.GetForcedAssets());

    public IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior) =>
        Merge(handler => handler.GetForcedAssets(downloadBehavior));

    public IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() => Merge(handler => handler.GetOptionalAssets());

    private List<IAssetFileDownloadInfo> Merge(Func<IDownloadStrategyHandler, IEnumerable<IAssetFileDownloadInfo>> ask) =>
        [.. allStrategyHandlers.SelectMany(ask).DistinctBy(file => file.FileName)];
}
