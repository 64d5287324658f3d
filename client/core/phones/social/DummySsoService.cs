/*
 * Stands in for the sign-on service and ignores every request. No callback is ever called, so a
 * caller must not wait for a result after Authenticate; IsProviderAvailable tells it beforehand.
 * Queries answer at once with false, an empty text or, for a signature, null.
 */
using Tessary.Client.Core.Phones.SingleSignOn;

namespace Tessary.Client.Core.Phones.Social;

/// <summary>For platforms without single sign-on: no provider is available and nobody is ever signed in.</summary>
public sealed class DummySsoService : ISingleSignOnService
{
    public void Init(ISingleSignOnGameCallbacks gameCallbacks)
    {
    }

    public void Authenticate(SingleSignOnConfig config)
    {
    }

    public void SignOut(SingleSignOnProvider provider)
    {
    }

    public bool IsAuthenticated(SingleSignOnProvider provider) => false;

    public string GetPlayerId(SingleSignOnProvider provider) => "";

    public string GetPlayerDisplayName(SingleSignOnProvider provider) => "";

    public string GetPlayerEmail(SingleSignOnProvider provider) => "";

    public T? GetVerificationSignature<T>(SingleSignOnProvider provider) where T : class, ISingleSignOnSignature => null;

    public bool IsProviderAvailable(SingleSignOnProvider provider) => false;

    public bool IsTokenValid(SingleSignOnProvider provider) => false;
}
