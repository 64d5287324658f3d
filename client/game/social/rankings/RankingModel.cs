namespace Tessary.Client.Game.Social.Rankings;

public interface IRankingDataProvider<TRank> where TRank : IRanking
{
    /// <summary>
    /// The entries sorted by rank, best first. Ranks may be missing between the top and the entries around the player's own rank.
    /// </summary>
    SortedList<int, TRank> GetRanking();
}

public interface IRankingModelSetter<TRank> where TRank : IRanking
{
    /// <summary>Adds entries to the ranking. A new entry replaces an older one with the same rank.</summary>
    void SetRanking(IEnumerable<TRank> rankings);

    void ClearRankings();
}

/// <summary>The top of one ranking, and the entries around the player's own rank.</summary>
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

/// <summary>The ranking of fellowships in the current or the previous adventure, whichever was requested last.</summary>
public sealed class FellowshipAdventureRankingModel(FellowshipRankingUpdatedSignal.Trigger updated)
    : RankingModel<FellowshipAdventureRanking>(updated.Fire);

/// <summary>The ranking of fellowships in the current or the previous spire, whichever was requested last.</summary>
public sealed class SpireRankingListModel(SpireRankingListUpdatedSignal.Trigger updated)
    : RankingModel<SpireRankingList>(updated.Fire);
