using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>The part of an event, often a day, that runs now.</summary>
public sealed class EpisodeBasedProperty(EpisodeBasedEventPropertyVO vo) : ISeasonalEventProperty
{
    private readonly int nextIn = GameClock.TimeSinceStart + vo.nextIn;

    public int EpisodeNumber => vo.episodeNumber;

    public int ReRollPremiumCosts => vo.reRollPremiumCosts;

    /// <summary>In seconds; negative once the episode is over.</summary>
    public int RemainingTime => nextIn - GameClock.TimeSinceStart;

    public override string ToString() => $"EpisodeNumber: {EpisodeNumber}, NextIn: {nextIn}";
}
