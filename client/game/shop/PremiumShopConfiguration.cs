using Tessary.Client.Game.Shop.Images;
using Tessary.Client.Game.Shop.Payment;
using Tessary.Client.Game.Shop.Popups;

namespace Tessary.Client.Game.Shop;

[Place(81)]
public sealed class PremiumShopConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<PremiumShopProductsUpdatedSignal>().FiredBy<PremiumShopController>();
        Signal<PremiumShopPurchaseFinishedSuccessfullySignal>().FiredBy<PremiumShopServiceCallbacks>();
        Signal<PaymentShowWaitingScreenCallbackTriggeredSignal>();
        Signal<PaymentHideWaitingScreenCallbackTriggeredSignal>();
    }

    protected override void BindCommands()
    {
        Command<OpenPremiumShopCommand>().To((PremiumShopServiceController c) => c.OpenShop);
        Command<PremiumShopShopServiceOpenShopCommand>().To((PremiumShopServiceController c) => c.OpenShopService);
        Command<OpenPremiumShopForGroupCommand>().To((PremiumShopServiceController c) => c.OpenShopWithGroup);
        Command<OpenPremiumShopFocusOfferCommand>().To((PremiumShopServiceController c) => c.OpenShopWithOffer);
        Command<PremiumShopBuyProductCommand>().To((PremiumShopServiceController c) => c.BuyProduct);
        Command<UpdateCashShopPricesCommand>().To((PremiumShopController c) => c.UpdateProductInformation);
        Command<PremiumShopRequestCashShopConfigurationCommand>().To((PremiumShopController c) => c.RequestCashShopConfiguration);
        Command<SetResourceQueryingForNextPurchaseCommand>()
            .To((PremiumShopController c) => c.SetResourceQueryingForNextPurchase);
    }

    protected override void BindModels()
    {
        Model<PremiumShopModel>().As<IPremiumShopModelSetters>().As<IPremiumShopModelDataProvider>();
        Model<CashProductsImagesProvider>().As<ICashProductsImagesProvider>();
        Model<CashShopPackagesWhitelist>().AsSelf();
    }

    protected override void BindControllers()
    {
        Model<PlayMoneyStore>().As<IPaymentService>();
        Model<ShopService>().As<IShopService>();
        Model<PaymentPopupController>().As<IPaymentPopupController>();
        LazyController<PremiumShopServiceCallbacks>();
        Controller<PremiumShopServiceController>();
        Controller<PremiumShopController>();
    }
}
