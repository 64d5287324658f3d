namespace Tessary.Client.Game.Social.Rankings;

public interface IRankingModelSetter<TRank> where TRank : IRanking
{
    /// <summary>Adds to what is there; of one rank the newer counts.</summary>
    void SetRanking(IEnumerable<TRank> rankings);

    void ClearRankings();
}
