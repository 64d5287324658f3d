/*
 * Tells whether the player has turned off the popup, without offering a way to change it.
 */
namespace Tessary.Client.Game.City.BuildMenu.Boosts;

public interface IBoostedHighlightingModelGetter
{
    bool DidPlayerDisablePopup();
}
