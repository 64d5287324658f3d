/*
 * Builds the cards of one shop group and ties their buy buttons to the state of the payment. Setup
 * discards the old cards, creates a front and possibly a back for each product, and connects their
 * clicks to OnBuyClick. A click disables the cards and starts the purchase; the signal that hides
 * the waiting screen enables them again. A separate countdown shows how long the group's offer
 * lasts.
 */
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Rewards.Gifts;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>The front and the back of a product's card.</summary>
public sealed class FrontBackCardMediator : Component
{
    [Wired] private readonly AbstractProductCard frontCard = null!;
    [Wired] private readonly AbstractProductCard? backCard;

    /// <summary>
    /// The back is optional, so callers get one or two cards and no null.
    /// </summary>
    public IEnumerable<AbstractProductCard> Cards => backCard is null ? [frontCard] : [frontCard, backCard];
}

/// <summary>Shows the products of one group as cards. The products can't be bought while the store is busy.</summary>
public sealed class CashShopGroupMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text headline = null!, subtitle = null!, countdown = null!;
    [Wired] private readonly Node cardContainer = null!, timerContainer = null!;
    [Wired] private readonly Template bundleCard = null!, packageCard = null!, giftCard = null!, seasonPassCard = null!;

    [Inject] private readonly PremiumShopBuyProductCommand buyProduct = null!;
    [Inject] private readonly IPremiumShopModelDataProvider model = null!;
    [Inject] private readonly IGiftModelDataProvider gift = null!;
    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    private readonly CountDownTimer timer = new();
    /// <summary>
    /// Contains fronts and backs, the gift's included, so that SetProductsEnabled reaches them all.
    /// </summary>
    private readonly List<AbstractProductCard> cards = [];

    public void Setup(ICashShopGroup group)
    {
        headline.Text = group.TabTitle;
        subtitle.Text = group.Title;
        cardContainer.RemoveAllChildren();
        // Otherwise SetProductsEnabled would go on updating cards that were just removed from the
        // container.
        cards.Clear();
        foreach (var product in group.Products)
        {
            // Both sides get the product and the handler, so it can be bought from either.
            foreach (var card in AddCard(CardFor(group)))
            {
                card.UpdateData(product);
                card.OnBuyClickEvent += OnBuyClick;
            }
        }

        // The gift comes last and gets neither a product nor the buy handler.
        if (HasGift(group, model, gift))
            AddCard(giftCard);
        // Cards built while the store is busy have missed the waiting signal, so they need the
        // current state here.
        SetProductsEnabled(!model.ShouldShowLoadingBlocker);
        UpdateTimer(group.GetAnyRemainingTimeForCountdown());
    }

    /// <summary>
    /// CashShopGroupScrollViewAdapter uses the same check to add one card to the group's width. If
    /// the two differed, the width would not match the cards.
    /// </summary>
    internal static bool HasGift(ICashShopGroup group, IPremiumShopModelDataProvider model, IGiftModelDataProvider gift) =>
        group == model.GetGiftCashShopGroup() && gift.ShouldDisplayDailyGift();

    protected override void OnDestroy()
    {
        timer.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(
        PaymentShowWaitingScreenCallbackTriggeredSignal waiting, PaymentHideWaitingScreenCallbackTriggeredSignal done)
    {
        Subscribe(waiting, () => SetProductsEnabled(false));
        Subscribe(done, () => SetProductsEnabled(true));
    }

    /// <summary>
    /// The season pass is checked first, so its sale gets its own card even in a group of type
    /// PACKAGES.
    /// </summary>
    private Template CardFor(ICashShopGroup group) =>
        seasonPass.IsCurrentSale(group.OfferId) ? seasonPassCard
        : group.Type == CashShopGroupType.PACKAGES ? packageCard
        : bundleCard;

    private IEnumerable<AbstractProductCard> AddCard(Template template)
    {
        var pair = Container.Instantiate<FrontBackCardMediator>(template, cardContainer);
        cards.AddRange(pair.Cards);
        return pair.Cards;
    }

    private void OnBuyClick(ICashShopBrixProduct product)
    {
        // Comes before the purchase, so that a done signal fired while the command runs is not
        // undone afterwards.
        SetProductsEnabled(false);
        buyProduct.Execute(product);
    }

    private void SetProductsEnabled(bool value) => cards.ForEach(card => card.UpdateButtonState(value));

    private void UpdateTimer(float seconds)
    {
        // The view may still be counting down for the group it showed before.
        timer.Stop();
        timerContainer.SetActive(seconds > 0);
        if (seconds > 0)
            timer.Start(
                seconds, left => countdown.Text = TimeFormatting.GetRunningTimeDisplay(left),
                () => timerContainer.SetActive(false));
    }
}
