using Tessary.Client.Core.Libraries.SingleSignOn;

namespace Tessary.Client.Core.Accounts.Social;

public interface ISingleSignOnModelSetter
{
    void SetLoginWithProvider(SingleSignOnProvider provider);

    void SetProviderAvailability(SingleSignOnProvider provider, bool isAvailable);

    void Reset();
}
