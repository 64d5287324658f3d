/*
 * Offers the active event's currency options as chests and marks how much better each pack is than
 * the first. The chest is opened from the callback passed to Premium.Spend, and PostCardInit fills
 * the badges from the ratio of currency to price.
 */
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Shop;

/// <summary>Sells the event's currency for diamonds.</summary>
public sealed class CurrencyEventShopContent : AbstractEventShopContent
{
    protected override IReadOnlyList<ChestConfig> GetRelevantChestsConfigs() => CurrencyEvent.GetCurrencyOptions();

    protected override void HandlePurchase(AbstractEventShopCard card, ChestCostConfig costs) => Premium.Spend(
        costs.Costs.GetValueFor(ResourceType.PREMIUM),
        () =>
        {
            card.PlayPurchaseEffect();
            PrepareAndSendOpenCommand(card);
        });

    protected override void PostCardInit(IReadOnlyList<AbstractEventShopCard> cards, IReadOnlyList<ChestConfig> chests)
    {
        var first = CalculateCostToRewardRatio(chests[0]);
        if (first == 0)
        {
            ErrorTracking.RecordException("BasicDiscountRatioIsZero", "Unable to calculate discount because basic ratio is 0.");
            return;
        }

        // If the first pack gives 100 for 50 (ratio 2) and this one 300 for 120 (ratio 2.5), the
        // badge shows 25. A worse ratio gives a negative number, which SetDiscount hides.
        foreach (var (card, chest) in cards.Zip(chests).Skip(1))
            (card as CurrencyEventShopCard)?.SetDiscount((int)MathF.Floor((CalculateCostToRewardRatio(chest) / first - 1) * 100));
    }

    /// <summary>
    /// Returns 0 if the price is missing or not positive, or if there is no reward, so the division
    /// never meets a zero price. The cast comes before the division and keeps the fraction.
    /// </summary>
    private float CalculateCostToRewardRatio(ChestConfig chest) =>
        Chests.GetChestPremiumCost(chest) is > 0 and var price && Chests.GetChestReward(chest.Id) is { } reward
            ? (float)RewardReceiver.ParseRewards(reward.Rewards).GetValueFor(ResourceType.EVENT_CURRENCY) / price
            : 0;
}
