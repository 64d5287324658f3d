using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>All strategies as one. The first to name a file decides its place in the result, and so in the download.</summary>
public sealed class AllDownloadStrategiesHandler(Container container, ICityEntityDownloadStrategyHandler cityEntities)
    : IDownloadStrategyHandler
{
    private readonly IDownloadStrategyHandler[] allStrategyHandlers =
    [
        container.Create<RequiredStrategyHandler>(),
        container.Create<OptionalStrategyHandler>(),
        cityEntities,
        container.Create<EventStrategyHandler>(),
        container.Create<SpireStrategyHandler>(),
        container.Create<CauldronStrategyHandler>(),
        container.Create<SeasonStrategyHandler>(),
        container.Create<PackedSalesStrategyHandler>(),
    ];

    public IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() => Merge(handler => handler.GetForcedAssets());

    public IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior) =>
        Merge(handler => handler.GetForcedAssets(downloadBehavior));

    public IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() => Merge(handler => handler.GetOptionalAssets());

    private List<IAssetFileDownloadInfo> Merge(Func<IDownloadStrategyHandler, IEnumerable<IAssetFileDownloadInfo>> ask) =>
        [.. allStrategyHandlers.SelectMany(ask).DistinctBy(file => file.FileName)];
}
