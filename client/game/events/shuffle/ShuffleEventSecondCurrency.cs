/*
 * Lets the player trade EVENT_CURRENCY_2 for the board's conversion chest and shows the balance of
 * that currency. A click locks the button and runs the chest command. The lock ends when the
 * rewards dialog closes or when the chest is reported as not opened. Resource updates refresh both
 * the button and the balance, but they can't lift the lock.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>
/// Exchanges the event's second currency for rewards. Inactive from the click until the rewards have been shown.
/// </summary>
public sealed class ShuffleEventIntermediateCurrencyButton : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent buttonComponent = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IShuffleEventDataProvider board = null!;
    [Inject] private readonly OpenAndCollectCurrencyEventChestCommand openChest = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    /// <summary>
    /// Set by a click and cleared by AnimationFinished. While it is true, UpdateButton keeps the
    /// button inactive even if the balance covers the costs.
    /// </summary>
    private bool isWaitingForAnimationToFinish;

    protected override void OnStart()
    {
        buttonComponent.OverwriteOnClickListener(OnClicked);
        UpdateButton();
    }

    [Inject]
    private void Listen(
        TheaterEventChestRewardsDialogClosedSignal rewardsClosed, ResourcesUpdateSignal resourcesUpdated,
        ChestNotOpenedSignal notOpened)
    {
        Subscribe(rewardsClosed, AnimationFinished);
        // Waiting for the rewards dialog alone could leave the button locked after a chest that
        // did not open.
        Subscribe(notOpened, _ => AnimationFinished());
        Subscribe(resourcesUpdated, _ => UpdateButton());
    }

    private void OnClicked()
    {
        if (board.GetConversionChest() is not { } chest)
            return;
        // Set before the command runs, so that a resource update during the opening can't make the
        // button active again.
        isWaitingForAnimationToFinish = true;
        buttonComponent.SetButtonActive(false);
        openChest.Execute(chest);
    }

    private void AnimationFinished()
    {
        isWaitingForAnimationToFinish = false;
        UpdateButton();
    }

    private void UpdateButton()
    {
        // Without an active event the button keeps its last text and state, and missing costs are
        // not reported as an error.
        if (!currencyEvent.IsEventActive())
            return;
        if (board.GetConversionCosts() is { } costs)
        {
            buttonComponent.SetText(costs.ToString());
            // The balance may equal the costs: with costs of 50, a balance of 50 is enough and 49
            // is not.
            buttonComponent.SetButtonActive(
                resources.GetResourceByType(ResourceType.EVENT_CURRENCY_2) >= costs && !isWaitingForAnimationToFinish);
            return;
        }

        // Reached only when an event is active but the board gives no conversion costs. The
        // button's text keeps its last value.
        ErrorTracking.RecordException("NoConversionChestFound", "There was no conversion chest to get the costs from found");
        buttonComponent.SetButtonActive(false);
    }
}

/// <summary>Shows how much of the event's second currency the player has.</summary>
public sealed class ShuffleEventIntermediateCurrencyHUD : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text eventCurrencyText = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    protected override void OnStart() => UpdateCurrencyText();

    [Inject]
    private void Listen(ResourcesUpdateSignal updated) => Subscribe(updated, _ => UpdateCurrencyText());

    private void UpdateCurrencyText() =>
        eventCurrencyText.Text = resources.GetResourceByType(ResourceType.EVENT_CURRENCY_2).ToString();
}
