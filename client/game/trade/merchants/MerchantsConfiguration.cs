/*
 * Connects the merchant feature: commands go to methods of MerchantsController, and models are
 * bound to the interfaces through which other classes see them.
 */
namespace Tessary.Client.Game.Trade.Merchants;

public sealed class MerchantsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<MerchantsUpdatedSignal>().FiredBy<MerchantsModel>();
        Signal<MerchantsFinishedTradeSuccessfullySignal>();
    }

    protected override void BindCommands()
    {
        Command<RequestMerchantsUpdateCommand>().To((MerchantsController c) => c.RequestMerchantsUpdate);
        Command<HireMerchantCommand>().To((MerchantsController c) => c.HireMerchants);
        Command<InstantFinishMerchantCommand>().To((MerchantsController c) => c.InstantFinishMerchants);
        Command<CreateTradeWithMerchantCommand>().To((MerchantsController c) => c.TradeWithMerchant);
    }

    protected override void BindModels()
    {
        // The writing interface is limited to MerchantsController, so that the server's answers
        // stay the one source of the merchants' state.
        Model<MerchantsModel>().As<IMerchantsModelDataProvider>()
            .As<IMerchantsModelDataManipulator>(onlyFor: typeof(MerchantsController));
        // MerchantsConfigStaticDataController fills this model through
        // IMerchantsConfigModelSetter.
        Model<MerchantsConfigModel>().As<IMerchantsConfigModelDataProvider>().As<IMerchantsConfigModelSetter>()
            .FilledBy<MerchantsConfigStaticDataController>();
        Model<MerchantsTradeViewModel>().As<IMerchantsTradeViewModelDataProvider>().As<IMerchantsTradeViewModelDataManipulator>();
    }

    protected override void BindControllers() => Controller<MerchantsController>();
}
