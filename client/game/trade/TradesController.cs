using Tessary.Client.Core.Api.Services;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade;

/// <summary>Trades with other players and the wholesaler. What the player does shows at once, ahead of the server.</summary>
public sealed class TradesController(
    ITradeOffersModelSetters model, ITradeModelDataProvider trades, IResourceModelFaker resources) : QuorController
{
    public void RequestOtherPlayersTradeOffers() =>
        MessageBus.SendBackendMessage(new RequestTradeServiceGetOtherPlayersTrades());

    public void RequestOwnTradeOffers() => MessageBus.SendBackendMessage(new RequestTradeServiceGetOwnPlayerTrades());

    public void RequestNPCTradeOffers() => MessageBus.SendBackendMessage(new RequestTradeServiceGetNPCOffers());

    public void RequestAcceptNPCTradeOffer(int offerId) =>
        SendOrTakeBack(new RequestTradeServiceAcceptNpcOffer(offerId), RequestNPCTradeOffers);

    public void AcceptPlayerTrade(TradeOffer offer)
    {
        resources.AddResource(offer.OfferedResource);
        resources.DeductResource(offer.Costs);
        model.RemoveOffer(offer.Id);
        RequestBatcher.QueueRequest(new RequestTradeServiceAcceptPlayerTrade(offer.Id));
    }

    public void CreateOffer(Resource offer, Resource demand)
    {
        resources.DeductResource(offer);
        SendOrTakeBack(new RequestTradeServiceCreateTrade(offer.ToRecord(), demand.ToRecord()), () =>
        {
            RequestStock();
            RequestOwnTradeOffers();
        });
    }

    public void DeleteOwnOffer(int id)
    {
        SendOrTakeBack(new RequestTradeServiceCancelTrade(id), RequestOwnTradeOffers);
        model.RemoveOwnOffer(id);
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseTradeServiceGetOtherPlayersTrades>(
            response => model.SetOtherPlayerOffers(response.ResponseData, trades.GetTraderFee()));
        Subscribe<ResponseTradeServiceGetOwnPlayerTrades>(response => model.SetOwnPlayerOffers(response.ResponseData));
        Subscribe<ResponseTradeServiceGetNPCOffers>(response => model.SetNPCOffers(response.ResponseData));
        Subscribe<ResponseTradeServiceAcceptNpcOffer>(response => model.SetNPCOffers(response.ResponseData));
        Subscribe<ResponseTradeServiceCreateTrade>(response => model.AddOwnOffer(response.ResponseData));
        Subscribe<ResponseTradeServiceCancelTrade>(response =>
        {
            if (!response.ResponseData)
                RequestOwnTradeOffers();
        });
        Subscribe<ResponseTradeServiceAcceptPlayerTrade>(response =>
        {
            if (response.ResponseData)
                return;

            // Somebody was quicker, so what was booked ahead is wrong.
            RequestStock();
            RequestOtherPlayersTradeOffers();
        });
    }

    private void RequestStock() => MessageBus.SendBackendMessage(new RequestCityResourcesServiceGetResources());
}
