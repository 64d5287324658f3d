/*
 * Guides the player through consent and starts the ad network at the right moment. On phones the
 * facade starts the service, an earlier answer is imported if needed, and then the ad network
 * starts; on other platforms it starts at once. The facade writes answers into the model before it
 * calls back, so the callbacks here read them from there. A video ad that lacks consent waits in
 * the model until the layer has closed.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Services.Consent;

/// <summary>Starts the service that asks the player for consent, and then the ad network.</summary>
public sealed class ConsentManagementController(
    IConsentManagementDataProvider model,
    IConsentManagementModelSetters setters,
    IConsentManagementSdkFacade facade,
    IPlatformDataProvider platform,
    VideoAdInitializeAdNetworkCommand startAdNetwork,
    VideoAdShowVideoAdCommand showVideoAd) : QuorController
{
    // This field is not in the model, because the model is already reset when the controller handles a logout.
    private bool hasUsedService;

    public void InitializeConsentManagement()
    {
        // A failed start leaves this false, so the command can be executed again to retry.
        if (model.IsSdkInitialized())
        {
            Note("Consent Management is already initialized.");
        }
        else if (model.IsOnSupportedPlatform())
        {
            // HasAttemptedInit must be read before SetHasAttemptedInit is called below. The first
            // call then logs FirstInitAttempt and the next InitRetry; in the other order even the
            // first would log InitRetry.
            EventTracking.LogCustomEvent(new ConsentManagementTrackingEvent(model.HasAttemptedInit()
                ? ConsentManagementTrackingEventType.InitRetry
                : ConsentManagementTrackingEventType.FirstInitAttempt));
            setters.SetHasAttemptedInit();
            // Set before the outcome is known, so that a logout also resets a service that is
            // still starting or has failed to start.
            hasUsedService = true;
            facade.Initialize(OnInit);
        }
        else
        {
            Note($"Could not initialize Consent Management due to not supported platform {platform.GetRuntimePlatform()}.");
            // No consent is asked for here, so the ad network needn't wait. Marking the model as
            // initialized makes a repeated call stop at the first check instead of starting the
            // network twice.
            startAdNetwork.Execute();
            setters.SetIsConsentManagementInitialized(true);
        }
    }

    public void OpenConsentManagementLayer()
    {
        if (!model.IsOnSupportedPlatform())
        {
            Note($"Could not open consent management layer due to not supported platform {platform.GetRuntimePlatform()}.");
            return;
        }

        Note("Consent Management Layer opened");
        MessageBus.SendBackendMessage(new RequestCmpServiceTrackOpenConsentPopup());
        hasUsedService = true;
        facade.OpenLayer(OnLayerClose);
    }

    public void OpenConsentManagementLayerBeforeVideoAd(IVideoAdContext context)
    {
        Note($"Setting video ad for feature {context.GetFeature()} as pending due to missing consent.");
        // Must be stored before the layer opens, because OnLayerClose looks for it. The model
        // holds one ad, so a new request replaces a waiting one.
        setters.SetPendingVideoAd(context);
        OpenConsentManagementLayer();
    }

    protected override void Invalidate()
    {
        // The facade's reset also drops answers that are still on their way, so they can't reach
        // the next account.
        if (hasUsedService)
            facade.Reset();
        hasUsedService = false;
    }

    private static void Note(string message) => TagLog.Log<Tags.ConsentManagement>(message);

    private void OnInit()
    {
        // Importing needs a stored id. The ad network then starts from the import's callback,
        // which runs after a failed import too, so neither path leaves it out.
        if (model.ShouldImportConsent() && model.GetUserControllerId() is { } id)
        {
            Note("Importing the controllerId that was previously saved for the account");
            facade.ImportControllerId(id, InitializeAdNetwork);
        }
        else
        {
            InitializeAdNetwork();
        }
    }

    private void InitializeAdNetwork()
    {
        Note("Initialize the ad network after consent management");
        startAdNetwork.Execute();
    }

    private void OnLayerClose()
    {
        // The facade has stored the new id and token by now, so the request carries the answer
        // just given.
        MessageBus.SendBackendMessage(new RequestCmpServiceStoreConsentToken(model.GetCmpToken(), model.GetUserControllerId()));
        if (model.GetPendingVideoAd() is not { } pending)
            return;
        Note($"Starting pending video ad for feature {pending.GetFeature()} now.");
        // Cleared before the ad is shown, so that closing the layer another time doesn't show the
        // same ad again.
        setters.SetPendingVideoAd(null);
        showVideoAd.Execute(pending);
    }
}
