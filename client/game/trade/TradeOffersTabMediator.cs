using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Trade;

/// <summary>Lists the other players' offers, starting with the best. The player can filter the list.</summary>
public sealed class TradeOffersTabMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template rowTemplate = null!, flyingIcon = null!;
    [Wired] private readonly Node spinner = null!;
    [Wired] private readonly Text empty = null!;
    [Wired] private readonly Dropdown offeredGood = null!, demandedGood = null!;
    [Wired] private readonly Toggle withoutFee = null!, onlyFellowship = null!;

    [Inject] private readonly ITradeModelDataProvider trades = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IOwnGuildDataProvider guild = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly RequestTradeOffersCommand requestOffers = null!;
    [Inject] private readonly RequestNPCOffersCommand requestWholesaler = null!;
    [Inject] private readonly AcceptTradeCommand acceptTrade = null!;
    [Inject] private readonly TradeOfferAcceptedSignal.Trigger accepted = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;

    private IReadOnlyList<TradeOffer>? currentOffers;
    private IReadOnlyList<ResourceType> tradeGoods = [];
    private OfferAdapter adapter = null!;

    protected override void SetupUI()
    {
        tradeGoods = trades.GetFilterableResources();
        foreach (var filter in (Dropdown[])[offeredGood, demandedGood])
        {
            filter.Options =
                [this._("Any"), .. tradeGoods.Select(good => resources.GetResourceConfiguration(good)?.Name ?? good.GetName())];
            filter.Pictures = [null, .. tradeGoods.Select(sprites.GetSpriteForResource)];
            filter.ValueChanged += _ => ShowFromStart();
        }

        foreach (var toggle in (Toggle[])[withoutFee, onlyFellowship])
            toggle.ValueChanged += _ => ShowFromStart();
        onlyFellowship.Node.SetActive(guild.IsInGuild);
        list.SetAdapter(adapter = new OfferAdapter(this));
        LoadOffers();
        requestWholesaler.Execute();
    }

    [Inject]
    private void Listen(
        TradeOffersUpdatedSignal updated, ResourcesUpdateSignal stockChanged, AppEnteredForegroundSignal enteredForeground)
    {
        Subscribe(updated, offers =>
        {
            currentOffers = offers;
            spinner.SetActive(false);
            ShowOffers();
        });
        Subscribe(stockChanged, _ =>
        {
            if (currentOffers is not null)
                ShowOffers();
        });
        Subscribe(enteredForeground, LoadOffers);
    }

    private void LoadOffers()
    {
        spinner.SetActive(true);
        requestOffers.Execute();
    }

    private void ShowFromStart()
    {
        ShowOffers();
        list.SetToStart();
    }

    private void ShowOffers()
    {
        var shown = (currentOffers ?? []).Where(offer =>
                Passes(offeredGood, offer.OfferedResource) && Passes(demandedGood, offer.RequestedResource)
                && !(withoutFee.IsOn && offer.NeedsExtraFee)
                && (!onlyFellowship.IsOn || guild.GetGuildMember(offer.OfferingPlayer?.Id ?? 0) is not null))
            .OrderDescending(new TradeOfferComparer(trades, resources)).ToList();
        adapter.UpdateData(shown);
        empty.Node.SetActive(currentOffers is not null && shown.Count == 0);
    }

    private bool Passes(Dropdown filter, Resource good) => filter.Value == 0 || tradeGoods[filter.Value - 1] == good.Type;

    private void Accept(TradeOffer offer, Node start)
    {
        fly.Execute(new UIFlyingBlimpParameter(flyingIcon, start)
        {
            IconSprite = sprites.GetSpriteForResource(offer.OfferedResource.Type),
            BlimpText = offer.OfferedResource.AsFormattedAmount(),
        });
        accepted.Fire();
        acceptTrade.Execute(offer);
    }

    private sealed class OfferAdapter(TradeOffersTabMediator tab)
        : AbstractTemplateBasedViewAdapter<TradeOffer, TradeOfferRowMediator>(tab.rowTemplate, null)
    {
        protected override Node InstantiateObject(Template rowTemplate, int viewType) =>
            tab.Container.Instantiate(rowTemplate, null);

        protected override void SetViewData(TradeOfferRowMediator view, TradeOffer offer)
        {
            view.UpdateRowData(
                tab.infos.CreateResourceInfoForResource(offer.OfferedResource),
                tab.infos.CreateResourceInfoForResource(offer.Costs),
                offer.OfferingPlayer?.Name, tab.trades.GetStarsForOffer(offer), offer.NeedsExtraFee, offer.IsNewMerchantTrade,
                () => tab.Accept(offer, view.GetOfferViewPosition()), tab.resources.HasEnoughResourceFor(offer.Costs),
                tab.portraits.GetPlayerPortrait(offer.OfferingPlayer?.Avatar));
            view.UpdateStock(
                tab.resources.GetResourceByType(offer.OfferedResource.Type),
                tab.resources.GetResourceByType(offer.RequestedResource.Type));
        }
    }
}
