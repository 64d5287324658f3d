/*
 * Offers the asset files of the relevant seasons and of the current one as optional downloads. The
 * union lists a season that is in both just once, and a null or empty current season is dropped.
 */
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.City.Seasons;

[After(typeof(CauldronStrategyHandler))]
public sealed class SeasonStrategyHandler(ISeasonsDataProvider seasonsDataProvider) : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
    [
        .. seasonsDataProvider.GetRelevantSeasons().Union([seasonsDataProvider.CurrentSeason])
            .Where(season => !string.IsNullOrEmpty(season)).SelectMany(season => ServerAssetsModel.GetSeasonAssetsByTag(season!)),
    ];
}
