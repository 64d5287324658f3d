using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade;

/// <summary>Trades with other players and the wholesaler. Most changes are displayed before the server has answered.</summary>
public sealed class TradesController(
    ITradeOffersModelSetters model, ITradeModelDataProvider trades, IResourceModelFaker resources, OpenDialogCommand openDialog)
    : QuorController
{
    // The offers that the player has accepted. The server may still list them until it has processed the request.
    private readonly HashSet<int> accepted = [];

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
        accepted.Add(offer.Id);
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
        Subscribe<ResponseTradeServiceGetOtherPlayersTrades>(response => model.SetOtherPlayerOffers(
            response.ResponseData?.FindAll(offer => !accepted.Contains(offer.id)), trades.GetTraderFee()));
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

            // The server has refused the trade, but the displayed stock has already changed.
            accepted.Clear();
            RequestStock();
            RequestOtherPlayersTradeOffers();
            openDialog.Execute(DialogConstants.ConfirmationPopup, ConfirmationPopupParam
                .Create(
                    this._("TRADER|Too late"),
                    this._("TRADER|Somebody was quicker, or the offer was taken back. You keep your goods."))
                .SetShowCancel(false));
        });
    }

    protected override void Invalidate() => accepted.Clear();

    private void RequestStock() => MessageBus.SendBackendMessage(new RequestCityResourcesServiceGetResources());
}
