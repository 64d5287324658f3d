using Tessary.Client.Core.Frame.GameStates.Startup;
using Tessary.Client.Game.Services.Consent;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>
/// Starts the ad network after a login, unless it is already running. If consent to ads is required, starts the consent service
/// first.
/// </summary>
public sealed class VideoAdSessionStart(
    IVideoAdDataProvider videoAds,
    IConsentManagementDataProvider consent,
    InitializeConsentManagementCommand initializeConsent,
    VideoAdInitializeAdNetworkCommand initializeAdNetwork) : ISessionStart
{
    public void Begin()
    {
        if (!videoAds.ShouldShowVideoAdFeature())
            return;
        if (consent.IsConsentManagementFeatureFlagActive())
        {
            TagLog.Log<Tags.ConsentManagement>("Initializing consent management after startup");
            initializeConsent.Execute();
        }
        else
        {
            initializeAdNetwork.Execute();
        }
    }
}
