/*
 * Turns the answers of the payment service into triggers for the shop's state machine and messages
 * for the shop's callbacks. The machine moves first, so the callbacks already find the new state.
 * A paid purchase is sent on to be consumed, and only the answer to that ends it as a success.
 * Each end of a purchase runs in the same order: EndPurchase, the callback, then CloseIfAsked. The
 * same answer can mean different things, so several methods look at the current state first.
 */
namespace Tessary.Client.Game.Shop.Payment;

public sealed partial class ShopService : IPaymentGameCallbacks
{
    /// <summary>
    /// Implemented explicitly, like the methods below, so these answers can only be called through
    /// the interface and not on the shop service itself.
    /// </summary>
    void IPaymentGameCallbacks.OnInitializationSuccess() => machine.Execute(ShopTriggers.InitializationSuccess);

    void IPaymentGameCallbacks.OnInitializationFailed(PaymentError error)
    {
        machine.Execute(ShopTriggers.InitializationFailed);
        callbacks.OnPaymentLibraryError("ShopCallbacksOnInitializedFailed", error);
    }

    void IPaymentGameCallbacks.OnConnectSuccess() => machine.Execute(NextStep);

    void IPaymentGameCallbacks.OnConnectFailed(PaymentError error)
    {
        machine.Execute(ShopTriggers.ConnectionFailed);
        callbacks.OnPaymentLibraryError("OnConnectedFailed", error);
    }

    void IPaymentGameCallbacks.OnProductRequestSuccess(IReadOnlyList<PaymentProduct> products)
    {
        this.products = products;
        machine.Execute(ShopTriggers.ResolvePending);
    }

    void IPaymentGameCallbacks.OnProductRequestFailed(PaymentError error)
    {
        // While connecting, missing products are no obstacle: the flow goes on as connected, and
        // the error is not reported.
        if (machine.CurrentApiState == ShopStates.Connecting)
            machine.Execute(ShopTriggers.ConnectionSuccess);
        else
            FailOpening(error);
    }

    /// <summary>
    /// Only notes the number. The state moves on in OnContinuePendingPurchaseFinished, which
    /// follows if the purchases were to be delivered as well.
    /// </summary>
    void IPaymentGameCallbacks.OnPendingPurchaseRequestSuccess(IReadOnlyList<PaymentPurchase> purchases) =>
        pendingPurchases = purchases.Count;

    void IPaymentGameCallbacks.OnContinuePendingPurchaseFinished()
    {
        // If no flow was waiting for the pending purchases, the result is reported instead.
        if (!ContinueFlow(ShopTriggers.OpenSuccess))
            ReportPending();
    }

    // This error only stops the shop from opening. Everything else continues.
    void IPaymentGameCallbacks.OnPendingPurchaseRequestFailed(PaymentError error)
    {
        if (machine.CurrentApiState == ShopStates.Opening)
            FailOpening(error);
        else if (!ContinueFlow(ShopTriggers.OpenFailed))
            callbacks.OnPaymentLibraryError("OnPendingPurchasesResolvedFailed", error);
    }

    /// <summary>
    /// Payment alone does not end the buying; the state stays until the delivery has succeeded or
    /// failed.
    /// </summary>
    void IPaymentGameCallbacks.OnPurchaseSubmittedToWallet(PaymentPurchase purchase) => payment.Consume(purchase);

    void IPaymentGameCallbacks.OnPurchaseCancelled(PaymentPurchase purchase)
    {
        EndPurchase(isSuccess: false);
        callbacks.OnBuyCancelled(purchase);
        CloseIfAsked();
    }

    void IPaymentGameCallbacks.OnPurchaseFailed(PaymentPurchase purchase, PaymentError error) => FailPurchase(purchase, error);

    void IPaymentGameCallbacks.OnPurchasePending(PaymentPurchase purchase)
    {
        // For the state machine a pending payment ends like a failed one. Only the callback tells
        // the difference.
        EndPurchase(isSuccess: false);
        callbacks.OnPurchasePending(purchase);
        CloseIfAsked();
    }

    void IPaymentGameCallbacks.OnConsumeSuccess(PaymentPurchase purchase)
    {
        // Outside a purchase, the delivery belongs to an earlier pending purchase, so the state
        // machine is left alone.
        if (!IsBuying)
        {
            callbacks.OnPendingPurchaseConsumeSuccess(purchase);
            return;
        }

        EndPurchase(isSuccess: true);
        callbacks.OnBuySuccess(purchase);
        CloseIfAsked();
    }

    void IPaymentGameCallbacks.OnConsumeFailed(PaymentPurchase purchase, PaymentError error)
    {
        if (IsBuying)
            FailPurchase(purchase, error);
        else
            callbacks.OnPaymentLibraryError("OnPendingPurchaseConsumeFailed", error);
    }

    /// <summary>
    /// Moves on a flow that was waiting for the pending purchases. Only the trigger for Opening
    /// depends on the caller. Returns false in the other states, where nothing was executed and the
    /// caller has to report the result itself.
    /// </summary>
    private bool ContinueFlow(ShopTriggers whenOpening)
    {
        ShopTriggers? next = machine.CurrentApiState switch
        {
            ShopStates.StartInstantBuy => ShopTriggers.InstantBuy,
            ShopStates.Connecting => ShopTriggers.ConnectionSuccess,
            ShopStates.Opening => whenOpening,
            _ => null,
        };
        if (next is { } trigger)
            machine.Execute(trigger);
        return next is not null;
    }

    private void FailOpening(PaymentError error)
    {
        // Forgets the ids of the opening that failed, before the machine and the callbacks react
        // to it.
        requestedProductIds = Nothing;
        machine.Execute(ShopTriggers.OpenFailed);
        callbacks.OnPaymentLibraryError("OnShopOpenedFailed", error);
    }

    private void FailPurchase(PaymentPurchase purchase, PaymentError error)
    {
        EndPurchase(isSuccess: false);
        callbacks.OnBuyFailed(error, purchase);
        CloseIfAsked();
    }

    /// <summary>
    /// An instant purchase has triggers of its own: a failure in ContinueInstantBuy gives
    /// InstantBuyFailedOrCancelled, and in any other state BuyFailedOrCancelled.
    /// </summary>
    private void EndPurchase(bool isSuccess) => machine.Execute((CurrentState, isSuccess) switch
    {
        (ShopStates.ContinueInstantBuy, true) => ShopTriggers.InstantBuySuccess,
        (ShopStates.ContinueInstantBuy, false) => ShopTriggers.InstantBuyFailedOrCancelled,
        (_, true) => ShopTriggers.BuySuccess,
        (_, false) => ShopTriggers.BuyFailedOrCancelled,
    });

    private void CloseIfAsked()
    {
        // Looks at the state that EndPurchase and the callback have left. The wish to close is
        // dropped even if the shop is not open, so it can't close the shop after a later purchase.
        if (shouldClose && CurrentState == ShopStates.Opened)
            machine.Execute(ShopTriggers.Close);
        shouldClose = false;
    }
}
