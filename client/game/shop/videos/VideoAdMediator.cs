/*
 * Handles pausing and feature updates while video ads are unlocked. A pause saves the current
 * time; a resume lets the game clock run again and requests the video features anew if the UTC day
 * has changed. Updated features lead to the consent service, but only after startup has been
 * processed.
 */
using Tessary.Client.Core.Content;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Services.Consent;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>
/// Starts the consent service as soon as video ads are unlocked. Tells the ad network when the game is paused or resumed.
/// </summary>
public sealed class VideoAdMediator : SceneObjectWithSignalSubscriber
{
    [Inject] private readonly IVideoAdDataProvider videoAds = null!;
    [Inject] private readonly IRewardedVideoNetwork adNetwork = null!;
    [Inject] private readonly SaveGamePausedTimeCommand savePausedTime = null!;
    [Inject] private readonly RequestVideoAdFeaturesCommand requestFeatures = null!;
    [Inject] private readonly InitializeConsentManagementCommand initializeConsent = null!;
    [Inject] private readonly IConsentManagementDataProvider consent = null!;
    [Inject] private readonly IStartupModelDataProvider startup = null!;

    protected override void OnPause(bool isPaused)
    {
        if (!videoAds.ShouldShowVideoAdFeature())
            return;
        if (videoAds.IsInitialized)
            adNetwork.OnApplicationPause(isPaused);
        if (isPaused)
        {
            savePausedTime.Execute(GameClock.UtcNow);
            return;
        }

        GameClock.SetPause(false);
        // Asking only after a change of day spares a request each time the player briefly leaves
        // the game.
        if (videoAds.IsNewUtcDay(GameClock.UtcNow))
            requestFeatures.Execute();
    }

    [Inject]
    private void Initialize(FeaturesUpdatedSignal featuresUpdated) => Subscribe(featuresUpdated, OnFeaturesUpdated);

    private void OnFeaturesUpdated()
    {
        // Runs on each update of the features, so the SDK check keeps a consent service that is
        // already initialized from being started again.
        if (startup.IsStartupProcessed && !consent.IsSdkInitialized() && videoAds.ShouldShowVideoAdFeature())
            initializeConsent.Execute();
    }
}
