/*
 * Holds the consent state in memory and derives from it whether ads need a further answer. Writers
 * use the setters interface and readers the data provider, both backed by the same fields. The
 * feature flag and the platform are queried on each call, so the answers can change without any
 * setter being called.
 */
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Core.Frame.Consent;

public sealed class ConsentManagementModel(IFeatureModelDataProvider features, IPlatformDataProvider platform)
    : InvalidatableModel, IConsentManagementDataProvider, IConsentManagementModelSetters
{
    private string? userControllerId, cmpToken;
    private IVideoAdContext? pendingVideoAd;
    private bool isSdkInitialized, hasConsent, hasAttemptedInit;

    public string? GetUserControllerId() => userControllerId;

    public string? GetCmpToken() => cmpToken;

    public IVideoAdContext? GetPendingVideoAd() => pendingVideoAd;

    public bool IsSdkInitialized() => isSdkInitialized;

    public bool HasAttemptedInit() => hasAttemptedInit;

    public bool IsOnSupportedPlatform() => platform.GetRuntimePlatform() is RuntimePlatform.Android or RuntimePlatform.IPhone;

    public bool IsConsentManagementFeatureFlagActive() => features.IsFeatureFlagEnabled(FeatureFlag.CMP_AD_CONSENT);

    /// <summary>
    /// Without the feature flag, or on an unsupported platform, consent counts as given. On a
    /// phone, a stored consent counts only once the SDK is initialized, so hasConsent alone still
    /// gives false.
    /// </summary>
    public bool HasConsent()
    {
        if (!IsConsentManagementFeatureFlagActive())
            return true;
        if (IsOnSupportedPlatform())
            return isSdkInitialized && hasConsent;
        ErrorTracking.Log("User was not asked for consent due to an unsupported platform");
        return true;
    }

    /// <summary>
    /// HasConsent comes last because it can write a log entry, which is skipped if the flag is off
    /// or no id is known.
    /// </summary>
    public bool ShouldImportConsent() =>
        features.IsFeatureFlagEnabled(FeatureFlag.CONSENT_IMPORT) && userControllerId is not null && !HasConsent();

    public void SetUserControllerId(string? id) => userControllerId = id;

    public void SetIsConsentManagementInitialized(bool initialized) => isSdkInitialized = initialized;

    public void SetPendingVideoAd(IVideoAdContext? context) => pendingVideoAd = context;

    public void SetHasConsent(bool consent) => hasConsent = consent;

    public void SetCmpToken(string? token) => cmpToken = token;

    public void SetHasAttemptedInit() => hasAttemptedInit = true;

    /// <summary>
    /// Also resets the initialized flag, so the controller's next initialization starts the ad
    /// network again.
    /// </summary>
    public override void Invalidate()
    {
        (userControllerId, cmpToken, pendingVideoAd) = (null, null, null);
        isSdkInitialized = hasConsent = hasAttemptedInit = false;
    }
}
