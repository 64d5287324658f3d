/*
 * Write side of the cauldron's state; a null goblet result clears the stored one.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronModelSetter
{
    void SetCauldronData(ICauldronData data);

    void SetCurrentTrophyGobletUsageResult(ITrophyGobletUsageResult? result);

    void SetReopenMagicAcademyAfterBrewing(bool shouldReopen);
}
