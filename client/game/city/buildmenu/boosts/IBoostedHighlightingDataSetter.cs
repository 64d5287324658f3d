/*
 * Lets a caller store whether the player has turned off the popup.
 */
namespace Tessary.Client.Game.City.BuildMenu.Boosts;

public interface IBoostedHighlightingDataSetter
{
    void SetDisabledPopupByPlayer(bool isDisabled);
}
