/*
 * Takes the API records for the overview of ranking points.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

public interface IRankingOverviewManipulator
{
    void SetRankingOverview(IEnumerable<RankingOverviewVO> records);
}
