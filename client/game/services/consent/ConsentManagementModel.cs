using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Services.Consent;

/// <summary>The player's consent to personalised ads. Only phones have a service that asks for consent.</summary>
public interface IConsentManagementDataProvider
{
    /// <summary>The id of the player's record at the consent service, or null if there is none.</summary>
    string? GetUserControllerId();

    /// <summary>The player's last answer, encoded in the advertising industry's standard format (TCF).</summary>
    string? GetCmpToken();

    /// <summary>Whether an ad can be shown without asking the player for consent first.</summary>
    bool HasConsent();

    bool IsSdkInitialized();

    bool IsOnSupportedPlatform();

    /// <summary>The ad to show once the player has answered the question for consent.</summary>
    IVideoAdContext? GetPendingVideoAd();

    bool IsConsentManagementFeatureFlagActive();

    /// <summary>Whether an answer that the player gave on another device should be fetched.</summary>
    bool ShouldImportConsent();

    bool HasAttemptedInit();
}

public interface IConsentManagementModelSetters
{
    void SetUserControllerId(string? id);

    void SetIsConsentManagementInitialized(bool initialized);

    void SetPendingVideoAd(IVideoAdContext? context);

    void SetHasConsent(bool consent);

    void SetCmpToken(string? token);

    void SetHasAttemptedInit();
}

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

    public bool HasConsent()
    {
        if (!IsConsentManagementFeatureFlagActive())
            return true;
        if (IsOnSupportedPlatform())
            return isSdkInitialized && hasConsent;
        ErrorTracking.Log("User was not asked for consent due to an unsupported platform");
        return true;
    }

    public bool ShouldImportConsent() =>
        features.IsFeatureFlagEnabled(FeatureFlag.CONSENT_IMPORT) && userControllerId is not null && !HasConsent();

    public void SetUserControllerId(string? id) => userControllerId = id;

    public void SetIsConsentManagementInitialized(bool initialized) => isSdkInitialized = initialized;

    public void SetPendingVideoAd(IVideoAdContext? context) => pendingVideoAd = context;

    public void SetHasConsent(bool consent) => hasConsent = consent;

    public void SetCmpToken(string? token) => cmpToken = token;

    public void SetHasAttemptedInit() => hasAttemptedInit = true;

    public override void Invalidate()
    {
        userControllerId = null;
        cmpToken = null;
        pendingVideoAd = null;
        isSdkInitialized = hasConsent = hasAttemptedInit = false;
    }
}
