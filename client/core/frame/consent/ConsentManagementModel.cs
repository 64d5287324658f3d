using Tessary.Client.Game.Model.Features;

namespace Tessary.Client.Core.Frame.Consent;

public sealed class ConsentManagementModel(IFeatureModelDataProvider features)
    : InvalidatableModel, IConsentManagementDataProvider, IConsentManagementModelSetters
{
    private string? userControllerId;
    private bool isSdkInitialized;

    public string? GetUserControllerId() => userControllerId;

    public bool IsSdkInitialized() => isSdkInitialized;

    public bool IsConsentManagementFeatureFlagActive() => features.IsFeatureFlagEnabled(FeatureFlag.CMP_AD_CONSENT);

    public bool HasConsent()
    {
        if (IsConsentManagementFeatureFlagActive())
            ErrorTracking.Log("User was not asked for consent due to an unsupported platform");
        return true;
    }

    public void SetUserControllerId(string? id) => userControllerId = id;

    public void SetIsConsentManagementInitialized(bool initialized) => isSdkInitialized = initialized;

    public override void Invalidate() => (userControllerId, isSdkInitialized) = (null, false);
}
