namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>What the game hears from a sign-in, on the main thread.</summary>
public interface ISingleSignOnGameCallbacks
{
    void OnAuthenticationSuccess(SingleSignOnProvider provider);

    void OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError error);

    void OnVerificationSignatureSuccess(SingleSignOnProvider provider);

    void OnVerificationSignatureFailed(SingleSignOnProvider provider, SingleSignOnError error);

    void OnSignedOut(SingleSignOnProvider provider);
}
