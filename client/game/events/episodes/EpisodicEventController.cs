using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Episodes;

/// <summary>When a day of the event ends, requests the data and the rewards of the next day.</summary>
public sealed class EpisodicEventController(
    IEpisodicEventDataProvider episodes, UpdateSeasonalEventCommand updateEvent, RequestEpisodicRewardsCommand requestRewards,
    EventEpisodeEndedSignal.Trigger episodeEnded) : QuorController
{
    private readonly GameClockTimer eventEpisodeTimer = new();

    protected override void Invalidate() => eventEpisodeTimer.Clear();

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal updated) => Subscribe(updated, ScheduleUpdateEventEpisode);

    private void ScheduleUpdateEventEpisode()
    {
        if (episodes.GetActiveEventEpisode() is { } episode)
            eventEpisodeTimer.Set(episode.RemainingTime, OnDailyEpisodeEnd);
    }

    private void OnDailyEpisodeEnd()
    {
        // The last day ends together with the event. The event then needs no update.
        if (episodes.GetActiveEpisodicEvent() is { RemainingTime: > 0 } active)
            updateEvent.Execute(active.EventId);
        requestRewards.Execute();
        episodeEnded.Fire();
    }
}
