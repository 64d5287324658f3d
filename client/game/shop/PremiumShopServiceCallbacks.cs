/*
 * Turns the payment store's reports into model changes, signals, popups and tracking.
 * PremiumShopServiceController hands this object to the shop service at initialization, and
 * listens to StateChanged to take its next step towards an open store. A purchase started there
 * ends here in success, cancellation or failure, each of which hides the loading blocker. Errors
 * open a dialog that receives CloseShop as its callback.
 */
using System.Runtime.CompilerServices;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

/// <summary>Handles the store's events, such as a finished purchase or an error.</summary>
public sealed class PremiumShopServiceCallbacks(
    IPremiumShopModelSetters setters, IPremiumShopModelDataProvider model, IDialogModelDataProvider dialogs,
    IPaymentPopupController popups, CloseDialogTypeCommand closeDialog, OpenDialogCommand openDialog, IShopService shop,
    ILoadingBlocker loadingBlocker, PremiumShopPurchaseFinishedSuccessfullySignal.Trigger purchased,
    PaymentShowWaitingScreenCallbackTriggeredSignal.Trigger showWaitingScreen,
    PaymentHideWaitingScreenCallbackTriggeredSignal.Trigger hideWaitingScreen, UpdateCashShopPricesCommand updatePrices,
    TrackOpenShopCommand trackOpening, TrackShopError trackError, TrackShopTransitionError trackTransition,
    TrackShopPurchaseCancelled trackCancelled, ISeasonPassDataProvider seasonPass,
    HasBoughtSeasonPassSignal.Trigger boughtSeasonPass)
    : IShopCallbacks
{
    /// <summary>
    /// Raised when the store has been initialized, connected, opened or disconnected, and when it has answered with products.
    /// </summary>
    public event Action? StateChanged;

    private bool IsWindowOpen => dialogs.HasOpenDialog(model.GetCashShopDialog());

    public void OnInitialized() => ReportState();

    public void OnConnected() => ReportState();

    public void OnDisconnected() => ReportState();

    public void OnProductsFetched(IReadOnlyList<PaymentProduct> products)
    {
        Note();
        // An empty answer isn't passed on, so the prices already in the model survive it.
        if (products.Count > 0)
        {
            updatePrices.Execute(products);
        }
        else
        {
            ErrorTracking.RecordException(
                "PremiumShopControllerOnProductsFetched", "Received list of products from the store is null or empty");
            ShowShopError(null);
        }

        StateChanged?.Invoke();
    }

    public void OnPendingPurchasesResolved(int amountPendingPurchasesProcessed)
    {
        // Purchases completed while the shop window is closed bring up no popup.
        if (amountPendingPurchasesProcessed > 0 && IsWindowOpen)
            popups.OpenSuccessPopup();
    }

    public void OnShopOpened()
    {
        Note();
        hideWaitingScreen.Fire();
        StateChanged?.Invoke();
        // The player may have closed the window while the store was still opening.
        // PremiumShopServiceController closes only a store that is open or buying, so a store that
        // opens too late is closed here.
        if (IsWindowOpen)
            return;
        ErrorTracking.Log("CloseShop ShopService");
        shop.CloseShop();
    }

    public void OnShopOpenSessionTrackingIdCreated(string sessionTrackingId)
    {
        // An empty id is reported, but the opening is tracked all the same.
        if (sessionTrackingId == "")
            ErrorTracking.RecordException("ShopSessionTrackingIdIsEmpty", "The Premium shop session tracking Id is empty!");
        trackOpening.Execute(sessionTrackingId);
    }

    public void OnBuySuccess(PaymentPurchase purchase)
    {
        loadingBlocker.Hide();
        popups.OpenSuccessPopup();
        // A purchase made just now and one recovered later share the tracking and signals; only
        // the former has a blocker to hide and a popup to show.
        OnPendingPurchaseConsumeSuccess(purchase);
    }

    public void OnPendingPurchaseConsumeSuccess(PaymentPurchase purchase)
    {
        ErrorTracking.Log($"OnPurchaseSuccessfullyCompleted IShopCallbacks {purchase.ProductIdentifier}");
        EventTracking.LogCustomEvent(new ShopEventTracking(
            ShopEventTracking.ShopEventTrackingType.Success, purchase.ProductIdentifier));
        purchased.Fire(purchase.Product!);
        // The offer counts as bought if its id occurs in the purchase's payload. The length check
        // matters, because Contains is true for an empty string and any payload would then match.
        if (seasonPass.GetSeasonPassEventProperty()?.SeasonPassOfferId is { Length: > 0 } pass
            && purchase.DeveloperPayload?.Contains(pass) == true)
            boughtSeasonPass.Fire();
    }

    public void OnBuyCancelled(PaymentPurchase purchase)
    {
        loadingBlocker.Hide();
        trackCancelled.Execute();
        ErrorTracking.Log($"OnBuyCancelled IShopCallbacks {purchase.ProductIdentifier}");
    }

    /// <summary>
    /// Handles failed and pending purchases. The error is tracked first, and two cases leave early,
    /// before a dialog opens or the shop closes.
    /// </summary>
    public void OnBuyFailed(PaymentError error, PaymentPurchase purchase)
    {
        loadingBlocker.Hide();
        trackError.Execute(error);
        // Amazon has one error code for both failure and cancellation, so it's treated as a
        // cancellation and the player sees no error.
        if (BuildDefines.IsAmazonBuild && error.ErrorCode == PaymentErrorCode.PaymentAmazonPurchaseFailedOrUserCancelledError)
        {
            OnBuyCancelled(purchase);
            return;
        }

        ErrorTracking.Log($"OnBuyFailed IShopCallbacks {error.ErrorCode} {error.Message}");
        // An item that is already owned is only logged and tracked, and the shop stays open.
        if (error.ErrorCode == PaymentErrorCode.PaymentProviderItemAlreadyOwnedError)
            return;
        OnPaymentLibraryError("OnBuyFailed", error);
        // Closing the window also closes the store, because PremiumShopServiceController reacts to
        // the closed dialog.
        closeDialog.Execute(model.GetCashShopDialog());
        popups.OpenErrorPopup(error);
        EventTracking.LogCustomEvent(new ShopEventTracking(
            ShopEventTracking.ShopEventTrackingType.Error, purchase.ProductIdentifier));
    }

    /// <summary>
    /// Takes the path of a failure, so the blocker disappears and the player reads that the
    /// purchase is still pending.
    /// </summary>
    public void OnPurchasePending(PaymentPurchase purchase) => OnBuyFailed(
        new(PaymentErrorCode.PaymentProviderPendingPurchaseError, this._("SHOP|Purchase is still pending.")), purchase);

    public void ShowPaymentWaitingScreen()
    {
        Note();
        // The signal reaches only current listeners; the flag lets code that looks later see that
        // the store is busy.
        setters.SetShouldShowLoadingBlocker(true);
        showWaitingScreen.Fire();
    }

    public void HidePaymentWaitingScreen()
    {
        Note();
        setters.SetShouldShowLoadingBlocker(false);
        hideWaitingScreen.Fire();
    }

    public void OnPaymentLibraryError(string step, PaymentError error)
    {
        // The step and the code form the exception's name, so that reports are grouped by both.
        ErrorTracking.RecordException($"{step}_{error.ErrorCode}", error.Message);
        trackError.Execute(error);
        ShowShopError(error);
    }

    public void OnInvalidStateTransitionRequested(ShopTriggers trigger, ShopStates currentState)
    {
        var message = $"Triggered {trigger} in {currentState}";
        ErrorTracking.Log($"ShopStateTransitionError: {message}");
        trackTransition.Execute(message);
        // Only a rejected purchase needs more than a log entry: BuyProduct has already shown the
        // loading blocker, which has to go if the purchase never starts.
        if (trigger is not (ShopTriggers.Buy or ShopTriggers.InstantBuy))
            return;
        loadingBlocker.Hide();
        hideWaitingScreen.Fire();
        ShowShopError(new(PaymentErrorCode.PaymentStoreNotConnectedError, "The store is not ready."));
    }

    /// <summary>
    /// The compiler fills in the caller's name, so a call from OnShopOpened logs "OnShopOpened
    /// IShopCallbacks".
    /// </summary>
    private static void Note([CallerMemberName] string method = "") => ErrorTracking.Log($"{method} IShopCallbacks");

    private void ReportState([CallerMemberName] string method = "")
    {
        // The name is passed on explicitly; otherwise Note would log "ReportState".
        Note(method);
        StateChanged?.Invoke();
    }

    /// <summary>
    /// The error is null when the store answered without products.
    /// </summary>
    private void ShowShopError(PaymentError? error) =>
        openDialog.Execute(DialogConstants.PaymentShopError, new PaymentShopErrorPopupConfiguration(CloseShop, error));

    private void CloseShop()
    {
        closeDialog.Execute(DialogConstants.RetryErrorPopup);
        closeDialog.Execute(model.GetCashShopDialog());
    }
}
