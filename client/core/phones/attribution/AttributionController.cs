/*
 * Turns game state changes into starts of the attribution. AutomaticLogin reacts to the signal
 * before the change, Login and RaceSelection to the one after it. Where a tracking prompt exists,
 * RaceSelection only requests authorization, and the start follows from the prompt's own signals.
 * The command can run more than once in a session, for example at AutomaticLogin and again at
 * Login.
 */
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Installers;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Phones.Transparency;

namespace Tessary.Client.Core.Phones.Attribution;

/// <summary>
/// Starts the <see cref="AttributionService"/> when a login or the race selection begins. On systems with a tracking prompt, the
/// race selection shows that prompt first.
/// </summary>
public sealed class AttributionController(
    GameStateWillChangeSignal stateWillChange,
    GameStateChangedSignal stateChanged,
    AppTrackingTransparencyClosedSignal promptClosed,
    AppTrackingTransparencyOpeningFailedSignal promptNotOpened,
    RequestTrackingAuthorizationCommand requestAuthorization,
    InitializeAttributionCommand initializeAttribution,
    TrackAttributionEventCommand trackEvent,
    IPlatformDataProvider platform,
    IPersistentCoroutineService persistentRoutines) : QuorController
{
    private const float ATT_WAIT_TIME = 0.7f;

    protected override void SubscribeToBus()
    {
        Subscribe(stateWillChange, OnGameStateWillChange);
        Subscribe(stateChanged, OnGameStateChanged);
        // Closing the prompt and failing to open it lead to the same handler, so attribution
        // starts in both cases; the player's answer is not examined here.
        Subscribe(promptClosed, InitializeAttributionWithGuestTracking);
        Subscribe(promptNotOpened, InitializeAttributionWithGuestTracking);
    }

    private void OnGameStateWillChange(GameStateId id)
    {
        if (id == GameStateId.AutomaticLogin)
            initializeAttribution.Execute();
    }

    private void OnGameStateChanged(GameStateId id)
    {
        if (id == GameStateId.Login)
            initializeAttribution.Execute();
        else if (id == GameStateId.RaceSelection && platform.HasTrackingPrompt())
            persistentRoutines.StartCoroutine(OpenAttDelayed());
        else if (id == GameStateId.RaceSelection)
            InitializeAttributionWithGuestTracking();
    }

    /// <summary>
    /// The state is not checked again after the wait of 0.7 seconds, so leaving the race selection
    /// meanwhile does not by itself cancel the request.
    /// </summary>
    private IEnumerator OpenAttDelayed()
    {
        yield return new WaitForSeconds(ATT_WAIT_TIME);
        requestAuthorization.Execute();
    }

    /// <summary>
    /// The start command goes first, so that the guest event is not tracked ahead of it. The login
    /// states start attribution without this event.
    /// </summary>
    private void InitializeAttributionWithGuestTracking()
    {
        initializeAttribution.Execute();
        trackEvent.Execute(AttributionEventType.GuestConfirm);
    }
}
