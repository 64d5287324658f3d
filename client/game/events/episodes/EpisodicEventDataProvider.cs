/*
 * Answers which episodic event is running, which episode it is in and what today's exclusive
 * reward is. Both other answers start from GetActiveEpisodicEvent, so without such an event they
 * are null.
 */
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Episodes;

/// <summary>Data about the running episodic event. Such an event has a new exclusive reward every day.</summary>
public interface IEpisodicEventDataProvider
{
    ISeasonalEvent? GetActiveEpisodicEvent();

    EpisodeBasedProperty? GetActiveEventEpisode();

    IReward? GetDailyExclusiveReward();
}

public sealed class EpisodicEventDataProvider(
    ISeasonalEventsModelDataProvider events, ICurrencyEventDataProvider currencyEvent, IShuffleEventDataProvider shuffleEvent)
    : IEpisodicEventDataProvider
{
    /// <summary>
    /// Asks type by type in the order of EPISODIC_EVENTS and stops at the first that has an active
    /// event.
    /// </summary>
    public ISeasonalEvent? GetActiveEpisodicEvent() =>
        SeasonalEventType.EPISODIC_EVENTS.Select(events.GetActiveSeasonalEventByType).FirstOrDefault(found => found is not null);

    public EpisodeBasedProperty? GetActiveEventEpisode() => GetActiveEpisodicEvent()?.GetProperty<EpisodeBasedProperty>();

    /// <summary>
    /// Shuffle events keep their reward in a provider of their own; other currency event types use
    /// the common one.
    /// </summary>
    public IReward? GetDailyExclusiveReward() => GetActiveEpisodicEvent()?.CurrencyEventType switch
    {
        null => null,
        CurrencyEventType.SHUFFLE => shuffleEvent.GetDailyExclusiveReward(),
        _ => currencyEvent.GetDailyExclusiveReward(),
    };
}
