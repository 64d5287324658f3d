using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.City.Seasons;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>Selects no files for download, because the pictures of offers are not needed in advance.</summary>
[After(typeof(SeasonStrategyHandler))]
public sealed class PackedSalesStrategyHandler : AbstractDownloadHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() => [];
}
