using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>The results of the player's fellowship in the tournament.</summary>
public interface ITournamentOverview
{
    /// <summary>What the fellowship has won so far.</summary>
    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>The members, and former members who have won points, with the best player first.</summary>
    IReadOnlyList<ITournamentContributor> TournamentContributors { get; }
}

public sealed class TournamentOverview(IReadOnlyList<ITournamentContributor> contributors, IReadOnlyList<IReward> rewards)
    : ITournamentOverview
{
    public IReadOnlyList<IReward> Rewards => rewards;

    public IReadOnlyList<ITournamentContributor> TournamentContributors => contributors;
}
