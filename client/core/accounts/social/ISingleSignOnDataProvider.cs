using Tessary.Client.Core.Libraries.SingleSignOn;

namespace Tessary.Client.Core.Accounts.Social;

public interface ISingleSignOnDataProvider
{
    bool IsLoggedInViaSSO();

    SingleSignOnProvider GetLoggedInProvider();

    bool IsProviderAvailable(SingleSignOnProvider provider);
}
