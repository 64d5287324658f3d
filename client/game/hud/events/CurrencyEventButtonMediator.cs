/*
 * Runs the city button of the currency event: it shows time and amount, highlights gains and opens
 * the event's main dialog. Setup fills the button after its creation; afterwards resource signals
 * refresh the amount, while episode and event signals show and hide the spinner. The highlight and
 * lastAmount carry over between updates, and a click ends the highlight.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Events;

/// <summary>
/// Opens the running event. The button shows the remaining time, and how much of the event's currency the player has.
/// </summary>
public sealed class CurrencyEventButtonMediator : SceneObjectWithSignalSubscriber
{
    private static readonly AnimatorKey HighlightParameter = "highlight";

    [Wired] private readonly Button button = null!;
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly BlockingSpinner blockingSpinner = null!;
    [Wired] private readonly Text currencyAmount = null!;
    [Wired] private readonly TextTooltip titleTooltip = null!;
    [Wired] private readonly CanvasGroupFadeHelper? fadeHelper;
    [Wired] private readonly List<Animator> highlightAnimators = [];

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ICurrencyEventAssetProvider eventAssets = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// Starts at 0, so the first update already highlights the button if the player owns some
    /// currency.
    /// </summary>
    private int lastAmount;

    public void Setup(ISeasonalEvent seasonalEvent)
    {
        UpdateAmount();
        titleTooltip.SetParam(seasonalEvent.Name);
        countdown.StartTimer(seasonalEvent.RemainingTime, doesTextColorChange: true, () => Node.Destroy());
        button.RemoveAllListeners();
        button.Clicked += OnClick;
        fadeHelper?.StartAlternatingFade();
    }

    [Inject]
    private void Listen(
        ResourcesUpdateSignal resourcesUpdated, EventEpisodeEndedSignal episodeEnded, SeasonalEventsUpdatedSignal eventsUpdated)
    {
        Subscribe(resourcesUpdated, types =>
        {
            if (types.Contains(ResourceType.EVENT_CURRENCY))
                UpdateAmount();
        });
        // The spinner stays from the end of an episode until an events update finds one with time
        // left; a missing episode or one at 0 keeps it up.
        Subscribe(episodeEnded, blockingSpinner.Show);
        Subscribe(eventsUpdated, () =>
        {
            if (currencyEvent.GetActiveEventEpisode() is { RemainingTime: > 0 })
                blockingSpinner.Hide();
        });
    }

    private void UpdateAmount()
    {
        var amount = resources.GetResourceByType(ResourceType.EVENT_CURRENCY);
        // Going from 40 to 55 turns the highlight on; spending down to 30 leaves it as it is,
        // since only a click turns it off.
        if (amount > lastAmount)
            Highlight(true);
        // Stored after a fall too, so that a later rise from 30 to 35 counts as a gain again.
        lastAmount = amount;
        currencyAmount.Text = amount.ToString();
    }

    private void Highlight(bool isOn) => highlightAnimators.ForEach(animator => animator.SetBool(HighlightParameter, isOn));

    private void OnClick()
    {
        Highlight(false);
        // Without a main dialog in the mapping, the click only clears the highlight and records
        // the exception.
        if (eventAssets.GetEventAssetMapping().EventMain is { } main)
        {
            openDialog.Execute(main);
            return;
        }

        ErrorTracking.RecordException(
            "CouldNotOpenEventWindow",
            "dialog not set in eventmapping or window not openable for other reasons (episodic rewards not setup correctly?)");
    }
}
