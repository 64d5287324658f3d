using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Scrolling;

namespace Tessary.Client.Game.Trade;

/// <summary>The tab with the wholesaler's offers. New offers appear when the countdown ends.</summary>
public sealed class TradeNPCOffersTabMediator : AbstractContent
{
    private const int DISABLE_CARDS_TIME = 3, REQUEST_NPC_OFFERS_TIME = 0;

    [Wired] private readonly Text countdown = null!;
    [Wired] private readonly PageView pages = null!;
    [Wired] private readonly PageTurner turner = null!;
    [Wired] private readonly Node spinner = null!;
    [Wired] private readonly Template pageTemplate = null!;

    [Inject] private readonly ITradeModelDataProvider trades = null!;
    [Inject] private readonly RequestNPCOffersCommand requestOffers = null!;
    [Inject] private readonly RequestAcceptNPCOfferCommand acceptOffer = null!;

    private readonly List<WholesaleCardMediator> cards = [];

    private DelayedCall? tick;
    private bool isLoading = true;

    protected override void SetupUI()
    {
        spinner.SetActive(true);
        requestOffers.Execute();
        tick = GameClock.OneSecondCall(OnTick);
        ShowCountdown();
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(tick);
        base.OnDestroy();
    }

    [Inject]
    private void Listen(NPCTradeOffersUpdatedSignal updated) => Subscribe(updated, ShowOffers);

    private void ShowOffers()
    {
        isLoading = false;
        var offers = trades.GetNPCOffers();
        while (cards.Count < offers.Count)
            AddPage();
        for (var i = 0; i < cards.Count; i++)
        {
            cards[i].Node.SetActive(i < offers.Count);
            if (i < offers.Count)
                cards[i].UpdateView(offers[i]);
        }

        // Hides pages without cards, so that the player can't turn to them.
        foreach (var page in cards.GroupBy(card => card.Node.Parent!))
            page.Key.SetActive(page.Any(card => card.Node.ActiveSelf));
        turner.Refresh();
        ShowCountdown();
        spinner.SetActive(false);
    }

    private void AddPage()
    {
        var page = Container.Instantiate(pageTemplate, pages.Content);
        foreach (var card in page.Children.Select(child => child.Require<WholesaleCardMediator>()))
        {
            card.SetButtonAction(id =>
            {
                // The next offer moves up to this card. A double-click must not buy it.
                Stage.Get<EventSystem>().IgnoreRepeatedClicks();
                spinner.SetActive(true);
                acceptOffer.Execute(id);
            });
            cards.Add(card);
        }
    }

    private void OnTick()
    {
        if (isLoading)
            return;
        ShowCountdown();
        var seconds = trades.GetNPCOffersRemainingTime();
        if (seconds <= DISABLE_CARDS_TIME)
            cards.ForEach(card => card.SetState(false));
        if (seconds > REQUEST_NPC_OFFERS_TIME)
            return;
        isLoading = true;
        requestOffers.Execute();
        ShowCountdown();
    }

    private void ShowCountdown() =>
        countdown.Text = isLoading ? "" : TimeFormatting.GetRunningTimeDisplay(trades.GetNPCOffersRemainingTime());
}
