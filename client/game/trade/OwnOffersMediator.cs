using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <summary>Lists the player's own offers. The player can cancel each of them.</summary>
public sealed class OwnOffersMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly Node spinner = null!, empty = null!;

    [Inject] private readonly ITradeModelDataProvider trades = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly RequestOwnTradeOffersCommand requestOffers = null!;
    [Inject] private readonly DeleteOwnOfferCommand deleteOffer = null!;

    private OfferAdapter adapter = null!;

    protected override void SetupUI()
    {
        list.SetAdapter(adapter = new OfferAdapter(this));
        empty.SetActive(false);
        spinner.SetActive(trades.GetOwnOffers().Count == 0);
        adapter.UpdateData(trades.GetOwnOffers());
        requestOffers.Execute();
    }

    [Inject]
    private void Listen(OwnTradeOffersUpdatedSignal updated) => Subscribe(updated, offers =>
    {
        adapter.UpdateData(offers);
        empty.SetActive(offers.Count == 0);
        spinner.SetActive(false);
    });

    private sealed class OfferAdapter(OwnOffersMediator tab)
        : AbstractTemplateBasedViewAdapter<TradeOffer, OwnOfferRowView>(tab.rowTemplate, null)
    {
        protected override Node InstantiateObject(Template rowTemplate, int viewType) =>
            tab.Container.Instantiate(rowTemplate, null);

        protected override void SetViewData(OwnOfferRowView view, TradeOffer offer) => view.Show(
            tab.infos.CreateResourceInfoForResource(offer.OfferedResource),
            tab.infos.CreateResourceInfoForResource(offer.RequestedResource), tab.trades.GetStarsForOffer(offer),
            () => tab.deleteOffer.Execute(offer.Id));
    }
}
