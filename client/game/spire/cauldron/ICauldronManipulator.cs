using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

[Unbuilt]
public interface ICauldronManipulator
{
    void SetCauldronData(CauldronVO? cauldron);

    void SetTrophyGobletUsageResult(LastUsedGobletResultVO? result);
}
