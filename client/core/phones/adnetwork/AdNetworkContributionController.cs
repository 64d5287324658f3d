using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Phones.AdNetwork;

/// <summary>
/// Registers the app once with the service that tells ad networks about installations. If the system is too old for this service,
/// the game tries again at every start.
/// </summary>
public sealed class AdNetworkContributionController(IAdNetworkAttributionService service, IPlatformDataProvider platform)
    : QuorController
{
    private const string AD_NETWORK_CONTRIBUTION_PLAYER_PREF_KEY = "ad-network-contribution-key";

    private static readonly Version AD_NETWORK_IOS_MIN_VERSION = new(14, 0);

    public void RegisterAppForAdNetworkAttribution()
    {
        if (platform.GetRuntimePlatform() != RuntimePlatform.IPhone)
            return;
        if (PlayerPrefsHelper.HasKey(AD_NETWORK_CONTRIBUTION_PLAYER_PREF_KEY))
        {
            ErrorTracking.Log("RegisterAppForAdNetworkAttribution already called.");
        }
        else if (!platform.IsIosAtLeast(AD_NETWORK_IOS_MIN_VERSION))
        {
            ErrorTracking.Log("No need to call RegisterAppForAdNetworkAttribution");
        }
        else
        {
            service.RegisterAppForAdNetworkAttribution();
            ErrorTracking.Log("Call RegisterAppForAdNetworkAttribution");
            PlayerPrefsHelper.SetInt(AD_NETWORK_CONTRIBUTION_PLAYER_PREF_KEY, 1);
        }
    }
}
