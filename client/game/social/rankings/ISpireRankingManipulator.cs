using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

public interface ISpireRankingManipulator
{
    /// <summary>In place of what was known.</summary>
    void SetRanking(SpireRankingVO vo);
}
