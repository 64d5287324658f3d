/*
 * Shows one in-game offer as a row with its reward, price, discount, availability and buy button.
 * Setup sets each of these anew, switches the optional parts both on and off and overwrites the
 * click listener, so a row can be given another offer without keeping traces of the last one. A
 * click passes the price to the premium handler, with the purchase command as a callback.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Shop.Offers;

public sealed class InGameShopOfferItemMediator : Component
{
    private const string ITEM_AVAILABLE_TEXT = "1/1", ITEM_UNAVAILABLE_TEXT = "0/1";

    [Wired] private readonly RewardView rewardView = null!;
    [Wired] private readonly ButtonComponent buyButton = null!;
    [Wired] private readonly Node originalPrice = null!, discountBadge = null!, availability = null!;
    [Wired] private readonly Text originalPriceText = null!, discountText = null!, availabilityText = null!;

    [Wired] private readonly Image background = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly BuyInGameOfferCommand buy = null!;

    public void Setup(IInGameOffer offer, IRewardInfo reward)
    {
        // Only reports the mismatch; the row is still filled and shown.
        if (offer.IsLimited && offer.PurchaseCount > offer.PurchaseLimit)
        {
            ErrorTracking.RecordException(
                "MorePurchasesThanLimitReceived", $"Received count {offer.PurchaseCount} and limit {offer.PurchaseLimit}");
        }

        rewardView.SetReward(reward);
        rewardView.SetTooltip(reward.RewardTooltipConfig);
        background.Sprite = settings.GetRarityDefinition(offer.Reward.RewardRarity())?.Banner;
        // The old price and the badge appear together, and only with a discount above 0. Their
        // texts are set in either case, but stay unseen without one.
        originalPrice.SetActive(offer.DiscountPercentage > 0);
        discountBadge.SetActive(offer.DiscountPercentage > 0);
        originalPriceText.Text = offer.FullPrice.ToString();
        discountText.Text = $"-{offer.DiscountPercentage}%";
        availability.SetActive(offer.IsLimited);
        // Shows what is left of the limit: a limit of 5 with 2 purchases gives "3/5". If both
        // numbers are 0, there is nothing to count, so CanPurchase chooses between "1/1" and
        // "0/1".
        availabilityText.Text = offer switch
        {
            { PurchaseCount: 0, PurchaseLimit: 0 } => offer.CanPurchase ? ITEM_AVAILABLE_TEXT : ITEM_UNAVAILABLE_TEXT,
            _ => $"{offer.PurchaseLimit - offer.PurchaseCount}/{offer.PurchaseLimit}",
        };
        buyButton.SetText(offer.DiscountedPrice.ToString());
        // Depends on CanPurchase alone; the limit and the count affect only the text above.
        buyButton.SetButtonActive(offer.CanPurchase);
        // Spends the same discounted price that the button shows. The purchase is requested only
        // when the handler runs the callback, not by the click itself.
        buyButton.OverwriteOnClickListener(() => premium.Spend(offer.DiscountedPrice, () => buy.Execute(offer.Id)));
    }
}
