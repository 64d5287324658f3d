/*
 * Handles consent management without any consent service: initialization goes straight on to the
 * ad network, and a request to open the layer is only logged. The initialized flag in the model
 * makes a repeated initialization return early until the model is invalidated.
 */
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Shop.VideoAds;

namespace Tessary.Client.Core.Frame.Consent;

public sealed class ConsentManagementController(
    IConsentManagementDataProvider model, IConsentManagementModelSetters setters, VideoAdInitializeAdNetworkCommand startAdNetwork)
    : QuorController
{
    /// <summary>With nobody to ask, this starts the ad network, once for each login.</summary>
    public void InitializeConsentManagement()
    {
        if (model.IsSdkInitialized())
        {
            Note("Consent Management is already initialized.");
            return;
        }

        Note($"Could not initialize Consent Management due to not supported platform {RuntimePlatform.Desktop}.");
        startAdNetwork.Execute();
        // Set last, so if the command throws, the flag stays false and a later call tries again.
        setters.SetIsConsentManagementInitialized(true);
    }

    public void OpenConsentManagementLayer() =>
        Note($"Could not open consent management layer due to not supported platform {RuntimePlatform.Desktop}.");

    private static void Note(string message) => TagLog.Log<Tags.ConsentManagement>(message);
}
