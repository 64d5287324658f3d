namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>Signs the player in with an account of another service, such as Apple or Google.</summary>
public interface ISingleSignOnService : ISingleSignOnOperations
{
    void Init(ISingleSignOnGameCallbacks gameCallbacks);
}
