/*
 * Read side of the cauldron's state; cauldron and goblet result can be null.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronModelGetter
{
    ICauldronData? GetCauldron();

    ITrophyGobletUsageResult? GetCurrentTrophyGobletUsageResult();

    bool ShouldReopenMagicAcademyAfterBrewing();
}
