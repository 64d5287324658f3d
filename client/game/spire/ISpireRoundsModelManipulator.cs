using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire;

public interface ISpireRoundsModelManipulator
{
    /// <summary>In place of all rounds that were known. One of an unknown kind is reported and left out.</summary>
    void SetSpireRounds(List<SpireRoundVO> rounds);
}
