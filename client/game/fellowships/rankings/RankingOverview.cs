namespace Tessary.Client.Game.Fellowships.Rankings;

public sealed record RankingOverview(RankingOverviewCategory Category, int Score) : IRankingOverview;
