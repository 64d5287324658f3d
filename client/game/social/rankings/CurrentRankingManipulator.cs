/*
 * Translates ranking records from the API into model state and then tells listeners by signal.
 * SetRanking handles the player's own rank and SetSearchResult the entries found by a search; both
 * derive the RankingType from the record. The model is written before the signal fires, so a
 * listener that reads it in response gets the new values.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

public sealed record CurrentRank(int Rank, int Points) : IRanking;

public interface ICurrentRankingManipulator
{
    void SetRanking(CurrentRankVO? record);

    void SetSearchResult(RankingListVO record);
}

public sealed class CurrentRankingManipulator(
    ICurrentRankModelSetter model, CurrentRankingUpdatedSignal.Trigger rankUpdated,
    SearchResultUpdatedSignal.Trigger resultUpdated)
    : ICurrentRankingManipulator
{
    public void SetRanking(CurrentRankVO? record)
    {
        // Without a record the type is unknown too, so the stored ranks stay and no signal fires.
        if (record is null)
        {
            ErrorTracking.RecordException("NoCurrentRanking", "No current ranking provided");
            return;
        }

        var type = RankingTypeNames.GetRankingType(record.rankingType);
        // A missing rank or one below 1 counts as unranked: rank 0 with 50 points is stored as
        // null, rank 3 with 50 points as CurrentRank(3, 50).
        model.SetRanking(type, record.currentRank is { rank: >= 1 } own ? new CurrentRank(own.rank, own.points) : null);
        rankUpdated.Fire(type);
    }

    public void SetSearchResult(RankingListVO record)
    {
        var type = RankingTypeNames.GetRankingType(record.category);
        // A missing list becomes an empty one, which clears the result of the search before.
        var entries = record.rankings ?? [];
        // OfType skips entries of another record type instead of throwing.
        if (type == RankingType.Player)
            model.SetPlayerSearchResult([.. entries.OfType<PlayerRankingVO>().Select(entry => new PlayerRanking(entry))]);
        else if (type == RankingType.Fellowship)
            model.SetGuildSearchResult([.. entries.OfType<GuildRankingVO>().Select(entry => new GuildRanking(entry))]);
        else
            ErrorTracking.RecordException("SearchResultNotSupported", $"'{record.category}' is not supported");
        // Also fires for an unsupported category, in which case both stored results are unchanged.
        resultUpdated.Fire(type);
    }
}
