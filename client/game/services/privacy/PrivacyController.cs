/*
 * Carries out the player's choices about tracking and newsletter emails, and offers the newsletter
 * in the city. Each arrival there checks the model's flag, and a coroutine queues the window after
 * a short delay. The server's response to an opt-in request clears that flag, which ends the
 * offers.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Phones.Attribution;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Services.Privacy;

public sealed class PrivacyController(
    IPrivacyDataProvider privacy,
    IPrivacyModelSetter setter,
    AttributionService attribution,
    OpenDialogAsQueuedCommand openQueued)
    : QuorController
{
    private const float NewsletterDelay = 0.5f;

    // True from queueing the newsletter window until it closes, so that returning to the city doesn't queue a second one.
    private bool isOfferingNewsletter;

    /// <summary>
    /// The service stores the opposite, so enabling tracking sets IsTrackingStopped to false.
    /// </summary>
    public void SetAttributionTracking(bool enabled) => attribution.IsTrackingStopped = !enabled;

    /// <summary>
    /// Only sends the choice; the model changes once the response arrives, whether the player opted
    /// in or out.
    /// </summary>
    public void SetPlayerProfileEmailOptIn(bool optIn) =>
        MessageBus.SendBackendMessage(new RequestPlayerProfileServiceSetEmailOptIn(optIn));

    protected override void SubscribeToBus() =>
        Subscribe<ResponsePlayerProfileServiceSetEmailOptIn>(_ => setter.SetShouldShowNewsletter(false));

    protected override void Invalidate()
    {
        isOfferingNewsletter = false;
        // Undoes the last player's choice, so that it doesn't carry over to the next account.
        SetAttributionTracking(true);
    }

    [Inject]
    private void Listen(GameStateChangedSignal stateChanged, DialogClosedSignal closed)
    {
        Subscribe(stateChanged, OnGameStateChanged);
        // Closing any other window leaves the flag as it is.
        Subscribe(closed, window => isOfferingNewsletter &= window.Dialog != DialogConstants.SubscribeNewsletter);
    }

    private void OnGameStateChanged(GameStateId state)
    {
        if (state != GameStateId.City || isOfferingNewsletter || !privacy.ShouldShowNewsletterSubscribeDialog)
            return;
        // Set before the delay, because a second arrival within that half second would otherwise
        // start another coroutine.
        isOfferingNewsletter = true;
        CoroutineService.StartCoroutine(OfferNewsletter());
    }

    private IEnumerator OfferNewsletter()
    {
        yield return new WaitForSeconds(NewsletterDelay);
        openQueued.Execute(DialogConstants.SubscribeNewsletter);
    }
}
