namespace Tessary.Client.Core.Libraries.SingleSignOn;

/// <summary>The system's side of signing in. It answers through the receiver.</summary>
public interface INativeWrapper : ISingleSignOnOperations
{
    void SetListener(SingleSignOnReceiver receiver);
}
