using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>The current episode of an event. An episode often lasts a day.</summary>
public sealed class EpisodeBasedProperty(EpisodeBasedEventPropertyVO vo) : ISeasonalEventProperty
{
    private readonly int nextIn = GameClock.TimeSinceStart + vo.nextIn;

    public int EpisodeNumber => vo.episodeNumber;

    public int ReRollPremiumCosts => vo.reRollPremiumCosts;

    /// <summary>The number of seconds until the episode ends. Negative after the end.</summary>
    public int RemainingTime => nextIn - GameClock.TimeSinceStart;

    public override string ToString() => $"EpisodeNumber: {EpisodeNumber}, NextIn: {nextIn}";
}
