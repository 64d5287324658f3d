/*
 * Runs the shop's life cycle, from initialization through connecting and opening to buying,
 * between a payment service and the shop's callbacks. Public calls store their argument in a field
 * and then fire a trigger. The state machine enters the next state and calls back one of the
 * StateAction methods, which read that field, talk to the payment service or fire a further
 * trigger. Initialize has to come first, since it sets the callbacks that the later steps use.
 */
namespace Tessary.Client.Game.Shop.Payment;

public sealed partial class ShopService : IShopService, IShopStateMachineActions
{
    private static readonly Dictionary<PaymentProviderTag, IReadOnlyList<string>> Nothing = [];

    private readonly IPaymentService payment;
    private readonly ICoroutineService routines;
    private readonly ShopStateMachine machine;
    private IShopCallbacks callbacks = null!;
    private PaymentConfiguration configuration = new();
    private IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> requestedProductIds = Nothing;
    private IReadOnlyList<PaymentProduct> products = [];
    private PaymentPurchase? purchase;
    private int pendingPurchases;
    private bool shouldClose;
    private Routine? disconnectionCheck;

    public ShopService(IPaymentService payment, ICoroutineService routines)
    {
        this.payment = payment;
        this.routines = routines;
        machine = new ShopStateMachine(this);
    }

    public ShopStates CurrentState => machine.CurrentState;

    /// <summary>
    /// While this holds, a purchase has been sent. The earlier steps of an instant buy,
    /// StartInstantBuy and the resolving of pending purchases, do not count.
    /// </summary>
    private bool IsBuying => CurrentState is ShopStates.Buying or ShopStates.ContinueInstantBuy;

    /// <summary>
    /// Without product ids there is nothing to request, so opening goes straight to resolving
    /// pending purchases.
    /// </summary>
    private ShopTriggers NextStep => requestedProductIds.Count > 0 ? ShopTriggers.RequestProducts : ShopTriggers.ResolvePending;

    public void Initialize(IShopCallbacks callbacks)
    {
        this.callbacks = callbacks;
        machine.Execute(ShopTriggers.Initialize);
    }

    public void Connect(PaymentConfiguration configuration)
    {
        this.configuration = configuration;
        machine.Execute(ShopTriggers.Connect);
    }

    public void Disconnect()
    {
        // The buying states have no transition for Disconnect, so the purchase must be ended as
        // failed before the trigger fires.
        if (IsBuying)
            EndPurchase(isSuccess: false);
        machine.Execute(ShopTriggers.Disconnect);
    }

    public void OpenShop(IReadOnlyDictionary<PaymentProviderTag, IReadOnlyList<string>> productIds)
    {
        // Must be stored before the trigger, because entering Opening reads the ids within the
        // same call.
        requestedProductIds = productIds;
        machine.Execute(ShopTriggers.Open);
    }

    public void CloseShop()
    {
        // The buying states accept no Close trigger, so the wish to close is only noted here.
        if (IsBuying)
            shouldClose = true;
        else
            machine.Execute(ShopTriggers.Close);
    }

    public void Buy(PaymentPurchase purchase)
    {
        this.purchase = purchase;
        // From Connected the shop is not open, so the purchase takes the instant route:
        // StartInstantBuy, ResolvingPending, ContinueInstantBuy. The Buy trigger is accepted in
        // Opened.
        machine.Execute(machine.CurrentApiState == ShopStates.Connected ? ShopTriggers.InstantBuy : ShopTriggers.Buy);
    }

    public IReadOnlyList<PaymentProviderTag> GetRegisteredPaymentProviders() => payment.GetRegisteredProviders();

    void IShopStateMachineActions.StateActionInitialize() => payment.Initialize(this);

    void IShopStateMachineActions.StateActionInitialized()
    {
        // Initialized is also entered after a failed connection, which must not be reported as a
        // new initialization.
        if (machine.PreviousApiState == ShopStates.Initializing)
            callbacks.OnInitialized();
    }

    void IShopStateMachineActions.StateActionConnect() => payment.Connect(configuration);

    void IShopStateMachineActions.StateActionConnected()
    {
        // Connected is also entered when the shop closes, fails to open or ends an instant buy.
        // Then only the waiting screen has to go.
        if (machine.PreviousApiState is not (ShopStates.Connecting or ShopStates.Disconnected))
        {
            callbacks.HidePaymentWaitingScreen();
            return;
        }

        ReportWhatWasFetched();
        // After a reconnect, the old disconnection check may still be running.
        if (disconnectionCheck is not { IsDone: false })
            disconnectionCheck = routines.StartCoroutine(CheckForDisconnection());
        callbacks.OnConnected();
    }

    void IShopStateMachineActions.StateActionDisconnect()
    {
        payment.Disconnect();
        // Disconnecting has no other way out than this trigger, so the state passes on to
        // Disconnected at once.
        machine.Execute(ShopTriggers.Disconnected);
    }

    void IShopStateMachineActions.StateActionDisconnected() => callbacks.OnDisconnected();

    void IShopStateMachineActions.StateActionShopOpen()
    {
        callbacks.ShowPaymentWaitingScreen();
        machine.Execute(NextStep);
    }

    void IShopStateMachineActions.StateActionShopOpened()
    {
        // A finished purchase also leads back to Opened. Only a real opening gets a tracking id
        // and the opening callbacks.
        if (machine.PreviousApiState != ShopStates.Opening)
            return;
        callbacks.OnShopOpenSessionTrackingIdCreated(payment.CreateSessionTrackingId());
        ReportWhatWasFetched();
        callbacks.HidePaymentWaitingScreen();
        callbacks.OnShopOpened();
    }

    void IShopStateMachineActions.StateActionStartInstantBuying()
    {
        callbacks.ShowPaymentWaitingScreen();
        machine.Execute(ShopTriggers.ResolvePending);
    }

    void IShopStateMachineActions.StateActionContinueInstantBuying() => SendPurchase();

    void IShopStateMachineActions.StateActionBuying()
    {
        callbacks.ShowPaymentWaitingScreen();
        SendPurchase();
    }

    void IShopStateMachineActions.StateActionBuyFinished() => callbacks.HidePaymentWaitingScreen();

    void IShopStateMachineActions.StateActionRequestProducts() => payment.RequestProducts(requestedProductIds);

    void IShopStateMachineActions.StateActionResolvePending() => payment.RequestPendingPurchases(autoResolve: true);

    void IShopStateMachineActions.StateActionTransitionFailed(ShopTriggers trigger, ShopStates currentState) =>
        callbacks.OnInvalidStateTransitionRequested(trigger, currentState);

    private void SendPurchase()
    {
        // The field is emptied before the call, so that a purchase stored during the call is not
        // wiped afterwards. Buy must have set it.
        var paid = purchase!;
        purchase = null;
        payment.Purchase(paid);
    }

    private void ReportWhatWasFetched()
    {
        if (requestedProductIds.Count > 0)
        {
            // Reset before the callback, so that ids stored by a new OpenShop call from within it
            // survive. With the empty set, the next step skips the request.
            requestedProductIds = Nothing;
            callbacks.OnProductsFetched(products);
        }

        if (pendingPurchases > 0)
            ReportPending();
    }

    private void ReportPending()
    {
        // Copied and zeroed first, so that a count of 2 is reported once even if the callback
        // leads back here.
        var count = pendingPurchases;
        pendingPurchases = 0;
        callbacks.OnPendingPurchasesResolved(count);
    }

    private IEnumerator CheckForDisconnection()
    {
        // A lost connection is acted on only in Connected or Opened. In other states the check
        // keeps waiting, looking again after a second.
        while (payment.IsConnected() || CurrentState is not (ShopStates.Connected or ShopStates.Opened))
            yield return new WaitForSeconds(1);
        // Cleared before the trigger, because OnDisconnected may reconnect at once, and a new
        // check must then be able to start while this one is still finishing.
        disconnectionCheck = null;
        machine.Execute(ShopTriggers.Disconnected);
    }
}
