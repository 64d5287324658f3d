using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Core.Frame.Consent;

/// <summary>Consent to personalised ads. Only phones have a service that asks for it; a desktop is never asked.</summary>
public interface IConsentManagementDataProvider
{
    /// <summary>The id of the player's record at the consent service, if they have one.</summary>
    string? GetUserControllerId();

    /// <summary>The player's last answer, as a TCF consent string.</summary>
    string? GetCmpToken();

    /// <summary>Whether no further answer of the player's is needed before an ad.</summary>
    bool HasConsent();

    bool IsSdkInitialized();

    bool IsOnSupportedPlatform();

    /// <summary>The ad that waits for the player's answer.</summary>
    IVideoAdContext? GetPendingVideoAd();

    bool IsConsentManagementFeatureFlagActive();

    /// <summary>Whether an answer that the player gave on another device should be fetched.</summary>
    bool ShouldImportConsent();

    bool HasAttemptedInit();
}
