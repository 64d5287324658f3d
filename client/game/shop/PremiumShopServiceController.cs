/*
 * Leads the payment store step by step from uninitialized to open, and starts purchases. Opening
 * the window sets a flag and requests the products; when they arrive, PremiumShopController
 * executes the command that runs OpenShopService. From there GoOn takes one step for the store's
 * current state, and each StateChanged event from the callbacks triggers the next, as long as
 * isOpening is set and the window is open. Closing the window or logging out clears the flags,
 * which stops this chain.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop.Payment;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Shop;

/// <summary>
/// Manages the connection to the store that carries out payments. Connects when the city has started, and disconnects at logout.
/// </summary>
public sealed class PremiumShopServiceController(
    IDialogModelDataProvider dialogs, IPremiumShopModelSetters setters, IPremiumShopModelDataProvider model, IShopService shop,
    PremiumShopServiceCallbacks callbacks, PaymentShowWaitingScreenCallbackTriggeredSignal.Trigger showWaitingScreen,
    OpenDialogCommand openDialog, ILoadingBlocker loadingBlocker,
    PaymentHideWaitingScreenCallbackTriggeredSignal.Trigger hideWaitingScreen,
    PremiumShopRequestCashShopConfigurationCommand requestProducts, IMarketModelDataProvider markets,
    IOwnPlayerModelDataProvider player, IDeviceInfoDataProvider device, DialogClosedSignal dialogClosed, LogoutSignal loggedOut,
    CityStartupProcessedSignal startupProcessed) : QuorController
{
    private const string BRIX_GAME_NAME = "brix";
    private const char PLAYLOAD_DIVIDER_SYMBOL = '#';

    // `mustReopen` means that an open store must be closed and opened again.
    private bool isOpening, mustReopen;

    private bool IsWindowOpen => dialogs.HasOpenDialog(model.GetCashShopDialog());

    public void OpenShop() => OpenWindow("");

    public void OpenShopWithGroup(CashShopGroupType type)
    {
        var group = model.GetCashShopGroup(type);
        // A missing group is reported, but the window still opens, just without a chosen offer.
        if (group is null)
            ErrorTracking.RecordException(
                "OpenShopWithInvalidGroup", $"No group of type {type} available. Opening default shop focus.");
        ErrorTracking.Log($"Open Shop service with content: {type}");
        OpenWindow(group?.OfferId ?? "");
    }

    public void OpenShopWithOffer(string offerId)
    {
        ErrorTracking.Log($"Open Shop service for offer: {offerId}");
        OpenWindow(offerId);
    }

    public void OpenShopService()
    {
        // Expects the products in the model, because the store is opened with their ids.
        isOpening = true;
        GoOn();
    }

    /// <summary>Reopens the payment store, because the store sends prices only when it is opened.</summary>
    public void RenewPrices()
    {
        // Without the window the store would be closed again as soon as it had opened.
        if (!IsWindowOpen)
            return;
        // A store that is already open is closed and opened again; in any other state the usual
        // steps lead to an opening, which brings the prices.
        isOpening = mustReopen = true;
        GoOn();
    }

    public void BuyProduct(ICashShopBrixProduct product)
    {
        ErrorTracking.Log(
            $"PremiumShopServiceController - BuyProduct Id: {product.GetStoreId()} Player: {player.Id} "
            + $"Market: {markets.GetSelectedMarket().Id} World: {markets.GetCurrentWorld()?.World.Id}");
        // The purchase must carry the store's own product, so it can't start before the prices
        // have arrived.
        if (model.GetPaymentProduct(product.GetStoreId()) is not { } sold)
        {
            ErrorTracking.RecordException(
                "PaymentProductNotFoundDuringPurchase", $"No store product found for {product.ProductId}");
            hideWaitingScreen.Fire();
            return;
        }

        // Older servers send the signature as a part of the payload.
        var payload = product.Payload;
        var signature = product.Signature;
        // Without a divider, Split returns one part and the separate signature is kept. "abc#def"
        // gives the payload "abc" and the signature "def"; anything after a second divider is
        // ignored.
        if (payload.Split(PLAYLOAD_DIVIDER_SYMBOL) is [var first, var second, ..])
        {
            ErrorTracking.Log("PremiumShopController - Old Product Signature found!");
            payload = first;
            signature = second;
        }

        // Only the lengths are logged, because the payload and its signature are secret.
        ErrorTracking.Log($"PremiumShopController - Payload: {payload.Length} signature: {signature?.Length}");
        // Shown before Buy, so that the callbacks, which hide it, can't come first.
        loadingBlocker.ShowImmediate();
        shop.Buy(new PaymentPurchase
        {
            Product = sold,
            Signature = signature,
            DeveloperPayload = payload,
            FeatureMainType = product.FeatureMainType,
            FeatureSubType = product.FeatureSubType,
            PremiumAmount = product.PremiumAmount,
            OneTimeBonusApplicable = product.HasBonus,
        });
    }

    protected override void SubscribeToBus()
    {
        Subscribe(startupProcessed, Connect);
        Subscribe(dialogClosed, closed =>
        {
            if (closed.Dialog == model.GetCashShopDialog())
                CloseShop();
        });
        Subscribe(loggedOut, () =>
        {
            // Cleared before disconnecting, since OnDisconnected raises StateChanged and GoOn
            // would otherwise connect again.
            isOpening = mustReopen = false;
            // Relies on the order of ShopStates: Disconnected and the states declared before it
            // have no connection to end.
            if (shop.CurrentState <= ShopStates.Disconnected)
                return;
            ErrorTracking.Log("Disconnect Shop service");
            shop.Disconnect();
        });
        // Subscribed before Initialize, so that the first report isn't missed.
        callbacks.StateChanged += OnStateChanged;
        Initialize();
    }

    private void Initialize()
    {
        ErrorTracking.Log("Initialize Shop service");
        shop.Initialize(callbacks);
    }

    private void Connect()
    {
        ErrorTracking.Log("Connect Shop service");
        // Market, world and player are read at each call, so a new connection uses the current
        // ones. The world is null if none is selected.
        shop.Connect(new PaymentConfiguration
        {
            Environment = PaymentEnvironment.Staging,
            GameName = BRIX_GAME_NAME,
            Market = markets.GetSelectedMarket().Id,
            WorldId = markets.GetCurrentWorld()?.World.Id,
            PlayerId = player.Id,
            MarketReferrer = "",
            UserAgent = device.GetDeviceInfo().UserAgent,
            Device = device.GetDeviceInfo().MakeModel,
        });
    }

    private void OpenWindow(string offerId)
    {
        if (IsWindowOpen)
        {
            // If another dialog lies on top, the shop is opened again with the offer. If the shop
            // itself is on top, nothing happens and the offer id is ignored.
            if (dialogs.CurrentOpenedDialog?.Dialog != model.GetCashShopDialog())
                openDialog.Execute(model.GetCashShopDialog(), offerId);
            return;
        }

        // Set before the request, so that the reply finds it. A request already running is enough,
        // because its reply reads the same flag.
        setters.SetShouldOpenShopServiceShop(true);
        if (!model.IsRequestInProgress)
            requestProducts.Execute();
        openDialog.Execute(model.GetCashShopDialog(), offerId);
        // The waiting screen stays until the callbacks hide it, normally once the store is open.
        showWaitingScreen.Fire();
    }

    private void CloseShop()
    {
        // Also cancels an opening that is still under way, even if there is no open store to close
        // yet.
        isOpening = mustReopen = false;
        if (shop.CurrentState is not (ShopStates.Opened or ShopStates.Buying))
            return;
        ErrorTracking.Log("CloseShop ShopService");
        shop.CloseShop();
    }

    private void OnStateChanged()
    {
        // The store also reports changes that nobody waits for, such as the connection at
        // start-up; these must not open it.
        if (isOpening && IsWindowOpen)
            GoOn();
    }

    private void GoOn()
    {
        // A state without a case, such as Buying, leads to no step; the flags stay set for the
        // next StateChanged.
        switch (shop.CurrentState)
        {
            case ShopStates.NotInitialized:
                Initialize();
                break;
            case ShopStates.Initialized or ShopStates.Disconnected:
                Connect();
                break;
            case ShopStates.Connected:
                // Cleared before opening, because an opening from here already brings fresh prices
                // and needs no second round.
                isOpening = mustReopen = false;
                ErrorTracking.Log("Open Shop service");
                shop.OpenShop(model.GetProviderProductDictionary(shop));
                break;
            case ShopStates.Opened when mustReopen:
                // Cleared before the recursive call, so a store that still counts as open ends in
                // the next case instead of looping. Once closing leads to Connected, the call
                // opens the store again.
                mustReopen = false;
                shop.CloseShop();
                GoOn();
                break;
            case ShopStates.Opened:
                isOpening = false;
                break;
        }
    }
}
