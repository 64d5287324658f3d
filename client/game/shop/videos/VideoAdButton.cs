/*
 * Keeps a button for one video ad feature in step with the player's credits and the network
 * connection, and reports to tracking when the offer is seen or dismissed. OnStart,
 * AssignButtonComponent and the signal handlers all lead to UpdateButton or UpdateCountdown, which
 * read the current state again instead of storing it here. The tracking methods use the
 * has-been-shown flag behind the manipulator, so that a rewarded video does not also count as a
 * dismissal.
 */
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Activates the button for a video ad while the player has credits. Each credit pays for one video.</summary>
public sealed class VideoAdButton : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly VideoAdFeature videoAdFeature = VideoAdFeature.Unknown;
    [Wired] private readonly bool showTimerWhenNoCreditsLeft;

    // If true, a signal reports when the player can see the button.
    [Wired] private readonly bool trackManuallyViaSignal;

    [Inject] private readonly IVideoAdDataProvider videoAds = null!;
    [Inject] private readonly IVideoAdManipulator manipulator = null!;
    [Inject] private readonly VideoAdTrackVideoAdCommand track = null!;
    [Inject] private readonly INetworkConnection connection = null!;
    [Inject] private readonly IVideoAdSpriteResolver sprites = null!;

    private readonly CountDownTimer countDownTimer = new();

    [Wired] private ButtonComponent? videoAdButton;

    public bool IsButtonComponentAssigned => videoAdButton is not null;

    private bool HasCredits => videoAds.ShouldShowVideoAdFeature() && videoAds.HasCreditsLeft(videoAdFeature);

    public void AssignButtonComponent(ButtonComponent? button)
    {
        // The running callback holds the previous button, and UpdateCountdown returns before its
        // own Stop when the new button is null, so the timer must stop here.
        countDownTimer.Stop();
        videoAdButton = button;
        UpdateButton();
        UpdateCountdown();
    }

    protected override void OnStart()
    {
        if (!trackManuallyViaSignal)
            TrackSee();
        UpdateButton();
        UpdateCountdown();
    }

    protected override void OnDestroy()
    {
        if (!trackManuallyViaSignal)
            TrackDismiss();
        countDownTimer.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(
        VideoAdCreditsChangedSignal creditsChanged, NetworkReachabilityChangedSignal reachabilityChanged,
        VideoAdButtonVisibilityChangedSignal visibilityChanged)
    {
        Subscribe(creditsChanged, OnCreditsChanged);
        // The countdown does not depend on the connection, so only the active state is refreshed.
        Subscribe(reachabilityChanged, _ => UpdateButton());
        Subscribe(visibilityChanged, OnVisibilityChanged);
    }

    private void OnCreditsChanged()
    {
        UpdateButton();
        UpdateCountdown();
        // A set flag means that a video was rewarded since the last sighting, so the renewed offer
        // counts as seen again. TrackSee then clears the flag.
        if (videoAds.HasVideoAdBeenShown())
            TrackSee();
    }

    private void OnVisibilityChanged(bool isVisible, VideoAdFeature feature)
    {
        if (!trackManuallyViaSignal || feature != videoAdFeature)
            return;
        if (isVisible)
            TrackSee();
        else
            TrackDismiss();
    }

    private void UpdateButton() => videoAdButton?.SetButtonActive(HasCredits && connection.HasNetworkConnection);

    private void UpdateCountdown()
    {
        if (!showTimerWhenNoCreditsLeft || videoAdButton is not { } button)
            return;
        button.SetIcon(sprites.GetVideoAdButtonIcon(videoAdFeature));
        // Stops before the credit check, so that an old countdown also ends when new credits have
        // arrived.
        countDownTimer.Stop();
        if (HasCredits || videoAds.GetRemainingTimeUntilCreditReset(videoAdFeature) is not { } reset)
            return;
        button.SetTextActive(true);
        countDownTimer.Start(
            reset.GetRemainingWholeSeconds(), seconds => button.SetText(TimeFormatting.GetRunningTimeDisplay((int)seconds)));
    }

    private void TrackSee()
    {
        if (IsButtonComponentAssigned && HasCredits)
            track.Execute(videoAdFeature, VideoAdTrackingAction.See);
        manipulator.SetHasVideoAdBeenShown(false);
    }

    private void TrackDismiss()
    {
        // A rewarded video sets the flag, so leaving afterwards is not reported as a dismissal.
        if (IsButtonComponentAssigned && HasCredits && !videoAds.HasVideoAdBeenShown())
            track.Execute(videoAdFeature, VideoAdTrackingAction.Dismiss);
    }
}
