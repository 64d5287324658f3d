/*
 * Wraps the Android store and lets single steps fail on demand. If the flag of a step is set, the
 * request never reaches the inner store; instead the receiver is called directly with JSON, as a
 * plug-in would call it, so the game handles the failure on its usual path. Otherwise the inner
 * store does the work. Disconnecting and creating a tracking id are passed on without such a
 * check.
 */
using static Tessary.Client.Game.Shop.Payment.MockSimulations;

namespace Tessary.Client.Game.Shop.Payment;

public sealed class MockProviderCallbackReceiver : NativeProviderCallbackReceiver
{
    protected override PaymentProviderTag ProviderTag => PaymentProviderTag.Mock;
}

/// <summary>The store of a development build. It works like the usual store, but each step can be made to fail.</summary>
public sealed class MockProviderWrapper(INativeBridge bridge, MockProviderSimulations simulations)
    : IProviderWrapper<MockProviderCallbackReceiver>
{
    private readonly ProviderWrapperAndroid store = new(bridge);
    /// <summary>
    /// Must be set before Initialize, Connect, RequestProducts or RequestPendingPurchases, which
    /// make a delegate from it even if no fault is simulated, and that throws on null.
    /// </summary>
    private MockProviderCallbackReceiver receiver = null!;
    private double? nextChange;
    private bool isAway;

    public PaymentProviderTag ProviderTag => PaymentProviderTag.Mock;

    public void SetNativeCallbackReceiver(MockProviderCallbackReceiver callbackReceiver) => receiver = callbackReceiver;

    public void Initialize(string listenerPath) =>
        Run(FailInitialization, () => store.Initialize(listenerPath), receiver.Payment_Engine_OnInitializationFailed);

    public void Connect(PaymentConfiguration configuration) =>
        Run(FailConnection, () => store.Connect(configuration), receiver.Payment_Engine_OnConnectFailed);

    public void Disconnect() => store.Disconnect();

    /// <summary>
    /// The order matters: while ShouldBeConnected is false, IsAway is not called, so the random
    /// schedule stands still.
    /// </summary>
    public bool IsConnected() => simulations.ShouldBeConnected && !IsAway() && store.IsConnected();

    public void RequestProducts(IReadOnlyList<string> productIds) =>
        Run(FailRequestProducts, () => store.RequestProducts(productIds), receiver.Payment_Engine_OnProductRequestFailed);

    public void Purchase(PaymentPurchase purchase, PaymentProduct? productToReplace = null)
    {
        // The first matching flag wins. With CancelPurchase and FailPurchase both set (16 + 32 =
        // 48), the purchase is cancelled and no error is reported.
        if (Fails(CancelPurchase))
            receiver.Payment_Engine_OnPurchaseCancelled(purchase.ToJson());
        else if (Fails(FailPurchaseAsPending))
            receiver.Payment_Engine_OnPurchasePending(purchase.ToJson());
        else if (Fails(FailPurchase))
            receiver.Payment_Engine_OnPurchaseFailed(new PaymentPurchaseError(purchase, ErrorOf(FailPurchase)).ToJson());
        else
            store.Purchase(purchase, productToReplace);
    }

    public void Consume(PaymentPurchase purchase)
    {
        if (Fails(FailConsume))
            receiver.Payment_Engine_OnConsumeFailed(new PaymentPurchaseError(purchase, ErrorOf(FailConsume)).ToJson());
        else
            store.Consume(purchase);
    }

    public void RequestPendingPurchases(bool autoResolve) => Run(
        FailRequestPending, () => store.RequestPendingPurchases(autoResolve),
        receiver.Payment_Engine_OnRequestPendingPurchaseFailed);

    public string CreateSessionTrackingId() => store.CreateSessionTrackingId();

    // Simulates a connection that is lost and restored again and again, after random times.
    private bool IsAway()
    {
        if (simulations.RandomDisconnectionsSettings is not { } windows)
        {
            // Forgets the schedule, so that switching the disconnections on again starts with a
            // connected period.
            nextChange = null;
            isAway = false;
        }
        else if (!(Stage.Current.Time.Elapsed < nextChange))
        {
            // A comparison with null is false, so the first call also gets here; it stays
            // connected and only sets the time of the first change. Later calls flip the state, at
            // most once per call however much time has passed.
            isAway = nextChange is not null && !isAway;
            // Next excludes its upper bound, hence the + 1. With 10 and 60 at 100 seconds, the
            // next change is due between 110 and 160.
            nextChange = Stage.Current.Time.Elapsed
                + Random.Shared.Next(windows.MinTimeWindowInSeconds, windows.MaxTimeWindowInSeconds + 1);
        }

        return isAway;
    }

    private static PaymentError ErrorOf(MockSimulations step) =>
        new(PaymentErrorCode.PaymentProviderDeveloperError, $"Simulated: {step}");

    private bool Fails(MockSimulations step) => simulations.Settings.HasFlag(step);

    /// <summary>
    /// A simulated failure is reported before the request method returns, so callers must be ready
    /// for the answer before they ask.
    /// </summary>
    private void Run(MockSimulations step, Action go, Action<string> fail)
    {
        if (Fails(step))
            fail(ErrorOf(step).ToJson());
        else
            go();
    }
}
