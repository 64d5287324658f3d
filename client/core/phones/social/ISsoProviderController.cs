using Tessary.Client.Core.Phones.SingleSignOn;

namespace Tessary.Client.Core.Phones.Social;

/// <summary>Waits for a sign-in with its provider, and hears exactly one outcome.</summary>
public interface ISsoProviderController
{
    SingleSignOnProvider Provider { get; }

    void OnVerificationSuccess();

    void OnVerificationError(SingleSignOnError error);
}
