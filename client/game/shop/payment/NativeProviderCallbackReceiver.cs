/*
 * Turns the answers of a store's plug-in into calls of the ProviderCallbackHandler. Answers with
 * content arrive as JSON text and are parsed into records first. Answers about the store itself,
 * such as its connection or its product list, are passed on with the subclass's tag as an
 * argument, while answers about a single purchase hand over the purchase without a separate tag.
 * The method names are part of the contract with the plug-ins and must not change on one side
 * alone.
 */
using static Tessary.Client.Game.Shop.Payment.PaymentJson;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Receives the callbacks of a store's plug-in, which calls these methods by their names.</summary>
public abstract class NativeProviderCallbackReceiver : Component
{
    /// <summary>
    /// Null until SetProviderCallbackHandler is called, so that call must come before the plug-in
    /// is asked for anything.
    /// </summary>
    private ProviderCallbackHandler handler = null!;

    protected abstract PaymentProviderTag ProviderTag { get; }

    public void SetProviderCallbackHandler(ProviderCallbackHandler callbackHandler) => handler = callbackHandler;

    [Callable]
    public void Payment_Engine_OnInitializationSuccess() => handler.OnInitializationSuccess(ProviderTag);

    [Callable]
    public void Payment_Engine_OnInitializationFailed(string error) =>
        handler.OnInitializationFailed(ProviderTag, Read<PaymentError>(error));

    [Callable]
    public void Payment_Engine_OnConnectSuccess() => handler.OnConnectSuccess(ProviderTag);

    [Callable]
    public void Payment_Engine_OnConnectFailed(string error) => handler.OnConnectFailed(ProviderTag, Read<PaymentError>(error));

    [Callable]
    public void Payment_Engine_OnProductRequestSuccess(string products)
    {
        // Invalid text throws a JsonException here, and then the handler gets no answer. An empty
        // list is valid and is passed on.
        var sold = Read<List<PaymentProduct>>(products);
        // Changes the products in place and overwrites a tag that came with the text. Comparisons
        // of products ignore the tag, so equality and hash codes stay the same.
        sold.ForEach(Mark);
        handler.OnProductRequestSuccess(ProviderTag, sold);
    }

    [Callable]
    public void Payment_Engine_OnProductRequestFailed(string error) =>
        handler.OnProductRequestFailed(ProviderTag, Read<PaymentError>(error));

    [Callable]
    public void Payment_Engine_OnPurchaseSubmittedToWallet(string purchase) =>
        handler.OnPurchaseSubmittedToWallet(ReadPurchase(purchase));

    [Callable]
    public void Payment_Engine_OnPurchaseCancelled(string purchase) => handler.OnPurchaseCancelled(ReadPurchase(purchase));

    [Callable]
    public void Payment_Engine_OnPurchaseFailed(string purchaseError)
    {
        // The plug-in sends a single text that holds both the purchase and the reason, which
        // become two arguments here.
        var failed = Read<PaymentPurchaseError>(purchaseError);
        handler.OnPurchaseFailed(failed.Purchase, failed.Error);
    }

    [Callable]
    public void Payment_Engine_OnPurchasePending(string purchase) => handler.OnPurchasePending(ReadPurchase(purchase));

    [Callable]
    public void Payment_Engine_OnConsumeSuccess(string purchase) => handler.OnConsumeSuccess(ReadPurchase(purchase));

    [Callable]
    public void Payment_Engine_OnConsumeFailed(string purchaseError)
    {
        var failed = Read<PaymentPurchaseError>(purchaseError);
        handler.OnConsumeFailed(failed.Purchase, failed.Error);
    }

    [Callable]
    public void Payment_Engine_OnRequestPendingPurchaseSuccess(string purchases)
    {
        var pending = Read<List<PaymentPurchase>>(purchases);
        // A pending purchase may come without a product; Mark skips it, and it stays in the list.
        pending.ForEach(purchase => Mark(purchase.Product));
        handler.OnPendingPurchaseRequestSuccess(ProviderTag, pending);
    }

    [Callable]
    public void Payment_Engine_OnRequestPendingPurchaseFailed(string error) =>
        handler.OnPendingPurchaseRequestFailed(ProviderTag, Read<PaymentError>(error));

    /// <summary>Does nothing, because the game does not need this message from the store.</summary>
    [Callable]
    public void Payment_Engine_OnContinuePendingPurchaseFinished()
    {
    }

    /// <summary>
    /// Shared by the callbacks whose text is a bare purchase. It throws a JsonException on invalid
    /// text, so the handler never sees a half-read purchase.
    /// </summary>
    private PaymentPurchase ReadPurchase(string text)
    {
        var purchase = Read<PaymentPurchase>(text);
        Mark(purchase.Product);
        return purchase;
    }

    // Adds the provider's tag to the product, because the store's plug-in does not know the tag.
    private void Mark(PaymentProduct? product) => product?.ProviderTag = ProviderTag;
}
