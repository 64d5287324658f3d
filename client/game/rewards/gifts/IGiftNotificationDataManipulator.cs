/*
 * Lets the introduction window record that the player has seen it.
 */
namespace Tessary.Client.Game.Rewards.Gifts;

public interface IGiftNotificationDataManipulator
{
    void PopupWasShownToPlayer();
}
