namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>Tells the game the results of signing in and out. Called on the main thread.</summary>
public interface ISingleSignOnGameCallbacks
{
    void OnAuthenticationSuccess(SingleSignOnProvider provider);

    void OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError error);

    void OnVerificationSignatureSuccess(SingleSignOnProvider provider);

    void OnVerificationSignatureFailed(SingleSignOnProvider provider, SingleSignOnError error);

    void OnSignedOut(SingleSignOnProvider provider);
}
