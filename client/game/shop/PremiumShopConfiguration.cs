/*
 * Connects the parts of the shop with one another. Each command is bound to the controller method
 * that it runs, so the two controllers can call each other without holding references:
 * PremiumShopServiceController requests products by a command, and PremiumShopController has the
 * store opened by another. The models and payment classes are bound to the interfaces through
 * which other classes receive them. Only the payment service needs a factory method, because its
 * provider depends on the build.
 */
using Tessary.Client.Game.Shop.Payment;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Shop;

public sealed class PremiumShopConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<PremiumShopProductsUpdatedSignal>().FiredBy<PremiumShopController>();
        Signal<PremiumShopPurchaseFinishedSuccessfullySignal>().FiredBy<PremiumShopServiceCallbacks>();
        // PremiumShopServiceCallbacks and PremiumShopServiceController both fire this signal and
        // the next one, so neither is named as the one that fires them.
        Signal<PaymentShowWaitingScreenCallbackTriggeredSignal>();
        Signal<PaymentHideWaitingScreenCallbackTriggeredSignal>();
    }

    protected override void BindCommands()
    {
        Command<TrackOpenShopCommand>().To((ShopLog c) => c.LogOpenShop);
        Command<TrackShopError>().To((ShopLog c) => c.LogShopError);
        Command<TrackShopTransitionError>().To((ShopLog c) => c.LogShopTransitionError);
        Command<TrackShopPurchaseCancelled>().To((ShopLog c) => c.LogPurchaseCancelled);
        Command<TrackCloseShopCommand>().To((ShopLog c) => c.LogCloseShop);
        Command<OpenPremiumShopCommand>().To((PremiumShopServiceController c) => c.OpenShop);
        Command<PremiumShopShopServiceOpenShopCommand>().To((PremiumShopServiceController c) => c.OpenShopService);
        Command<OpenPremiumShopForGroupCommand>().To((PremiumShopServiceController c) => c.OpenShopWithGroup);
        Command<OpenPremiumShopFocusOfferCommand>().To((PremiumShopServiceController c) => c.OpenShopWithOffer);
        Command<PremiumShopRenewPricesCommand>().To((PremiumShopServiceController c) => c.RenewPrices);
        Command<PremiumShopBuyProductCommand>().To((PremiumShopServiceController c) => c.BuyProduct);
        Command<UpdateCashShopPricesCommand>().To((PremiumShopController c) => c.UpdateProductInformation);
        Command<PremiumShopRequestCashShopConfigurationCommand>().To((PremiumShopController c) => c.RequestCashShopConfiguration);
        Command<SetResourceQueryingForNextPurchaseCommand>()
            .To((PremiumShopController c) => c.SetResourceQueryingForNextPurchase);
    }

    protected override void BindModels()
    {
        Model<VideoAdSpriteResolver>().As<IVideoAdSpriteResolver>();
        // Both interfaces lead to the same model, so what a controller writes through the setters
        // is what others read through the data provider.
        Model<PremiumShopModel>().As<IPremiumShopModelSetters>().As<IPremiumShopModelDataProvider>();
        Model<CashProductsImagesProvider>().As<ICashProductsImagesProvider>();
        Model<CashShopPackagesWhitelist>().AsSelf();
    }

    protected override void BindControllers()
    {
        Model<PlayMoneyStore>().As<INativeBridge>();
        Model<MockProviderSimulations>().AsSelf();
        Container.Bind<IPaymentService>().ToMethod(CreatePaymentService);
        Model<ShopService>().As<IShopService>();
        Model<PaymentPopupController>().As<IPaymentPopupController>();
        LazyController<PremiumShopServiceCallbacks>();
        Controller<PremiumShopServiceController>();
        Controller<PremiumShopController>();
    }

    /// <summary>
    /// Registers one provider: a development build wraps the native store in a mock with
    /// simulations, and any other build uses the Android wrapper directly.
    /// </summary>
    private static PaymentService CreatePaymentService(Container container)
    {
        var service = new PaymentService();
        var store = container.Resolve<INativeBridge>();
        if (BuildDefines.IsDevelopment)
            service.RegisterProvider(new MockProviderWrapper(store, container.Resolve<MockProviderSimulations>()));
        else
            service.RegisterProvider(new ProviderWrapperAndroid(store));
        container.Resolve<ICrashReporter>().WithDebugLogging().WithDefaultReporting();
        return service;
    }
}
