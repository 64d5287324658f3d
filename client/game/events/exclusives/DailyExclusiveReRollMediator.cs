/*
 * Runs the button that exchanges the daily exclusive reward, together with its charge counter.
 * Resource updates refresh the counter, and event updates decide whether the button is allowed and
 * start a countdown that switches it off. A press works out whether a charge or diamonds pay, and
 * opens a confirmation dialog. The exchange itself is the opening of a special chest, which
 * happens only when the dialog calls back.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Exclusives;

/// <summary>Lets the player exchange today's exclusive reward for another, until shortly before the day ends.</summary>
public sealed class DailyExclusiveReRollMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// Starts of chest ids; the active event's SubType is appended. A SubType of "winter" would
    /// give "episodic_reward_reroll_charge_chest_winter".
    /// </summary>
    private const string REROLL_CHEST_ID_BASE = "episodic_reward_reroll_charge_chest_",
        PREMIUM_REROLL_CHEST_ID_BASE = "episodic_reward_reroll_charge_premium_chest_";
    /// <summary>
    /// In seconds: the exchange ends two minutes before the episode does.
    /// </summary>
    private const int TIME_BEFORE_REROLL_FORBIDDEN = 120;

    [Wired] private readonly ConfiguredTooltip? dailyExclusiveReRollTooltip;
    [Wired] private readonly TextTooltip dailyExclusiveReRollDeactivatedTooltip = null!;
    [Wired] private readonly ButtonComponent dailyExclusiveReRollButton = null!;
    [Wired] private readonly Text dailyExclusiveReRollCounter = null!;
    [Wired] private readonly Node dailyExclusiveReRollContainer = null!;

    [Inject] private readonly OpenChestCommand openChest = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private readonly CountDownTimer deactivation = new();

    private int Charges => resources.GetResourceByType(ResourceType.EPISODIC_REWARD_REROLL_CHARGE);

    /// <summary>
    /// Null if no cap is known for the charges, which UpdateCharges records.
    /// </summary>
    private int? MostCharges => resources.GetCapForResource(ResourceType.EPISODIC_REWARD_REROLL_CHARGE)?.Value;

    /// <summary>
    /// With 600 seconds left in the episode this is 480. With 120 or fewer left it is 0 or
    /// negative, and without an episode it is -120; these all count as forbidden.
    /// </summary>
    private int TimeUntilForbidden => (currencyEvent.GetActiveEventEpisode()?.RemainingTime ?? 0) - TIME_BEFORE_REROLL_FORBIDDEN;

    protected override void OnStart()
    {
        dailyExclusiveReRollButton.OverwriteOnClickListener(OnReRollPressed);
        // The currency's name becomes the tooltip's parameter. Without a name the tooltip gets no
        // config.
        if (currencyEvent.GetEventCurrencyName(ResourceType.EVENT_PAYBACK) is { } payback)
        {
            dailyExclusiveReRollTooltip?.SetTooltipConfig(
                new TooltipConfig<string>(payback, DialogConstants.DailyExclusiveRerollTooltip));
        }

        dailyExclusiveReRollDeactivatedTooltip.SetParam(this._("Please try again later"));
        // The signals only tell of later changes, so the first state has to be set here.
        UpdateCharges();
        UpdateReRollButton();
    }

    protected override void OnDestroy()
    {
        deactivation.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated, SeasonalEventsUpdatedSignal eventsUpdated)
    {
        Subscribe(resourcesUpdated, _ => UpdateCharges());
        Subscribe(eventsUpdated, UpdateReRollButton);
    }

    private void UpdateCharges()
    {
        // Outside an event the counter is left alone, and a missing cap is not recorded as an
        // error.
        if (!currencyEvent.IsEventActive())
            return;
        if (MostCharges is { } cap)
        {
            dailyExclusiveReRollCounter.Text = $"{Charges} / {cap}";
            return;
        }

        dailyExclusiveReRollContainer.SetActive(false);
        ErrorTracking.RecordException(
            "EpisodicReRollChargesMissing", $"Could not set up re roll. reRollCharges '{Charges}' or reRollChargeCap '' null");
    }

    private void UpdateReRollButton()
    {
        if (!currencyEvent.IsEventActive())
            return;
        var hasEpisode = currencyEvent.GetActiveEventEpisode() is not null;
        dailyExclusiveReRollContainer.SetActive(hasEpisode);
        if (!hasEpisode)
        {
            ErrorTracking.RecordException("EpisodicPropertyMissing", "Could not set up re roll. episodeBasedProperty null");
            return;
        }

        SetAllowed(TimeUntilForbidden > 0);
        // The countdown turns the button off at the right moment even if no further event update
        // arrives. It is started only for a positive time.
        if (TimeUntilForbidden > 0)
            deactivation.Start(TimeUntilForbidden, null, () => SetAllowed(false));
    }

    /// <summary>
    /// Keeps button and tooltip opposite: the tooltip that asks to try later is there only while
    /// the button is inactive.
    /// </summary>
    private void SetAllowed(bool isAllowed)
    {
        dailyExclusiveReRollDeactivatedTooltip.Node.SetActive(!isAllowed);
        dailyExclusiveReRollButton.SetButtonActive(isAllowed);
    }

    private void OnReRollPressed()
    {
        // Only a missing event ends here, because "var theme" also matches a SubType that is null.
        if (currencyEvent.GetActiveEvent() is not { SubType: var theme })
        {
            ErrorTracking.RecordException("ReRollTriggeredWithoutActiveEvent", "active event is null. Cannot reroll daily");
            return;
        }

        // Without the cost of the charge chest it cannot be told whether the player's charges
        // suffice. CostOf has already recorded the problem.
        if (CostOf(REROLL_CHEST_ID_BASE + theme) is not { } charge)
            return;
        var premium = currencyEvent.GetActiveEventEpisode()?.ReRollPremiumCosts ?? 0;
        // Charges go first, even if diamonds are possible. With a premium cost of 50, a player
        // with enough charges gets the charge chest at price 0, and one without gets the premium
        // chest at 50, provided that chest has a cost. With a premium cost of 0 and too few
        // charges there is no chest and the price is 0.
        var (chest, price) = resources.HasEnoughResourcesFor(charge.Costs) ? (REROLL_CHEST_ID_BASE + theme, 0)
            : premium > 0 && CostOf(PREMIUM_REROLL_CHEST_ID_BASE + theme) is not null
            ? (PREMIUM_REROLL_CHEST_ID_BASE + theme, premium)
            : (null, 0);
        // The dialog opens even if the player cannot pay; it then gets a null action and an
        // inactive button. The price is spent by the dialog before it calls Open.
        openDialog.Execute(DialogConstants.DailyExclusiveReRollConfirmationPopup, new DailyExclusiveReRollConfirmationParam(
            Charges, MostCharges ?? 0, chest is null ? null : () => Open(chest), price, chest is not null, TimeUntilForbidden));
    }

    /// <summary>
    /// Returns null for a chest without a cost and records the id, so callers need not report it
    /// again.
    /// </summary>
    private ChestCostConfig? CostOf(string chestId)
    {
        var cost = chests.GetChestCost(chestId);
        if (cost is null)
            ErrorTracking.RecordException("NoChestCostFound", $"Did not find chestCost for reRollChestId '{chestId}'");
        return cost;
    }

    private void Open(string chestId)
    {
        // The event is checked again because it may have ended while the dialog was open.
        if (currencyEvent.IsEventActive() && chests.GetChest(chestId) is { } chest)
            openChest.Execute(chest);
    }
}
