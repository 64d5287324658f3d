/*
 * Shows the banner in one of two states: a gift to collect, or a countdown to the next one. A gift
 * update redraws it directly, while dialogs that open or close and changes of game state go
 * through UpdateVisibility, which hides it as long as a dialog is open. The state is read anew
 * from the models at each redraw.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>A banner that takes the player to the shop, where the gift is, or shows the time until the next one.</summary>
public sealed class GiftNotificationHudBannerView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node activeGift = null!, inactiveGift = null!, content = null!;
    [Wired] private readonly Text timerText = null!;

    [Inject] private readonly IGiftModelDataProvider gift = null!;
    [Inject] private readonly OpenPremiumShopCommand openShop = null!;
    [Inject] private readonly IGiftNotificationDataProvider notifications = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;

    private readonly CountDownTimer countdown = new();

    [Callable]
    public void OnGoToShop() => openShop.Execute();

    protected override void OnStart() => OnUpdateGift();

    protected override void OnDestroy()
    {
        // Otherwise the countdown could go on writing to the text of a destroyed banner.
        countdown.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(
        GiftDataUpdatedSignal giftUpdated, DialogOpenedSignal opened, DialogClosedSignal closed,
        GameStateChangedSignal stateChanged)
    {
        Subscribe(giftUpdated, OnUpdateGift);
        Subscribe(opened, _ => UpdateVisibility());
        Subscribe(closed, _ => UpdateVisibility());
        Subscribe(stateChanged, _ => UpdateVisibility());
    }

    private void UpdateVisibility()
    {
        // Asks for the open dialogs instead of relying on the signal, because closing one dialog
        // can leave another open.
        if (dialogs.HasOpenDialogs)
            Hide();
        else
            OnUpdateGift();
    }

    private void OnUpdateGift()
    {
        // This is the case before a gift has arrived, during the tutorial and outside the city.
        if (!notifications.CanShowNotification())
        {
            Hide();
            return;
        }

        var isCollected = gift.IsGiftCollected();
        content.SetActive(true);
        activeGift.SetActive(!isCollected);
        inactiveGift.SetActive(isCollected);
        // Ends the countdown of an earlier redraw, so that two never write to the text and none
        // runs on once a gift can be collected.
        countdown.Stop();
        if (isCollected)
        {
            // The check above has made sure that there is a gift, so asking for the time reports
            // no error.
            countdown.Start(
                gift.GetRemainingTime(), seconds => timerText.Text = TimeFormatting.GetRunningTimeDisplay((int)seconds));
        }
    }

    private void Hide()
    {
        countdown.Stop();
        content.SetActive(false);
    }
}
