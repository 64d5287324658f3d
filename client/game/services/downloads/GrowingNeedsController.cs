using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Services.Downloads;

/// <summary>What the player needs grows while they play. For events see <see cref="DownloadStrategyController"/>.</summary>
public sealed class GrowingNeedsController(
    FeaturesUpdatedSignal featuresUpdated, PlayerReachedNewTechtreeChapterSignal chapterReached,
    FetchNewAssetsCommand fetchNewAssets) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe(featuresUpdated, fetchNewAssets.Execute);
        Subscribe(chapterReached, _ => fetchNewAssets.Execute());
    }
}

public sealed class DownloadsConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers()
    {
        Controller<DownloadStrategyController>();
        Controller<GrowingNeedsController>();
    }
}
