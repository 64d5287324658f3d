namespace Tessary.Client.Game.Social.Rankings;

public interface IRankingDataProvider<TRank> where TRank : IRanking
{
    /// <summary>By rank, the best first. There may be a gap before the player's own surroundings.</summary>
    SortedList<int, TRank> GetRanking();
}

public interface IRankingModelSetter<TRank> where TRank : IRanking
{
    /// <summary>Adds to what is there; of one rank the newer counts.</summary>
    void SetRanking(IEnumerable<TRank> rankings);

    void ClearRankings();
}

/// <summary>One ranking: its top, and what lies around the player's own rank.</summary>
public abstract class RankingModel<TRank>(Action updated)
    : InvalidatableModel, IRankingModelSetter<TRank>, IRankingDataProvider<TRank>
    where TRank : IRanking
{
    private readonly SortedList<int, TRank> allRankings = [];

    public SortedList<int, TRank> GetRanking() => allRankings;

    public void SetRanking(IEnumerable<TRank> rankings)
    {
        foreach (var ranking in rankings)
            allRankings[ranking.Rank] = ranking;
        updated();
    }

    public void ClearRankings() => allRankings.Clear();

    public override void Invalidate() => ClearRankings();
}

public sealed class PlayerRankingModel(PlayerRankingsUpdatedSignal.Trigger updated) : RankingModel<PlayerRanking>(updated.Fire);

public sealed class GuildRankingModel(GuildRankingUpdatedSignal.Trigger updated) : RankingModel<GuildRanking>(updated.Fire);

/// <summary>The running adventure's or the last one's.</summary>
public sealed class FellowshipAdventureRankingModel(FellowshipRankingUpdatedSignal.Trigger updated)
    : RankingModel<FellowshipAdventureRanking>(updated.Fire);

/// <summary>The present spire's or the last one's.</summary>
public sealed class SpireRankingListModel(SpireRankingListUpdatedSignal.Trigger updated)
    : RankingModel<SpireRankingList>(updated.Fire);
