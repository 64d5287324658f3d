using Tessary.Client.Core.Phones.SingleSignOn;

namespace Tessary.Client.Core.Phones.Social;

/// <summary>Receives the result of a sign-in with one provider.</summary>
public interface ISsoProviderController
{
    SingleSignOnProvider Provider { get; }

    void OnVerificationSuccess();

    void OnVerificationError(SingleSignOnError error);
}
