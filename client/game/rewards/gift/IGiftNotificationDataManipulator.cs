/*
 * Lets the introduction window record that the player has seen it.
 */
namespace Tessary.Client.Game.Rewards.Gift;

public interface IGiftNotificationDataManipulator
{
    void PopupWasShownToPlayer();
}
