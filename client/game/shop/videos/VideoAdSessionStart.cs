using Tessary.Client.Core.Frame.GameStates.Startup;
using Tessary.Client.Game.Services.Consent;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Videos wait for the player's consent, where the world asks for it.</summary>
public sealed class VideoAdSessionStart(
    IVideoAdDataProvider videoAds,
    IConsentManagementDataProvider consent,
    InitializeConsentManagementCommand initializeConsent,
    VideoAdInitializeAdNetworkCommand initializeAdNetwork) : IFirstRequest
{
    public void Send()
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
