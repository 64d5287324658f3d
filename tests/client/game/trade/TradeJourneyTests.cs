using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Trade;
using Tessary.Client.Game.Trade.Merchants;
using Tessary.World;
using Tessary.World.Features;
using Resource = Tessary.Client.Game.Resources.Resource;

namespace Tessary.Client.Tests.Game;

/// <summary>Trades with neighbours, the wholesaler and merchants, with the mouse and in a real world.</summary>
public sealed class TradeJourneyTests : IDisposable
{
    private static readonly ResourceType Marble = ResourceType.MARBLE, Steel = ResourceType.STEEL;

    private readonly Mayor mayor = new(StartingWorld.Advanced);

    public TradeJourneyTests() => mayor.CloseGreetings();

    private TestClient Client => mayor.Client;

    private ITradeModelDataProvider Trades => mayor.Get<ITradeModelDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void What_was_traded_and_offered_is_there_after_a_restart()
    {
        Open(DialogConstants.TabTraderOffers);
        Client.RunUntil(() => Trades.GetOtherPlayersOffers().Count > 0);
        Client.Host.RunFor(0.5);
        var accepted = Trades.GetOtherPlayersOffers().Count;
        mayor.Player.Click("acceptButton");
        mayor.Player.Click("acceptButton");
        Assert.Equal(accepted - 2, Trades.GetOtherPlayersOffers().Count);
        Client.RunUntil(() => mayor.Faults.Seen("TradeService.acceptPlayerTrade") > 0);

        Open(DialogConstants.TabTraderCreateOffer);
        Post(Marble, Steel, 50);
        Client.RunUntil(() => Trades.GetOwnOffers().Count == 1);

        Open(DialogConstants.TabTraderWholeseller);
        Client.RunUntil(() => Trades.GetNPCOffers().Count > 6);
        var (page, count) = (Client.Find<PageView>(), Trades.GetNPCOffers().Count);
        mayor.Player.Click("nextButton");
        Client.RunUntil(() => page is { CurrentPage: 1, IsMoving: false });
        mayor.Player.Click("previousButton");
        Client.RunUntil(() => page is { CurrentPage: 0, IsMoving: false });
        var cards = Client.Stage.Scenes.FindAll<WholesaleCardMediator>().ToList();
        var bought = cards.FindIndex(card => card.Node.GetInChildren<Button>()!.IsInteractable);
        var offers = Trades.GetNPCOffers().ToList();
        offers.RemoveAt(bought);
        Client.Host.Click(cards[bought].Node.GetInChildren<Button>()!.Node);
        Client.RunUntil(() => Trades.GetNPCOffers().Count == count - 1);
        Client.Host.Tap(Client.Stage.Get<InputState>().Hover!.Value);
        Client.Host.RunFor(2);
        Assert.Equal(
            offers.Select(offer => $"{offer.OfferedResource.AsFormattedAmount()} {StockOf(offer)}"),
            cards.Where(card => card.Node.ActiveSelf).Select(card => $"{AmountOn(card)} {AmountOn(card, "stock")}"));

        mayor.CloseGreetings();
        var stock = Stock();
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        Assert.Equal(stock, Stock());
        mayor.CloseGreetings();
        Open(DialogConstants.TabTraderMyOffers);
        Client.RunUntil(() => Trades.GetOwnOffers().Count == 1);
        mayor.Player.Click("deleteButton");
        Client.RunUntil(() => mayor.Has(Marble) == stock[Marble] + 50);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_double_click_posts_one_offer()
    {
        Open(DialogConstants.TabTraderCreateOffer);
        var marble = mayor.Has(Marble);
        Post(Marble, Steel, 50);
        Client.Host.RunFor(0.2);
        Client.Host.Tap(Client.Stage.Get<InputState>().Hover!.Value);
        Client.Host.RunFor(2);

        Assert.Equal((1, marble - 50), (Trades.GetOwnOffers().Count, mayor.Has(Marble)));
        mayor.Player.Click("confirmButton");
        Client.RunUntil(() => Trades.GetOwnOffers().Count == 2);
    }

    [Fact]
    public void A_merchant_is_hired_trades_and_is_hurried()
    {
        Open(DialogConstants.TabMerchant);
        var merchants = mayor.Get<IMerchantsModelDataProvider>();
        mayor.Player.Click("hireResourceCostButton");
        Client.RunUntil(() => State() == MerchantState.Ready);
        mayor.Player.Click("tradeButton");
        mayor.Player.See(DialogConstants.MerchantCreateOffer);
        var (marble, steel) = (mayor.Has(Marble), mayor.Has(Steel));
        Choose(Marble, "offerSlot");
        Choose(Steel, "demandSlot");

        mayor.Player.Click("confirmButton");

        Client.RunUntil(() => State() == MerchantState.Trade_Active);
        Client.RunUntil(() => mayor.Has(Marble) < marble);
        Assert.Equal(marble - mayor.Has(Marble), mayor.Has(Steel) - steel);
        mayor.Player.See(DialogConstants.CityEntityTrader);
        var diamonds = mayor.Has(ResourceType.PREMIUM);
        mayor.Player.Click("timeReductionPremiumButton");
        mayor.Player.Click("acceptButton");
        Client.RunUntil(() => State() == MerchantState.Ready);
        Client.RunUntil(() => mayor.Has(ResourceType.PREMIUM) < diamonds);
        Assert.Empty(Client.Problems);

        MerchantState? State() => merchants.GetMerchants().FirstOrDefault()?.State;
    }

    [Fact]
    public void The_open_list_follows_the_others_and_who_comes_too_late_hears_it()
    {
        Open(DialogConstants.TabTraderOffers);
        Client.RunUntil(() => Trades.GetOtherPlayersOffers().Count > 0);
        var marble = mayor.Has(Marble);
        var id = Offer(Marble, Steel, 10);
        Client.RunUntil(() => Trades.GetOtherPlayersOffers().Any(each => each.Id == id));
        var offer = Trades.GetOtherPlayersOffers().First(each => each.Id == id);

        Visit(turn => turn.Shared<Bazaar>().Offers.Remove(id));
        mayor.Get<AcceptTradeCommand>().Execute(offer);

        Client.RunUntil(() => mayor.Player.Reads("Too late"));
        Client.RunUntil(() => mayor.Has(Marble) == marble && Trades.GetOtherPlayersOffers().All(each => each.Id != id));
    }

    [Fact]
    public void News_leave_the_list_and_a_typed_number_alone_but_a_filter_shows_the_list_from_its_start()
    {
        Open(DialogConstants.TabTraderOffers);
        Client.RunUntil(() => Trades.GetOtherPlayersOffers().Count > 10);
        var list = Client.Find<TradeOffersTabMediator>().Node.GetInChildren<ScrollView>()!;
        list.VerticalNormalizedPosition = 0.5f;
        Client.Host.RunFor(0.5);
        var place = list.Content.AnchoredPosition;
        var id = Offer(Marble, Steel, 10);
        Client.RunUntil(() => Trades.GetOtherPlayersOffers().Any(each => each.Id == id));
        Client.Host.RunFor(0.5);
        Assert.Equal(place, list.Content.AnchoredPosition);
        mayor.Player.Click("withoutFee");
        Client.Host.RunFor(0.5);
        Assert.Equal(Vector2.Zero, list.Content.AnchoredPosition);

        Open(DialogConstants.TabTraderCreateOffer);
        Post(Marble, Steel, 50);
        Client.RunUntil(() => Trades.GetOwnOffers().Count == 1);
        mayor.Player.Type("offerAmount", 25);
        Visit(turn => turn.Shared<Bazaar>().Offers.Remove(Trades.GetOwnOffers()[0].Id));
        Client.RunUntil(() => Trades.GetOwnOffers().Count == 0);

        Assert.Equal("25", Client.Find<CreateOfferTraderMediator>().Node.GetInChildren<InputField>()!.Text);
        mayor.Player.Click("confirmButton");
        Client.RunUntil(() => Trades.GetOwnOffers().Count == 1);
        Assert.Equal(25, Trades.GetOwnOffers()[0].OfferedResource.Value);
    }

    [Fact]
    public void Goods_from_a_trade_can_be_offered_at_once()
    {
        Open(DialogConstants.TabTraderOffers);
        Client.RunUntil(() => Trades.GetOtherPlayersOffers().Count > 0);
        var id = Offer(Marble, Steel, 10);
        Client.RunUntil(() => Trades.GetOtherPlayersOffers().Any(each => each.Id == id));

        mayor.Get<AcceptTradeCommand>().Execute(Trades.GetOtherPlayersOffers().First(each => each.Id == id));
        var all = mayor.Has(Marble);
        mayor.Get<CreateOfferCommand>().Execute(new Resource(Marble, all), new Resource(Steel, all));

        Client.RunUntil(() => Trades.GetOwnOffers().Count == 1);
        Assert.Equal(0, mayor.Has(Marble));
    }

    [Fact]
    public void A_merchant_who_is_back_can_trade_without_being_asked_for_again()
    {
        Open(DialogConstants.TabMerchant);
        mayor.Player.Click("hireResourceCostButton");
        var merchants = mayor.Get<IMerchantsModelDataProvider>();
        Client.RunUntil(() => merchants.GetMerchants().FirstOrDefault()?.State == MerchantState.Ready);
        Visit(turn => turn.City.Merchants[0].BusyUntil = turn.Now + 600);
        Client.RunUntil(() => merchants.GetMerchants()[0].State == MerchantState.Trade_Active);
        mayor.Wait(603);
        Client.RunUntil(() => merchants.GetMerchants()[0].State == MerchantState.Ready);
    }

    [Fact]
    public void What_the_trader_refuses_leaves_the_true_stock_and_a_window_that_can_be_used()
    {
        var refusal = new SoftGameExceptionVO { title = "No", message = "No." };
        mayor.Get<CreateOfferCommand>().Execute(new Resource(Marble, 10), new Resource(Steel, 10));
        Client.RunUntil(() => Trades.GetOwnOffers().Count == 1);
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        var marble = mayor.Has(Marble);
        Open(DialogConstants.TabTraderCreateOffer);
        mayor.Faults.Refuse("TradeService.createTrade", refusal);

        Post(Marble, Steel, 50);

        mayor.Player.Click("buttonComponent");
        mayor.Player.See(DialogConstants.CityEntityTrader);
        Client.RunUntil(() => mayor.Has(Marble) == marble && mayor.Player.CanUse("confirmButton"));
        Client.Host.RunFor(0.5);
        Assert.Single(Trades.GetOwnOffers());
        Assert.Equal(0, Client.Stage.Scenes.FindAll<CanvasGroup>().First(group => group.Node.Name == "note").Alpha);

        Open(DialogConstants.TabTraderWholeseller);
        mayor.Faults.Refuse("TradeService.acceptNpcOffer", refusal);
        Client.RunUntil(() => Trades.GetNPCOffers().Count > 0);
        mayor.Player.Click("button");
        mayor.Player.Click("buttonComponent");
        mayor.Player.See(DialogConstants.CityEntityTrader);
        Client.RunUntil(() => mayor.Player.CanUse("button"));
    }

    private void Visit(Action<Tessary.World.Game.Turn> act) =>
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
    {
        act(turn);
        turn.Players.TellEverybody();
    });

    /// <summary>In the name of a neighbour, at a fair price and without a fee.</summary>
    private int Offer(ResourceType gives, ResourceType wants, int amount)
    {
        var id = 0;
        Visit(turn => id = turn.Shared<Bazaar>().Add(new Offer
        {
            Seller = Locals.IdAt(0),
            Gives = gives.GetName(),
            GivesAmount = amount,
            Wants = wants.GetName(),
            WantsAmount = amount,
            Until = turn.Now + 3600,
        }).Id);
        return id;
    }

    private string StockOf(TradeOffer offer) => $"You have {mayor.Has(offer.OfferedResource.Type).AsFormattedAmount()}";

    private static string AmountOn(WholesaleCardMediator card, string text = "amount") =>
        card.Node.GetAllInChildren<Text>().Find(each => each.Node.Name == text)!.Text;

    private void Open(Dialog tab)
    {
        mayor.CloseGreetings();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.CityEntityTrader, mayor.City.GetTrader()!, tab);
        mayor.Player.See(DialogConstants.CityEntityTrader);
    }

    private void Post(ResourceType offer, ResourceType demand, int amount)
    {
        Choose(offer, "offerSlot");
        Choose(demand, "demandSlot");
        mayor.Player.Type("offerAmount", amount);
        mayor.Player.Click("confirmButton");
    }

    /// <summary>Clicks the slot, and then the good in the window that opens.</summary>
    private void Choose(ResourceType good, string slot)
    {
        Client.Host.Click(Client.Stage.Scenes.FindAll<TradingResourceSlotView>().First(view => view.Node.Name == slot)
            .Node.GetInChildren<SimpleButtonComponent>()!.Node);
        Client.RunUntil(
            () => mayor.Player.Window is { FinishedAnimating: true } window && window.Dialog.Name.Contains("GoodSelection"));
        var index = mayor.Get<IResourceModelDataProvider>().GetResourceSet(ResourceSetId.BASIC_GOODS).ToList().IndexOf(good);
        Client.Host.Click(Client.Stage.Scenes.FindAll<GoodsButtonComponent>().ElementAt(index).Node);
        Client.RunUntil(
            () => mayor.Player.Window is { FinishedAnimating: true } window && !window.Dialog.Name.Contains("GoodSelection"));
    }

    private Dictionary<ResourceType, int> Stock() =>
        mayor.Get<IResourceModelDataProvider>().GetResourceSet(ResourceSetId.BASIC_GOODS).ToDictionary(good => good, mayor.Has);
}
