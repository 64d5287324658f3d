namespace Tessary.Client.Core.Frame.Consent;

/// <summary>Consent to personalised ads. The service that asks for it exists only on phones, so a desktop is never asked.</summary>
public interface IConsentManagementDataProvider
{
    /// <summary>The id of the player's record at the consent service, if a phone of theirs has made one.</summary>
    string? GetUserControllerId();

    /// <summary>Whether no further answer of the player's is needed before an ad.</summary>
    bool HasConsent();

    bool IsSdkInitialized();

    bool IsConsentManagementFeatureFlagActive();
}
