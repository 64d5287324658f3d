using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Core.Content.Strategies;

public sealed class CauldronStrategyHandler() : AbstractFeatureStrategyHandler(FeatureId.CAULDRON, BundleConfigStrategy.CAULDRON);

public sealed class OptionalStrategyHandler : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.OPTIONAL);
}

/// <summary>The pictures of offers are never fetched ahead.</summary>
public sealed class PackedSalesStrategyHandler : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() => [];
}

/// <summary>Bundles that every player needs. A newcomer in the tutorial gets them in the background instead of waiting.</summary>
public sealed class RequiredStrategyHandler(Lazy<IDownloadDataProvider> downloadDataProvider) : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() =>
        downloadDataProvider.Value.IsAllowedToLoadRequiredStrategy() ? GetOptionalAssets() : [];

    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(BundleConfigStrategy.REQUIRED);
}

public sealed class SeasonStrategyHandler(ISeasonsDataProvider seasonsDataProvider) : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
    [
        .. seasonsDataProvider.GetRelevantSeasons().Union([seasonsDataProvider.CurrentSeason])
            .Where(season => !string.IsNullOrEmpty(season)).SelectMany(season => ServerAssetsModel.GetSeasonAssetsByTag(season!)),
    ];
}

public sealed class SpireStrategyHandler() : AbstractFeatureStrategyHandler(FeatureId.SPIRE, BundleConfigStrategy.SPIRE);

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
