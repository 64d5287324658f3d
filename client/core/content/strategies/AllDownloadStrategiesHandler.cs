/*
 * Selects bundles by their strategy in the server's manifest and merges the answers of the
 * download strategies into one list. AllDownloadStrategiesHandler creates the handlers once and
 * asks them anew on each call, so its answers follow their current state.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

[After(typeof(RequiredStrategyHandler))]
public sealed class OptionalStrategyHandler : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.OPTIONAL);
}

/// <summary>Bundles that every player needs. During the tutorial, they are downloaded in the background.</summary>
public sealed class RequiredStrategyHandler(Lazy<IDownloadDataProvider> downloadDataProvider) : AbstractDownloadHandler
{
    /// <summary>
    /// The provider is lazy because DownloadDataProvider itself takes an IDownloadStrategyHandler,
    /// and the merging one below creates this class; reading Value during construction could close
    /// that circle.
    /// </summary>
    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() =>
        downloadDataProvider.Value.IsAllowedToLoadRequiredStrategy() ? GetOptionalAssets() : [];

    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.REQUIRED);
}

/// <summary>Collects the files of every download strategy, each file once.</summary>
public sealed class AllDownloadStrategiesHandler(Container container) : IDownloadStrategyHandler
{
    /// <summary>
    /// This class implements the interface without deriving from AbstractDownloadHandler, so the
    /// search cannot find it and make it create itself.
    /// </summary>
    private readonly IDownloadStrategyHandler[] allStrategyHandlers =
        [.. FeatureParts.Find<AbstractDownloadHandler>().Select(type => (IDownloadStrategyHandler)container.Create(type))];

    public IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() => Merge(handler => handler.GetForcedAssets());

    public IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior) =>
        Merge(handler => handler.GetForcedAssets(downloadBehavior));

    public IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() => Merge(handler => handler.GetOptionalAssets());

    /// <summary>
    /// The first entry with a given name wins, in handler order. Lists of a, b and b, c give a, b,
    /// c.
    /// </summary>
    private List<IAssetFileDownloadInfo> Merge(Func<IDownloadStrategyHandler, IEnumerable<IAssetFileDownloadInfo>> ask) =>
        [.. allStrategyHandlers.SelectMany(ask).DistinctBy(file => file.FileName)];
}
