/*
 * Saves the provider of the current login through PlayerPrefsHelper as the number of the enum,
 * where None means that nobody is logged in. Which providers are available is held only in memory
 * and has to be set again for each new model. Readers and the controller use the same object
 * through separate interfaces.
 */
using Tessary.Client.Core.Phones.SingleSignOn;

namespace Tessary.Client.Core.Phones.Social;

public interface ISingleSignOnDataProvider
{
    bool IsLoggedInViaSSO();

    SingleSignOnProvider GetLoggedInProvider();

    bool IsProviderAvailable(SingleSignOnProvider provider);
}

public interface ISingleSignOnModelSetter
{
    void SetLoginWithProvider(SingleSignOnProvider provider);

    void SetProviderAvailability(SingleSignOnProvider provider, bool isAvailable);

    void Reset();
}

public sealed class SingleSignOnModel : ISingleSignOnDataProvider, ISingleSignOnModelSetter
{
    private const string ProviderKey = "KeyOfTheCoreSingleSignOnProvider";

    private readonly Dictionary<SingleSignOnProvider, bool> providerAvailability = [];

    public bool IsLoggedInViaSSO() => GetLoggedInProvider() != SingleSignOnProvider.None;

    public SingleSignOnProvider GetLoggedInProvider() => (SingleSignOnProvider)PlayerPrefsHelper.GetInt(ProviderKey);

    /// <summary>
    /// A provider whose availability was never set counts as unavailable, because a missing key
    /// gives false.
    /// </summary>
    public bool IsProviderAvailable(SingleSignOnProvider provider) => providerAvailability.GetValueOrDefault(provider);

    public void SetLoginWithProvider(SingleSignOnProvider provider) => PlayerPrefsHelper.SetInt(ProviderKey, (int)provider);

    public void SetProviderAvailability(SingleSignOnProvider provider, bool isAvailable) =>
        providerAvailability[provider] = isAvailable;

    /// <summary>
    /// Clears only the saved login; the availability of the providers stays.
    /// </summary>
    public void Reset() => SetLoginWithProvider(SingleSignOnProvider.None);
}
