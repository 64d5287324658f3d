namespace Tessary.Client.Game.Trade;

public sealed class TraderConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<TradeOffersUpdatedSignal>().FiredBy<TradeOffersModel>();
        Signal<OwnTradeOffersUpdatedSignal>().FiredBy<TradeOffersModel>();
        Signal<NPCTradeOffersUpdatedSignal>().FiredBy<TradeOffersModel>();
        Signal<TradeOfferAcceptedSignal>();
    }

    protected override void BindCommands()
    {
        Command<RequestTradeOffersCommand>().To((TradesController c) => c.RequestOtherPlayersTradeOffers);
        Command<RequestOwnTradeOffersCommand>().To((TradesController c) => c.RequestOwnTradeOffers);
        Command<CreateOfferCommand>().To((TradesController c) => c.CreateOffer);
        Command<DeleteOwnOfferCommand>().To((TradesController c) => c.DeleteOwnOffer);
        Command<AcceptTradeCommand>().To((TradesController c) => c.AcceptPlayerTrade);
        Command<RequestNPCOffersCommand>().To((TradesController c) => c.RequestNPCTradeOffers);
        Command<RequestAcceptNPCOfferCommand>().To((TradesController c) => c.RequestAcceptNPCTradeOffer);
    }

    protected override void BindModels()
    {
        Model<TradeOffersModel>().As<ITradeOffersModel>()
            .As<ITradeOffersModelSetters>(onlyFor: [typeof(TradesController), typeof(TradeRatioStartupParser)]);
        Model<TradeOffersDataProvider>().As<ITradeModelDataProvider>();
        Model<TradeRatiosModel>().As<ITradeRatiosGetter>(onlyFor: typeof(TradeOffersDataProvider))
            .As<ITradeRatiosSetter>(onlyFor: typeof(TradeRatioStartupParser));
        Model<GoodsSelectionAdapterFactory>().As<IGoodsSelectionAdapterFactory>();
    }

    protected override void BindControllers() => Controller<TradesController>();
}
