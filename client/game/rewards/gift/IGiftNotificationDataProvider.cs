namespace Tessary.Client.Game.Rewards.Gift;

public interface IGiftNotificationDataProvider
{
    /// <summary>This player has been introduced to the gift on this device.</summary>
    bool HasAlreadyDisplayedPopupDialog();

    bool CanShowNotification();

    bool CanShowPopup();
}
