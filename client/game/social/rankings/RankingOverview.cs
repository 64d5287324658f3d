/*
 * Holds the points from one ranking category as an immutable pair that compares by value.
 */
namespace Tessary.Client.Game.Social.Rankings;

public sealed record RankingOverview(RankingOverviewCategory Category, int Score) : IRankingOverview;
