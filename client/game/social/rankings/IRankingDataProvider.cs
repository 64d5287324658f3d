namespace Tessary.Client.Game.Social.Rankings;

public interface IRankingDataProvider<TRank> where TRank : IRanking
{
    /// <summary>By rank, the best first. There may be a gap before the player's own surroundings.</summary>
    SortedList<int, TRank> GetRanking();
}
