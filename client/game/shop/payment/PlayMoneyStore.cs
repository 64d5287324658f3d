using System.Globalization;
using Tessary.Client.Core.Api;
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>
/// A store that takes play money: it asks for no payment details, charges nothing and tells no third party. The world keeps the
/// receipts, so that what is paid arrives once, whenever the program was stopped.
/// </summary>
public sealed class PlayMoneyStore(INetworkConnection network, ILoadingBlocker loadingBlocker, OpenDialogCommand openDialog)
    : QuorController, IPaymentService
{
    // An ISO code for testing, which no bank accepts.
    private const string Currency = "XTS";

    private static readonly BaseBackendRequestSettings Quietly =
        new(shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    private readonly Dictionary<string, PaymentProduct> products = [];
    private IPaymentGameCallbacks game = null!;
    private int connection;
    private Action? afterConsuming;

    public bool IsConnected() => network.HasNetworkConnection;

    public void Initialize(IPaymentGameCallbacks gameCallbacks)
    {
        game = gameCallbacks;
        Later(game.OnInitializationSuccess);
    }

    public void Connect() => Later(game.OnConnectSuccess);

    public void Disconnect() => (connection, afterConsuming) = (connection + 1, null);

    public void RequestProducts(IReadOnlyList<string> productIds) => LearnPrices(
        () => game.OnProductRequestSuccess([.. productIds.Distinct().Select(id => products.GetValueOrDefault(id)).OfType<PaymentProduct>()]),
        () => game.OnProductRequestFailed(Unreachable(PaymentErrorCode.PaymentProductRequestError)));

    public void Purchase(PaymentPurchase purchase)
    {
        if (!purchase.IsValid)
        {
            var error = new PaymentError(PaymentErrorCode.PaymentProductInvalidError, "The purchase has some invalid parameters.");
            Later(() => game.OnPurchaseFailed(purchase, error));
            return;
        }

        loadingBlocker.Hide();
        var current = connection;
        openDialog.Execute(DialogConstants.PaymentSimulation, new PaymentSimulation(purchase.Product, choice =>
        {
            if (current == connection)
                Settle(purchase, choice);
        }));
    }

    public void Consume(PaymentPurchase purchase) => Ask<ResponsePlayMoneyServiceConsume>(
        new RequestPlayMoneyServiceConsume(purchase.ReceiptId),
        _ => EndConsuming(() => game.OnConsumeSuccess(purchase)),
        () => EndConsuming(() => game.OnConsumeFailed(
            purchase, Unreachable(PaymentErrorCode.PaymentWalletReceiptValidationError))));

    public void RequestPendingPurchases() => Ask<ResponsePlayMoneyServiceGetReceipts>(
        new RequestPlayMoneyServiceGetReceipts(),
        reply => Resolve(reply.ResponseData, 0),
        () => game.OnPendingPurchaseRequestFailed(Unreachable(PaymentErrorCode.PaymentStoreNotReachableError)));

    public string CreateSessionTrackingId() => Guid.NewGuid().ToString();

    private static PaymentError Unreachable(PaymentErrorCode code) => new(code, Translation.Of("SHOP|The shop can't be reached."));

    private void Settle(PaymentPurchase purchase, PaymentChoice choice)
    {
        if (choice == PaymentChoice.Cancel)
        {
            game.OnPurchaseCancelled(purchase);
            return;
        }

        if (choice == PaymentChoice.Decline)
        {
            game.OnPurchaseFailed(
                purchase, new(PaymentErrorCode.PaymentProviderDeveloperError, this._("SHOP|The payment was declined.")));
            return;
        }

        loadingBlocker.ShowImmediate();
        Ask<ResponsePlayMoneyServicePay>(
            new RequestPlayMoneyServicePay(purchase.DeveloperPayload, purchase.Signature),
            reply =>
            {
                var paid = purchase with { ReceiptId = reply.ResponseData.id };
                if (choice == PaymentChoice.PayLater)
                    game.OnPurchasePending(paid);
                else
                    game.OnPurchaseSubmittedToWallet(paid);
            },
            () => game.OnPurchaseFailed(purchase, Unreachable(PaymentErrorCode.PaymentWalletReceiptValidationError)));
    }

    // One after the other, and the answer last: a delivery that came later would pass for that of a new purchase.
    private void Resolve(List<PlayMoneyReceiptVO> receipts, int index)
    {
        if (index == receipts.Count)
        {
            game.OnPendingPurchaseRequestSuccess(receipts.Count);
            return;
        }

        var product = products.GetValueOrDefault(receipts[index].productId) ?? new(receipts[index].productId, 0, "", Currency);
        afterConsuming = () => Resolve(receipts, index + 1);
        game.OnPurchaseSubmittedToWallet(new(product, "", "", "", 0, receipts[index].id));
    }

    private void EndConsuming(Action tell)
    {
        var next = afterConsuming;
        afterConsuming = null;
        tell();
        next?.Invoke();
    }

    private void LearnPrices(Action learned, Action failed) => Ask<ResponsePlayMoneyServiceGetPrices>(
        new RequestPlayMoneyServiceGetPrices(),
        reply =>
        {
            foreach (var price in reply.ResponseData)
                products[price.productId] = new(price.productId, price.cents, Format(price.cents), Currency);
            learned();
        },
        failed);

    private string Format(int cents) => this._("SHOP|%s play money", (cents / 100m).ToString("0.00", CultureInfo.CurrentCulture));

    private void Later(Action answer)
    {
        var current = connection;
        CoroutineService.StartCoroutine(Wait());

        IEnumerator Wait()
        {
            yield return null;
            if (current == connection)
                answer();
        }
    }

    private void Ask<TResponse>(ServerRequest<TResponse> request, Action<TResponse> answered, Action failed)
        where TResponse : ServerResponse
    {
        var current = connection;
        TResponse? answer = null;
        MessageBus.Subscribe<TResponse>(Hear);
        MessageBus.SendBackendMessage(new BaseRequestCallback(Finish, _ => Finish()), Quietly, request);

        void Hear(TResponse response) => answer = response;

        // A refusal counts as success too, but brings no answer.
        void Finish()
        {
            MessageBus.Unsubscribe<TResponse>(Hear);
            if (current != connection)
                return;
            if (answer is null)
                failed();
            else
                answered(answer);
        }
    }
}
