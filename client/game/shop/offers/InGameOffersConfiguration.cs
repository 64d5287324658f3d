/*
 * Wires up the in-game offers: commands lead to the controller, which writes to the model, and the
 * model fires the signal.
 */
namespace Tessary.Client.Game.Shop.Offers;

public sealed class InGameOffersConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<InGameOffersModelUpdatedSignal>().FiredBy<InGameOffersModel>();

    protected override void BindCommands()
    {
        Command<GetInGameOffersCommand>().To((InGameOffersController c) => c.GetInGameOffers);
        Command<BuyInGameOfferCommand>().To((InGameOffersController c) => c.BuyInGameOffer);
    }

    /// <summary>
    /// Both interfaces are bound to the same model, so readers see what the controller stores.
    /// </summary>
    protected override void BindModels() =>
        Model<InGameOffersModel>().As<IInGameOffersDataProvider>().As<IInGameOffersManipulator>();

    protected override void BindControllers() => Controller<InGameOffersController>();
}
