/*
 * Pairs the event's chests with the cards by position in SetupUI, then lets the subclass add its
 * own details through PostCardInit. A click looks up the chest's cost and hands it to
 * HandlePurchase; the subclass settles the payment and calls PrepareAndSendOpenCommand. That
 * method disables the cards and remembers the chest id, and OnAnswered enables them again when a
 * signal for the same chest arrives, whether the chest was opened or not.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Events.Shop;

/// <summary>Shows a card for each chest on sale. The player can make only one purchase at a time.</summary>
public abstract class AbstractEventShopContent : AbstractContent
{
    [Wired] private readonly AbstractEventShopCard[] productCards = [];

    [Inject] private readonly OpenChestCommand openChest = null!;

    private string waitingChestId = "";

    [field: Inject]
    protected ICurrencyEventDataProvider CurrencyEvent { get; private set; } = null!;

    [field: Inject]
    protected IChestsDataProvider Chests { get; private set; } = null!;

    [field: Inject]
    protected IPremiumHandler Premium { get; private set; } = null!;

    /// <summary>Finds the resources in a chest, so that the chest's card in the shop can show them.</summary>
    protected SimpleResourcesRewardReceiver RewardReceiver { get; } = new();

    protected override void SetupUI()
    {
        if (CurrencyEvent.GetActiveEventConfig() is null)
        {
            Close();
            return;
        }

        var chests = GetRelevantChestsConfigs();
        // Zip stops at the shorter list without an error, so the counts are compared first. With 4
        // chests and 3 cards, the fourth chest would simply not appear.
        if (chests.Count != productCards.Length)
        {
            ErrorTracking.RecordException(
                "CurrencyEventCurrencyOptionMismatch",
                $"Retrieved {chests.Count} from backend but the client only supports showing {productCards.Length}.");
            Close();
            return;
        }

        foreach (var (chest, card) in chests.Zip(productCards))
        {
            // A chest without a cost or a reward is reported and its card is not set up, but the
            // loop goes on and PostCardInit still receives that card.
            if (Chests.GetChestCost(chest.Id) is { } cost && Chests.GetChestReward(chest.Id) is { } reward)
                card.SetupUI(chest.Id, cost.Costs, RewardReceiver.ParseRewards(reward.Rewards), OnProductCardClicked);
            else
                ErrorTracking.RecordException("CostOrRewardsNotFound", $"Could not find costs or rewards for chest: {chest.Id}");
        }

        PostCardInit(productCards, chests);
    }

    /// <summary>
    /// Runs after the counts were found equal, so cards[i] belongs to chests[i].
    /// </summary>
    protected abstract void PostCardInit(IReadOnlyList<AbstractEventShopCard> cards, IReadOnlyList<ChestConfig> chests);

    /// <summary>The chests on sale, one for each card, in the order of the cards.</summary>
    protected abstract IReadOnlyList<ChestConfig> GetRelevantChestsConfigs();

    protected abstract void HandlePurchase(AbstractEventShopCard card, ChestCostConfig costs);

    protected void PrepareAndSendOpenCommand(AbstractEventShopCard card)
    {
        if (Chests.GetChest(card.ChestId) is not { } chest)
            return;
        Stage.Get<EventSystem>().IgnoreRepeatedClicks();
        // The id and the disabled state are set before the command runs, so that even an answer
        // raised during the call finds them in place and can enable the cards.
        waitingChestId = card.ChestId;
        SetCardsEnabledState(false);
        openChest.Execute(chest);
    }

    [Inject]
    private void Listen(ChestOpenedSignal opened, ChestNotOpenedSignal notOpened, SeasonalEventFinishedSignal finished)
    {
        Subscribe(opened, (chest, _) => OnAnswered(chest));
        Subscribe(notOpened, OnAnswered);
        Subscribe(finished, seasonalEvent =>
        {
            if (CurrencyEvent.IsCurrencyEvent(seasonalEvent))
                Close();
        });
    }

    private void OnAnswered(ChestConfig chest)
    {
        // Signals about other chests must not unlock the cards while this window's own request is
        // still open.
        if (chest.Id != waitingChestId)
            return;
        waitingChestId = "";
        SetCardsEnabledState(true);
    }

    private void OnProductCardClicked(AbstractEventShopCard card)
    {
        if (Chests.GetChestCost(card.ChestId) is { } costs)
        {
            HandlePurchase(card, costs);
            return;
        }

        ErrorTracking.RecordException(
            "CurrencyEventShopChestPriceNotFound", $"Could not find price for shop chest: {card.ChestId}");
        Close();
    }

    private void SetCardsEnabledState(bool isEnabled) =>
        Array.ForEach(productCards, card => card.SetButtonEnabledState(isEnabled));
}
