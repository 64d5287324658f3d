/*
 * Controls the spire's navigation button: its visibility, icon, checkmark, greyed-out look and
 * countdown. Six signals lead to UpdateNavigationButton, which refreshes the visibility and then
 * sets the rest from the spire state. Until startup has been processed, it leaves the button
 * untouched.
 */
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Hud.Navigation;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Spire.Rounds;

namespace Tessary.Client.Game.Spire.City;

/// <summary>The button that opens the spire. While the spire is closed, the button shows the time until it opens again.</summary>
public sealed class SpireNavigationButton : NavigationButton
{
    [Wired] private readonly Sprite defaultSpireIconSprite = null!, gateStateIconSprite = null!;
    [Wired] private readonly Node checkmark = null!, timerContainer = null!;
    [Wired] private readonly CountDownText countDownText = null!;
    [Wired] private readonly DesaturateShaderGroup desaturation = null!;
    [Wired] private readonly Button ownButton = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly IStartupModelDataProvider startup = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    /// <summary>
    /// Records that ShouldShowButton has run since startup, so that the startup handler can skip a
    /// second update.
    /// </summary>
    private bool wasChecked;

    protected override void OnNavigationButtonClicked() => openGameState.Execute(GameStateId.Spire);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup)
    {
        // Returns without setting wasChecked, so the startup signal still triggers the full
        // update.
        if (!startup.IsStartupProcessed)
            return false;
        wasChecked = true;
        // A locked spire hides the button. One that is unlocked but closed keeps it visible,
        // greyed out and not clickable.
        return buttonGroup == ButtonGroup.City && !spire.GetSpireState().IsSpireLocked();
    }

    [Inject]
    private void Initialize(
        SeasonalEventsUpdatedSignal eventsUpdated, SpireEventFinishedSignal finished, SpireEventStartedSignal started,
        FeaturesUpdatedSignal featuresUpdated, SpireDataUpdatedSignal dataUpdated, CityStartupProcessedSignal startupProcessed)
    {
        Subscribe(eventsUpdated, UpdateNavigationButton);
        Subscribe(finished, UpdateNavigationButton);
        Subscribe(started, UpdateNavigationButton);
        Subscribe(featuresUpdated, UpdateNavigationButton);
        Subscribe(dataUpdated, UpdateNavigationButton);
        Subscribe(startupProcessed, () =>
        {
            if (!wasChecked)
                UpdateNavigationButton();
        });
        // Serves the case that startup is already processed. Otherwise it returns at once and the
        // startup signal does the work.
        UpdateNavigationButton();
    }

    private void UpdateNavigationButton()
    {
        if (!startup.IsStartupProcessed)
            return;
        UpdateVisibility();
        var state = spire.GetSpireState();
        var isRunning = spire.IsOpen();
        desaturation.Desaturate(!isRunning);
        ownButton.Interactable = isRunning;
        if (isRunning)
        {
            // An open spire in the Gate state gets the gate icon and no checkmark; a Completed one
            // gets the default icon with the checkmark. While closed, both keep their last values.
            checkmark.SetActive(state.SpireAvailabilityState == SpireAvailabilityState.Completed);
            SetButtonImage(
                state.SpireAvailabilityState == SpireAvailabilityState.Gate ? gateStateIconSprite : defaultSpireIconSprite);
        }

        // The countdown starts again each time it appears.
        if (state.IsSpireInactive() && (!timerContainer.ActiveSelf || !countDownText.IsCounting()))
            countDownText.StartTimer(state.RemainingTime);
        // Must follow the check above, which relies on ActiveSelf still telling whether the timer
        // was visible before this update.
        timerContainer.SetActive(state.IsSpireInactive());
    }
}
