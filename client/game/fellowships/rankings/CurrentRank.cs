namespace Tessary.Client.Game.Fellowships.Rankings;

public sealed record CurrentRank(int Rank, int Points) : IRanking;
