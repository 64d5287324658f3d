using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Episodes;

/// <summary>The event that is played in days, each with a reward of its own.</summary>
public interface IEpisodicEventDataProvider
{
    ISeasonalEvent? GetActiveEpisodicEvent();

    EpisodeBasedProperty? GetActiveEventEpisode();

    IReward? GetDailyExclusiveReward();
}
