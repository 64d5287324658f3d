namespace Tessary.Client.Game.Rewards.Gifts;

public interface IGiftNotificationDataProvider
{
    /// <summary>This player has been introduced to the gift on this device.</summary>
    bool HasAlreadyDisplayedPopupDialog();

    bool CanShowNotification();

    bool CanShowPopup();
}
