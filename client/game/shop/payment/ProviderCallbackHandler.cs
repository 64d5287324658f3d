/*
 * Merges the answers of several stores into one answer for the game. For initializing, connecting,
 * products and pending purchases, PaymentService first calls the matching Start method, then each
 * store's answer is entered in a tally, and Gather reports once the tally is full. A single
 * failure makes the whole request fail. Answers about one purchase skip the tallies and go
 * straight to the game. The stores must be registered and the game's callbacks set before the
 * first answer arrives.
 */
namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Waits until all stores have answered a request, and then gives the game a single answer.</summary>
public sealed class ProviderCallbackHandler
{
    /// <summary>
    /// The number of entries is the number of answers that a round waits for.
    /// </summary>
    private readonly List<PaymentProviderTag> providers = [];
    /// <summary>
    /// One tally for each kind of request: true for a success, false for a failure, and no entry
    /// while the store has not answered.
    /// </summary>
    private readonly Dictionary<PaymentProviderTag, bool> initialized = [], connected = [], requested = [], resolved = [];
    private readonly Dictionary<PaymentProviderTag, IReadOnlyList<PaymentProduct>> products = [];
    private readonly List<PaymentPurchase> pendingPurchases = [];
    private IPaymentGameCallbacks game = null!;
    /// <summary>
    /// Read only after a failure, which Fail has recorded by then, so the initial value does not
    /// reach the game.
    /// </summary>
    private PaymentError latestError = new(PaymentErrorCode.PaymentUnknownError, "");
    private bool isResolving;

    public void RegisterProvider(PaymentProviderTag tag) => providers.Add(tag);

    public void SetGameCallbacksHandler(IPaymentGameCallbacks gameCallbacks) => game = gameCallbacks;

    /// <summary>Called before each initialization. Forgets the stores' earlier answers.</summary>
    public void StartInitialization() => initialized.Clear();

    public void StartConnect() => connected.Clear();

    /// <summary>
    /// The products are cleared here because a failed round leaves behind those of the stores that
    /// succeeded.
    /// </summary>
    public void StartRequestProducts()
    {
        requested.Clear();
        products.Clear();
    }

    /// <summary>
    /// Purchases can be left over from a failed round, since otherwise only TellPending clears
    /// them.
    /// </summary>
    public void StartRequestPendingPurchases(bool autoResolve)
    {
        resolved.Clear();
        pendingPurchases.Clear();
        isResolving = autoResolve;
    }

    public void OnInitializationSuccess(PaymentProviderTag tag)
    {
        // Only a store's first answer in a round counts, so a repeated one can neither fill the
        // tally early nor turn a failure into a success.
        initialized.TryAdd(tag, true);
        Gather(initialized, game.OnInitializationSuccess, game.OnInitializationFailed);
    }

    public void OnInitializationFailed(PaymentProviderTag tag, PaymentError error)
    {
        Fail(initialized, tag, error);
        Gather(initialized, game.OnInitializationSuccess, game.OnInitializationFailed);
    }

    public void OnConnectSuccess(PaymentProviderTag tag)
    {
        connected.TryAdd(tag, true);
        Gather(connected, game.OnConnectSuccess, game.OnConnectFailed);
    }

    public void OnConnectFailed(PaymentProviderTag tag, PaymentError error)
    {
        Fail(connected, tag, error);
        Gather(connected, game.OnConnectSuccess, game.OnConnectFailed);
    }

    public void OnProductRequestSuccess(PaymentProviderTag tag, IReadOnlyList<PaymentProduct> sold)
    {
        // The products are taken only with the answer that entered the tally, so a repeated answer
        // does not replace them.
        if (requested.TryAdd(tag, true))
            products[tag] = sold;
        Gather(requested, TellProducts, game.OnProductRequestFailed);
    }

    public void OnProductRequestFailed(PaymentProviderTag tag, PaymentError error)
    {
        Fail(requested, tag, error);
        Gather(requested, TellProducts, game.OnProductRequestFailed);
    }

    public void OnPendingPurchaseRequestSuccess(PaymentProviderTag tag, IReadOnlyList<PaymentPurchase> purchases)
    {
        // Without this check, a repeated answer would add the same purchases twice.
        if (resolved.TryAdd(tag, true))
            pendingPurchases.AddRange(purchases);
        Gather(resolved, TellPending, game.OnPendingPurchaseRequestFailed);
    }

    public void OnPendingPurchaseRequestFailed(PaymentProviderTag tag, PaymentError error)
    {
        Fail(resolved, tag, error);
        Gather(resolved, TellPending, game.OnPendingPurchaseRequestFailed);
    }

    /// <summary>
    /// A purchase concerns a single store, so this answer and the ones below need no waiting for
    /// others.
    /// </summary>
    public void OnPurchaseSubmittedToWallet(PaymentPurchase purchase) => game.OnPurchaseSubmittedToWallet(purchase);

    public void OnPurchaseCancelled(PaymentPurchase purchase) => game.OnPurchaseCancelled(purchase);

    public void OnPurchaseFailed(PaymentPurchase purchase, PaymentError error) => game.OnPurchaseFailed(purchase, error);

    public void OnPurchasePending(PaymentPurchase purchase) => game.OnPurchasePending(purchase);

    public void OnConsumeSuccess(PaymentPurchase purchase) => game.OnConsumeSuccess(purchase);

    public void OnConsumeFailed(PaymentPurchase purchase, PaymentError error) => game.OnConsumeFailed(purchase, error);

    // If several stores fail, the game gets only the latest error.
    private void Fail(Dictionary<PaymentProviderTag, bool> answers, PaymentProviderTag tag, PaymentError error)
    {
        answers.TryAdd(tag, false);
        latestError = error;
    }

    private void Gather(Dictionary<PaymentProviderTag, bool> answers, Action succeeded, Action<PaymentError> failed)
    {
        // With two stores, the first answer makes 1 of 2 and stops here. The second goes on to
        // report.
        if (answers.Count != providers.Count)
            return;
        var hasFailed = answers.ContainsValue(false);
        // Cleared before the game is told, because its callback may start the same request again,
        // and clearing later would wipe out answers that arrive during the callback.
        answers.Clear();
        if (hasFailed)
            failed(latestError);
        else
            succeeded();
    }

    /// <summary>
    /// Runs only if no store has failed, and joins the stores' lists into one.
    /// </summary>
    private void TellProducts() => game.OnProductRequestSuccess([.. products.Values.SelectMany(sold => sold)]);

    private void TellPending()
    {
        // The game gets a copy, because the list is cleared below.
        game.OnPendingPurchaseRequestSuccess([.. pendingPurchases]);
        // The shop stores the number of purchases at the first call and continues its flow only at
        // this second one, so the order matters.
        if (isResolving)
            game.OnContinuePendingPurchaseFinished();
        pendingPurchases.Clear();
    }
}
