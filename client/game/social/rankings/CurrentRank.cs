/*
 * Holds a rank and its points as an IRanking with value equality.
 */
namespace Tessary.Client.Game.Social.Rankings;

public sealed record CurrentRank(int Rank, int Points) : IRanking;
