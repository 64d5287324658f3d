/*
 * Takes ranking records from the API; the own rank's record may be null.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

public interface ICurrentRankingManipulator
{
    void SetRanking(CurrentRankVO? record);

    void SetSearchResult(RankingListVO record);
}
