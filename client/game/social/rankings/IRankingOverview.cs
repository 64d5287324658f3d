namespace Tessary.Client.Game.Social.Rankings;

/// <summary>What one category adds to the player's ranking points.</summary>
public interface IRankingOverview
{
    RankingOverviewCategory Category { get; }

    int Score { get; }
}
