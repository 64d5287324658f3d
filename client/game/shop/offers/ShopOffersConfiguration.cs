/*
 * Binds the offer feature into the framework: one ShopOffersModel stands behind both the reading
 * and the writing interface, that model fires the two signals bound here, and executing
 * OpenOfferCommand runs the controller's OpenOffer.
 */
namespace Tessary.Client.Game.Shop.Offers;

public sealed class ShopOffersConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ShopOffersUpdatedSignal>().FiredBy<ShopOffersModel>();
        Signal<ShopOffersExpiredSignal>().FiredBy<ShopOffersModel>();
    }

    protected override void BindCommands() => Command<OpenOfferCommand>().To((ShopOfferController c) => c.OpenOffer);

    protected override void BindModels()
    {
        Model<ShopOffersModel>().As<IShopOfferModelDataProvider>().As<IShopOfferModelDataManipulator>();
    }

    protected override void BindControllers() => Controller<ShopOfferController>();
}
