/*
 * Runs a video ad from the request to its result. ShowVideo checks connection, consent and server
 * data, records the context in the model, and then either starts a video or sends a bypass. From
 * there the events of the ad network take over: they pause the game, send the finish message or
 * report a failure, and read the context back from the model. Separately, feature updates from the
 * server start a countdown that requests the next update. InitAdNetwork must have run before the
 * events can arrive.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Services.Consent;

namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdErrorPopupConfiguration : ErrorPopupConfiguration
{
    public override string Title => this._("VIDEO_ADS|Videos not available");

    public override string Content => this._("VIDEO_ADS|No videos are available at the moment! Please try again later!");
}

/// <summary>Shows video ads and tells the server how they ended.</summary>
public sealed class VideoAdController(
    IVideoAdManipulator manipulator,
    IVideoAdDataProvider videoAds,
    IVideoAdConfigModelManipulator configs,
    IRewardedVideoNetwork adNetwork,
    INetworkConnection connection,
    IConsentManagementDataProvider consent,
    OpenConsentManagementLayerBeforeVideoAdCommand askForConsent,
    InitializeConsentManagementCommand initializeConsent,
    OpenDialogCommand openDialog,
    ToggleBackgroundMusicCommand toggleMusic,
    ILoadingBlocker blocker) : QuorController
{
    private readonly CountDownTimer countDownTimer = new();

    public void InitAdNetwork()
    {
        // Guards against a second run, which would attach the handlers twice and so send two
        // finish messages for one reward.
        if (videoAds.IsInitialized)
        {
            Note("Already initialized. Not initializing again");
            return;
        }

        if (!videoAds.ShouldShowVideoAdFeature())
            ErrorTracking.RecordException(
                "VideoAdsInitCalledAlthoughNotAllowed",
                "Not allowed to init video ad feature due to AB test or tutorial constrains");
        // The handlers are attached before Initialize, so that events raised during initialization
        // are not missed.
        adNetwork.ShowFailed += OnShowFailed;
        adNetwork.Rewarded += OnRewarded;
        adNetwork.Closed += OnClosed;
        adNetwork.Opened += OnOpened;
        adNetwork.AvailabilityChanged += OnAvailabilityChanged;
        var hasConsent = videoAds.GetConsent();
        Note($"setting consent ({hasConsent})");
        adNetwork.Initialize(new RewardedVideoOptions(videoAds.GetUserId(), hasConsent, MaySellData: false));
        manipulator.SetIsInitialized(true);
    }

    /// <summary>
    /// The order of the checks matters: consent can only be judged once its SDK is initialized, and
    /// nothing is recorded in the model until all checks have passed. Without a connection the
    /// method only logs; with an uninitialized SDK it shows the error popup and starts the
    /// initialization, but does not retry the video itself.
    /// </summary>
    public void ShowVideo(IVideoAdContext context)
    {
        var feature = context.GetFeature();
        Note($"Attempting to start video ad ${VideoAdConstants.EnumToFeatureId(feature)}");
        if (!connection.HasNetworkConnection)
        {
            Note("Currently no internet connection");
        }
        else if (consent.IsConsentManagementFeatureFlagActive() && !consent.IsSdkInitialized())
        {
            OpenAdNotAvailablePopup();
            Note("Consent Management was not initialized yet. Attempting to reinitialize consent management during gameplay.");
            initializeConsent.Execute();
        }
        else if (!consent.HasConsent())
        {
            // Hands over the context, so that the request is not lost while the player is asked.
            askForConsent.Execute(context);
        }
        else if (videoAds.GetVideoAdFeatureData(feature) is { } data)
        {
            // Both calls must come before the start or bypass, whose messages read the ad id in
            // use from the model. The later events carry only the provider, so they depend on the
            // stored context.
            manipulator.UpdateDataOnShowVideo(data.AdId ?? "", feature);
            manipulator.SetLastActivatedAdContext(context);
            if (videoAds.HasAvailableAd())
                TriggerVideoStart(context);
            else
                TriggerVideoBypass(context);
        }
        else
        {
            Note("Rewarded video feature not available according to BE data. We should not get here");
        }
    }

    /// <summary>
    /// Stored in UTC, because IsNewUtcDay compares the date of this time with a UTC date.
    /// </summary>
    public void SaveGamePausedTime(DateTime time) => manipulator.SavePausedTime(time.ToUniversalTime());

    /// <summary>
    /// The answer arrives later on the bus and is handled by OnVideoAdFeaturesUpdated.
    /// </summary>
    public void RequestFeatures() => MessageBus.SendBackendMessage(new RequestVideoAdServiceGetFeatures());

    public void TrackVideoAd(VideoAdFeature feature, VideoAdTrackingAction action)
    {
        // Without the unlocked feature or server data there is no offer to track, so the call is
        // dropped silently.
        if (!videoAds.ShouldShowVideoAdFeature() || videoAds.GetVideoAdFeatureData(feature) is not { } data)
            return;
        Note($"Track video ad action {action}, feature {VideoAdConstants.EnumToFeatureId(feature)}, adId {data.AdId}");
        // The server gets the action in lower case, so See is sent as "see".
        Track(feature, new VideoAdTrackingContextVO { adId = data.AdId, action = action.ToString().ToLowerInvariant() });
    }

    public void ClearBuildersBonusHighlight() => manipulator.SetHasBuildersBonusHighlightBeenShown(true);

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseVideoAdServiceGetFeatures>(reply => OnVideoAdFeaturesUpdated(reply.ResponseData ?? []));
        Subscribe<ResponseVideoAdServiceGetBuildersBonusConfig>(
            reply => configs.SetBuildersBonusConfigs(reply.ResponseData ?? []));
    }

    protected override void Invalidate() => countDownTimer.Stop();

    private static void Note(string message) => TagLog.Log<Tags.VideoAds.AdNetwork>(message);

    /// <summary>
    /// The blocker covers the wait until the ad network answers. OnOpened, OnClosed and
    /// OnShowFailed each remove it, so it must be shown before the network is called, in case an
    /// event comes at once.
    /// </summary>
    private void TriggerVideoStart(IVideoAdContext context)
    {
        Note("Showing rewarded video & sending start to BE");
        manipulator.SetHasVideoAdBeenShown(false);
        blocker.Show();
        var featureId = VideoAdConstants.EnumToFeatureId(context.GetFeature());
        MessageBus.SendBackendMessage(
            new RequestVideoAdServiceStart(featureId, new VideoAdContextVO { adId = videoAds.GetAdIdInUse() }));
        adNetwork.ShowRewardedVideo(featureId);
    }

    /// <summary>
    /// Tells the server that no ad was available, with the reason in the bypass context. It needs
    /// no blocker and no pause, since no event of the ad network will follow.
    /// </summary>
    private void TriggerVideoBypass(IVideoAdContext context)
    {
        Note("Rewarded video not available. Finishing directly");
        manipulator.SetHasVideoAdBeenShown(false);
        OpenAdNotAvailablePopup();
        MessageBus.SendBackendMessage(new RequestVideoAdServiceBypass(
            VideoAdConstants.EnumToFeatureId(context.GetFeature()), context.GetBypassContextVO(videoAds.GetAdIdInUse())));
    }

    private void OnAvailabilityChanged(bool isAvailable)
    {
        Note($"OnRewardedVideoAvailabilityChangedEvent available '{isAvailable}'");
        manipulator.SetVideoAdAvailable(isAvailable);
    }

    private void OnOpened(string provider)
    {
        Note("OnRewardedVideoAdOpenedEvent");
        blocker.Hide();
        manipulator.SetVideoAdProvider(provider);
        SetGamePaused(true);
    }

    private void OnClosed(string provider)
    {
        Note("OnRewardedVideoAdClosedEvent");
        SetGamePaused(false);
        blocker.Hide();
        manipulator.SetVideoAdProvider(provider);
    }

    /// <summary>
    /// Sends the finish message for the context that ShowVideo stored. The flag set at the end
    /// keeps VideoAdButton from tracking a dismissal and makes it count a new sighting when the
    /// credits change.
    /// </summary>
    private void OnRewarded(string provider)
    {
        Note("OnRewardedVideoAdRewardedEvent");
        var context = videoAds.LastActivatedAdContext;
        MessageBus.SendBackendMessage(new RequestVideoAdServiceFinish(
            VideoAdConstants.EnumToFeatureId(context.GetFeature()),
            context.GetFinishContextVO(videoAds.GetAdIdInUse(), provider)));
        manipulator.SetHasVideoAdBeenShown(true);
    }

    /// <summary>
    /// Undoes what the start or opening may have done, since a failure can come before OnOpened or
    /// after it: the blocker goes, the game runs on and the flag is cleared. Then it shows the
    /// popup and sends the error to the server.
    /// </summary>
    private void OnShowFailed(RewardedVideoError error, string provider)
    {
        var feature = videoAds.LastActivatedAdContext.GetFeature();
        blocker.Hide();
        SetGamePaused(false);
        manipulator.SetHasVideoAdBeenShown(false);
        OpenAdNotAvailablePopup();
        Track(feature, new VideoAdErrorContextVO
        {
            adId = videoAds.GetVideoAdFeatureData(feature)?.AdId,
            errorId = $"{error.Code}",
            errorMessage = error.Description,
        });
        Note($"The video of {provider} could not be shown: {error.Description}");
    }

    private void Track(VideoAdFeature feature, VideoAdContextVO context) =>
        MessageBus.SendBackendMessage(new RequestVideoAdServiceTrack(VideoAdConstants.EnumToFeatureId(feature), context));

    /// <summary>
    /// Clock and music change together. The music command takes the opposite value: pausing with
    /// true executes it with false.
    /// </summary>
    private void SetGamePaused(bool isPaused)
    {
        GameClock.SetPause(isPaused);
        toggleMusic.Execute(!isPaused);
    }

    private void OnVideoAdFeaturesUpdated(List<VideoAdVO> features)
    {
        manipulator.SetAvailableVideoAdFeatures(features);
        if (BuildDefines.IsDevelopment)
            Note("Featureupdate: " + string.Concat(features.Select(
                each => $"adid:{each.adId},remaining {each.remaining}, featureId {each.featureId}; ")));
        Note("Got features update from BE");
        // Closes a loop: when the shortest reset time has passed, the features are requested
        // again, and the reply starts the next countdown. If the shortest time is 90 seconds, the
        // next request goes out after 90 seconds.
        if (videoAds.GetLowestRemainingTime() is { } reset)
            countDownTimer.Start(reset, null, RequestFeatures);
    }

    private void OpenAdNotAvailablePopup() =>
        openDialog.Execute(DialogConstants.GenericErrorPopup, new VideoAdErrorPopupConfiguration());
}
