namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>The operations of sign-in providers. Results arrive through <see cref="ISingleSignOnGameCallbacks"/>.</summary>
public interface ISingleSignOnOperations
{
    void Authenticate(SingleSignOnConfig config);

    void SignOut(SingleSignOnProvider provider);

    bool IsAuthenticated(SingleSignOnProvider provider);

    string? GetPlayerId(SingleSignOnProvider provider);

    string? GetPlayerDisplayName(SingleSignOnProvider provider);

    string? GetPlayerEmail(SingleSignOnProvider provider);

    /// <typeparam name="T">The type of signature that the provider uses.</typeparam>
    T? GetVerificationSignature<T>(SingleSignOnProvider provider) where T : class, ISingleSignOnSignature;

    bool IsProviderAvailable(SingleSignOnProvider provider);

    bool IsTokenValid(SingleSignOnProvider provider);
}
