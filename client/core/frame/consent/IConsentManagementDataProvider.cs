namespace Tessary.Client.Core.Frame.Consent;

public interface IConsentManagementDataProvider
{
    bool IsConsentManagementFeatureFlagActive();
}
