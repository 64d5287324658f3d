using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronManipulator
{
    void SetCauldronData(CauldronVO? cauldron);

    /// <summary>A record without a result says that no goblet is left to confirm.</summary>
    void SetTrophyGobletUsageResult(LastUsedGobletResultVO? result);

    void SetReopenMagicAcademyAfterBrewing(bool shouldReopen);
}
