using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Rewards.Gifts;

public interface IGiftNotificationDataManipulator
{
    void PopupWasShownToPlayer();
}

public interface IGiftNotificationDataProvider
{
    /// <summary>Whether the player has seen the introduction to the gift on this device.</summary>
    bool HasAlreadyDisplayedPopupDialog();

    bool CanShowNotification();

    bool CanShowPopup();
}

/// <summary>
/// Decides when to announce the daily gift. Remembers on the device which players have seen the window that introduces the gift.
/// </summary>
public sealed class GiftNotificationModel(
    IOwnPlayerModelDataProvider ownPlayer, IMarketModelDataProvider markets, ITutorialModelDataProvider tutorial,
    IGiftModelDataProvider gift, IGameStateModelDataProvider gameStates)
    : IGiftNotificationDataProvider, IGiftNotificationDataManipulator
{
    private const string GIFTNOTIFICATION_PLAYERPREFS_KEY = "GiftNotification_";

    private string Key => $"{GIFTNOTIFICATION_PLAYERPREFS_KEY}{markets.GetSelectedMarket()}_{ownPlayer.Id}";

    public bool HasAlreadyDisplayedPopupDialog() => PlayerPrefsHelper.GetBool(Key);

    public void PopupWasShownToPlayer() => PlayerPrefsHelper.SetBool(Key, true);

    public bool CanShowNotification() => tutorial is { ShouldStartTutorial: false, IsTutorialCurrentlyActive: false }
        && gift.HasGiftBeenSet() && gameStates.CurrentGameStateId == GameStateId.City;

    public bool CanShowPopup() => CanShowNotification() && !gift.IsGiftCollected();
}
