namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>Signs the player in with an account of the device's platform.</summary>
public interface ISingleSignOnService : ISingleSignOnOperations
{
    void Init(ISingleSignOnGameCallbacks gameCallbacks);
}
