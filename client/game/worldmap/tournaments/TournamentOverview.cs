using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentOverview(IReadOnlyList<ITournamentContributor> contributors, IReadOnlyList<IReward> rewards)
    : ITournamentOverview
{
    public IReadOnlyList<IReward> Rewards => rewards;

    public IReadOnlyList<ITournamentContributor> TournamentContributors => contributors;
}
