/*
 * Plays the part of a store plug-in inside the game, with prices and receipts from the server.
 * Requests come in through Call, go to the server through AskQuietly, and are answered through
 * Answer, which invokes a method on the listener node. A purchase opens the simulation window, and
 * Settle turns the player's choice into an answer. The store must be initialized first, because
 * that sets the listener's path. A disconnect raises the connection counter, by which waiting work
 * notices that its result is no longer wanted.
 */
using System.Globalization;
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>The plug-in of a store. It answers by calling methods of <see cref="NativeProviderCallbackReceiver"/>.</summary>
public interface INativeBridge
{
    /// <summary>
    /// Returns nothing, because the outcome arrives later as a callback.
    /// </summary>
    void Call(string method, params object[] arguments);

    /// <summary>
    /// For questions that are answered at once, without a callback.
    /// </summary>
    T Call<T>(string method);
}

/// <summary>A store that takes play money, so that no purchase costs real money.</summary>
public sealed class PlayMoneyStore(INetworkConnection network, OpenDialogCommand openDialog, ILoadingBlocker loadingBlocker)
    : QuorController, INativeBridge
{
    // The ISO currency code that is reserved for tests.
    private const string Currency = "XTS";
    private const int SecondsOfASlowPayment = 3;

    /// <summary>
    /// Keeps failed requests from opening the general error popups, because the store reports each
    /// failure with an answer of its own.
    /// </summary>
    private static readonly BaseBackendRequestSettings Quietly =
        new(shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    /// <summary>
    /// Products by id, filled by RequestProducts. Recall reads them too, and makes do with a bare
    /// product for an id that is missing here.
    /// </summary>
    private readonly Dictionary<string, PaymentProduct> products = [];
    private string listenerPath = "";
    /// <summary>
    /// Raised only by a disconnect. Waiting work remembers the value it started with and gives up
    /// if it has changed: an answer queued at 0 is dropped once a disconnect has made it 1.
    /// </summary>
    private int connection;
    /// <summary>
    /// The next step of Resolve while a pending purchase waits to be consumed, otherwise null.
    /// </summary>
    private Action? afterConsuming;

    public void Call(string method, params object[] arguments)
    {
        // Matches the name together with the number and types of the arguments, so a known method
        // with unexpected arguments also ends in the exception.
        switch (method, arguments)
        {
            case ("initialize", [string path]):
                listenerPath = path;
                Answer("OnInitializationSuccess");
                break;
            case ("connect", [string]):
                Answer("OnConnectSuccess");
                break;
            case ("disconnect", []):
                // Invalidates all that is still waiting: queued answers, server responses, slow
                // payments and the choice in an open payment window.
                connection++;
                afterConsuming = null;
                break;
            case ("requestProducts", [string productIds]):
                RequestProducts(PaymentJson.Read<List<string>>(productIds));
                break;
            // A second argument, the product to replace, is accepted but has no effect in this
            // store.
            case ("purchase", [string purchase, ..]):
                Purchase(PaymentJson.Read<PaymentPurchase>(purchase));
                break;
            case ("consume", [string purchase]):
                Consume(PaymentJson.Read<PaymentPurchase>(purchase));
                break;
            case ("requestPendingPurchases", [bool autoResolve]):
                RequestPendingPurchases(autoResolve);
                break;
            default:
                throw new ArgumentException($"The store has no method {method} with {arguments.Length} arguments.");
        }
    }

    /// <summary>
    /// The cast through object lets one switch return both a bool and a string. T must be the type
    /// of the answer, or the cast throws. The connection state follows the network alone, not the
    /// connect and disconnect calls.
    /// </summary>
    public T Call<T>(string method) => (T)(object)(method switch
    {
        "isConnected" => network.HasNetworkConnection,
        "createPaymentSessionTrackingId" => Guid.NewGuid().ToString(),
        _ => throw new ArgumentException($"The store has nothing to say to {method}."),
    });

    private void RequestProducts(List<string> productIds) => AskQuietly<ResponsePlayMoneyServiceGetPrices>(
        new RequestPlayMoneyServiceGetPrices(),
        reply =>
        {
            // The request names no ids, so each price in the reply is stored, and the requested
            // ones are picked out below.
            foreach (var price in reply.ResponseData)
            {
                products[price.productId] = new()
                {
                    ProductIdentifier = price.productId,
                    PriceInCents = price.cents,
                    LocalizedPrice = Format(price.cents),
                    CurrencyCode = Currency,
                };
            }

            // Keeps the order of the request and leaves out duplicates and unknown ids: for a, a,
            // x with only a on sale, the answer holds a alone.
            Answer(
                "OnProductRequestSuccess",
                productIds.Distinct().Select(id => products.GetValueOrDefault(id)).OfType<PaymentProduct>().ToJson());
        },
        () => Answer("OnProductRequestFailed", Unreachable(PaymentErrorCode.PaymentProductRequestError).ToJson()));

    // Hides the loading blocker, so that the player can use the payment window and close any error message that appears
    // meanwhile.
    private void Purchase(PaymentPurchase purchase)
    {
        // The window can stay open for a long time, so the connection is compared again when the
        // choice arrives.
        var current = connection;
        loadingBlocker.Hide();
        openDialog.Execute(DialogConstants.PaymentSimulation, new PaymentSimulation(purchase.Product!, outcome =>
        {
            if (current != connection)
                return;
            // Brings back the blocker that was hidden for the window, before the outcome is worked
            // out.
            loadingBlocker.ShowImmediate();
            Settle(purchase, outcome);
        }));
    }

    /// <summary>
    /// Only the outcomes that go through Pay reach the server. A cancelled or declined payment is
    /// answered with the purchase unchanged.
    /// </summary>
    private void Settle(PaymentPurchase purchase, MockSimulations outcome)
    {
        switch (outcome)
        {
            case MockSimulations.CancelPurchase:
                Answer("OnPurchaseCancelled", purchase.ToJson());
                break;
            case MockSimulations.FailPurchase:
                var declined = new PaymentError(
                    PaymentErrorCode.PaymentProviderDeveloperError, this._("SHOP|The payment was declined."));
                Answer("OnPurchaseFailed", new PaymentPurchaseError(purchase, declined).ToJson());
                break;
            case MockSimulations.FailRequestPending:
                // The server hears nothing during the wait, so a disconnect within these three
                // seconds means that no payment is made.
                Later(new WaitForSeconds(SecondsOfASlowPayment), () => Pay(purchase, "OnPurchaseSubmittedToWallet"));
                break;
            case MockSimulations.FailPurchaseAsPending:
                // The server takes this payment too, but the pending answer makes the game end the
                // purchase without consuming it.
                Pay(purchase, "OnPurchasePending");
                break;
            default:
                Pay(purchase, "OnPurchaseSubmittedToWallet");
                break;
        }
    }

    /// <summary>
    /// Puts the receipt into a copy of the purchase, because Consume later needs the receipt's id.
    /// </summary>
    private void Pay(PaymentPurchase purchase, string answer) => AskQuietly<ResponsePlayMoneyServicePay>(
        new RequestPlayMoneyServicePay(purchase.DeveloperPayload, purchase.Signature),
        reply => Answer(answer, (purchase with { ProviderReceipt = ReceiptOf(reply.ResponseData) }).ToJson()),
        () => Fail("OnPurchaseFailed", purchase));

    /// <summary>
    /// A missing receipt id is sent as 0, and text that is not a whole number throws. Success and
    /// failure both go through EndConsuming, so a failed delivery does not hold up the pending
    /// purchases behind it.
    /// </summary>
    private void Consume(PaymentPurchase purchase) => AskQuietly<ResponsePlayMoneyServiceConsume>(
        new RequestPlayMoneyServiceConsume(int.Parse(purchase.ProviderReceipt.Id ?? "0", CultureInfo.InvariantCulture)),
        _ => EndConsuming(() => Answer("OnConsumeSuccess", purchase.ToJson())),
        () => EndConsuming(() => Fail("OnConsumeFailed", purchase)));

    private void RequestPendingPurchases(bool autoResolve) => AskQuietly<ResponsePlayMoneyServiceGetReceipts>(
        new RequestPlayMoneyServiceGetReceipts(),
        reply =>
        {
            List<PaymentPurchase> pending = reply.ResponseData.ConvertAll(Recall);
            // Starting at the end skips the deliveries: with three purchases, index 3 equals the
            // count, and Resolve only reports the list.
            Resolve(pending, autoResolve ? 0 : pending.Count);
        },
        () => Answer("OnRequestPendingPurchaseFailed", Unreachable(PaymentErrorCode.PaymentStoreNotReachableError).ToJson()));

    // Delivers the pending purchases one by one, then reports success.
    private void Resolve(List<PaymentPurchase> pending, int index)
    {
        if (index == pending.Count)
        {
            Answer("OnRequestPendingPurchaseSuccess", pending.ToJson());
            return;
        }

        // Set before the answer, because the game reacts to it by consuming the purchase, and
        // EndConsuming then moves on. With two purchases the index runs through 0 and 1, and 2
        // reports success.
        afterConsuming = () => Resolve(pending, index + 1);
        Answer("OnPurchaseSubmittedToWallet", pending[index].ToJson());
    }

    private void EndConsuming(Action tell)
    {
        // The step is taken out before it runs, because Resolve stores the following one in the
        // same field, and clearing it afterwards would end the chain. Telling first queues this
        // purchase's result ahead of the next purchase.
        var next = afterConsuming;
        afterConsuming = null;
        tell();
        next?.Invoke();
    }

    // Restores a purchase from its receipt. The original signature is not needed, because the server checked it at the payment.
    private PaymentPurchase Recall(PlayMoneyReceiptVO receipt) => new()
    {
        Product = products.GetValueOrDefault(receipt.productId)
            ?? new() { ProductIdentifier = receipt.productId, CurrencyCode = Currency },
        ProviderReceipt = ReceiptOf(receipt),
        DeveloperPayload = receipt.productId,
        Signature = "paid",
        FeatureMainType = PaymentPurchase.FEATURE_MAIN_TYPE_PREMIUM,
    };

    /// <summary>
    /// The id is written in the invariant culture, the same one with which Consume parses it.
    /// </summary>
    private static PaymentProviderReceipt ReceiptOf(PlayMoneyReceiptVO receipt) =>
        new(receipt.id.ToString(CultureInfo.InvariantCulture), null, null);

    private static PaymentError Unreachable(PaymentErrorCode code) =>
        new(code, Translation.Of("SHOP|The shop can't be reached."));

    /// <summary>
    /// Serves payment and delivery alike. The error code is the same for both, so only the name of
    /// the answer tells them apart.
    /// </summary>
    private void Fail(string answer, PaymentPurchase purchase) => Answer(answer, new PaymentPurchaseError(
        purchase, Unreachable(PaymentErrorCode.PaymentWalletReceiptValidationError)).ToJson());

    /// <summary>
    /// Dividing by a decimal keeps the cents: 499 becomes 4.99, or 4,99 in a culture with a decimal
    /// comma.
    /// </summary>
    private string Format(int cents) => this._("SHOP|%s play money", (cents / 100m).ToString("0.00", CultureInfo.CurrentCulture));

    /// <summary>
    /// Answers after a yield, not within the call that asked. The prefix turns OnConnectSuccess
    /// into Payment_Engine_OnConnectSuccess, so the names must match the receiver's methods. The
    /// listener is looked up only when the answer is due, and if there is none, the answer is
    /// dropped.
    /// </summary>
    private void Answer(string message, params object[] text) => Later(null, () =>
    {
        if (Stage.Current.Scenes.FindByPath(listenerPath) is { } listener)
            Calls.Invoke(listener, $"Payment_Engine_{message}", text);
    });

    /// <summary>
    /// A null delay just yields once. The connection is read before the coroutine starts and
    /// compared after the wait.
    /// </summary>
    private void Later(object? delay, Action act)
    {
        var current = connection;
        CoroutineService.StartCoroutine(Wait());

        IEnumerator Wait()
        {
            yield return delay;
            if (current == connection)
                act();
        }
    }

    // Drops the response if the game has disconnected from the store meanwhile.
    private void AskQuietly<TResponse>(ServerRequest<TResponse> request, Action<TResponse> answered, Action failed)
        where TResponse : ServerResponse
    {
        // A disconnect does not call back a request that was already sent; only the handling of
        // its result is skipped.
        var current = connection;
        Ask(request, response => IfConnected(() => answered(response)), () => IfConnected(failed), Quietly);

        void IfConnected(Action act)
        {
            if (current == connection)
                act();
        }
    }
}
