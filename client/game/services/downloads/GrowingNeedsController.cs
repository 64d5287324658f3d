using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Services.Downloads;

/// <summary>What the player needs grows while they play: with events, features and chapters.</summary>
public sealed class GrowingNeedsController(
    SeasonalEventsUpdatedSignal eventsUpdated, FeaturesUpdatedSignal featuresUpdated,
    PlayerReachedNewTechtreeChapterSignal chapterReached, FetchNewAssetsCommand fetchNewAssets) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe(eventsUpdated, fetchNewAssets.Execute);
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
