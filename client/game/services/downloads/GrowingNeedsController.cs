/*
 * Fetches new assets whenever the features are updated or the player reaches a new chapter, and
 * registers both download controllers. GrowingNeedsController opens no screen or dialog itself.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Services.Downloads;

/// <summary>
/// Downloads the bundles that a new chapter or feature needs. For events see <see cref="DownloadStrategyController"/>.
/// </summary>
public sealed class GrowingNeedsController(
    FeaturesUpdatedSignal featuresUpdated, PlayerReachedNewTechtreeChapterSignal chapterReached,
    FetchNewAssetsCommand fetchNewAssets) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe(featuresUpdated, fetchNewAssets.Execute);
        // The command takes no argument, so the signal's value is dropped here.
        Subscribe(chapterReached, _ => fetchNewAssets.Execute());
    }
}

public sealed class DownloadsConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers()
    {
        // Nothing calls these controllers directly; they act on signals alone.
        Controller<DownloadStrategyController>();
        Controller<GrowingNeedsController>();
    }
}
