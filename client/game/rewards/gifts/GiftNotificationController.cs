/*
 * Queues the introduction to the daily gift when the gift data changes or the game enters the
 * city. Both paths ask the notification model first and end in ShowPopup, which lets one pop-up
 * through until Invalidate resets the flag.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>Introduces the player to the daily gift.</summary>
public sealed class GiftNotificationController(
    IGiftNotificationDataProvider notifications, OpenDialogAsQueuedCommand openDialogAsQueued, GiftDataUpdatedSignal giftUpdated,
    GameStateChangedSignal stateChanged) : QuorController
{
    private const float DelayInCity = 0.5f;

    private bool didTriggerPopup;

    private bool ShouldShowPopup => notifications.CanShowPopup() && !notifications.HasAlreadyDisplayedPopupDialog();

    protected override void SubscribeToBus()
    {
        Subscribe(giftUpdated, () =>
        {
            if (ShouldShowPopup)
                ShowPopup();
        });
        Subscribe(stateChanged, state =>
        {
            if (state == GameStateId.City && ShouldShowPopup)
                GameClock.DelayCall(ShowPopup, DelayInCity);
        });
    }

    protected override void Invalidate() => didTriggerPopup = false;

    private void ShowPopup()
    {
        // Both signals can get here before the window has started and been remembered on the
        // device, so this flag stops a second pop-up.
        if (didTriggerPopup)
            return;
        didTriggerPopup = true;
        openDialogAsQueued.Execute(DialogConstants.IntroductionPopupGift);
    }
}
