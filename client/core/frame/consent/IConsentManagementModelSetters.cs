namespace Tessary.Client.Core.Frame.Consent;

public interface IConsentManagementModelSetters
{
    void SetUserControllerId(string? id);

    void SetIsConsentManagementInitialized(bool initialized);
}
