/*
 * Sorts events into two download phases by state and remaining time, then collects the server
 * assets tagged with the sub type of each matching event. Events in other states, such as "last",
 * contribute nothing.
 */
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Events.Calendar;

/// <summary>
/// Selects the asset bundles of events for download. Bundles of coming events are downloaded in the background.
/// </summary>
[After(typeof(CityEntityDownloadStrategyHandler))]
public sealed class EventStrategyHandler(ISeasonalEventsModelDataProvider events, IMilestoneDataProvider milestoneDataProvider)
    : AbstractDownloadHandler
{
    /// <summary>
    /// 60 days of 86,400 seconds each, the unit of RemainingTime.
    /// </summary>
    private const int SixtyDays = 5_184_000;

    /// <summary>
    /// While the player has a milestone, no event assets are forced.
    /// </summary>
    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() =>
        milestoneDataProvider.HasMilestone ? [] : GetAllAssetsForEvents(IsEventInForcedDownloadPhase);

    /// <summary>
    /// A background download ignores the milestone and takes the assets anyway; other behaviors
    /// follow the rule above.
    /// </summary>
    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior) =>
        downloadBehavior == DownloadBehavior.Background ? GetAllAssetsForEvents(IsEventInForcedDownloadPhase) : GetForcedAssets();

    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        GetAllAssetsForEvents(IsEventInOptionalDownloadPhase);

    private static bool IsEventInForcedDownloadPhase(ISeasonalEvent seasonalEvent) =>
        seasonalEvent.State is "new" or "running" or "end";

    /// <summary>
    /// The limit is exclusive: an event exactly 5,184,000 seconds away is left out until the next
    /// second.
    /// </summary>
    private static bool IsEventInOptionalDownloadPhase(ISeasonalEvent seasonalEvent) =>
        seasonalEvent is { State: "coming", RemainingTime: < SixtyDays };

    private List<IAssetFileDownloadInfo> GetAllAssetsForEvents(Func<ISeasonalEvent, bool> filter) =>
        [.. events.GetSeasonalEvents().Where(filter).SelectMany(each => ServerAssetsModel.GetEventAssetsByTag(each.SubType))];
}
