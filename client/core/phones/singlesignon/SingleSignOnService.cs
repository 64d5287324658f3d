/*
 * Offers sign-on to the game by passing each operation to an INativeWrapper. Requests go down to
 * the wrapper, and results come back through the receiver, which the constructor gives to the
 * wrapper. Init must come before Authenticate and SignOut if the game is to hear their results.
 */
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>Signs the player in through a native plug-in. Desktops do not have such a plug-in.</summary>
public sealed class SingleSignOnService : ISingleSignOnService
{
    /// <summary>
    /// A field initialiser runs before the constructor's body, so the receiver exists by the time
    /// SetListener needs it.
    /// </summary>
    private readonly SingleSignOnReceiver receiver =
        ListenerNode.Create(ListenerNode.CorePath, "SingleSignOn").Add<SingleSignOnReceiver>();
    private readonly INativeWrapper wrapper;

    public SingleSignOnService(INativeWrapper nativeWrapper)
    {
        wrapper = nativeWrapper;
        wrapper.SetListener(receiver);
    }

    /// <summary>
    /// Only sets the receiver's callbacks; calling it again replaces the earlier ones.
    /// </summary>
    public void Init(ISingleSignOnGameCallbacks gameCallbacks) => receiver.SetGameCallbacks(gameCallbacks);

    public void Authenticate(SingleSignOnConfig config) => wrapper.Authenticate(config);

    public void SignOut(SingleSignOnProvider provider) => wrapper.SignOut(provider);

    public bool IsAuthenticated(SingleSignOnProvider provider) => wrapper.IsAuthenticated(provider);

    public string? GetPlayerId(SingleSignOnProvider provider) => wrapper.GetPlayerId(provider);

    public string? GetPlayerDisplayName(SingleSignOnProvider provider) => wrapper.GetPlayerDisplayName(provider);

    public string? GetPlayerEmail(SingleSignOnProvider provider) => wrapper.GetPlayerEmail(provider);

    public T? GetVerificationSignature<T>(SingleSignOnProvider provider) where T : class, ISingleSignOnSignature =>
        wrapper.GetVerificationSignature<T>(provider);

    public bool IsProviderAvailable(SingleSignOnProvider provider) => wrapper.IsProviderAvailable(provider);

    public bool IsTokenValid(SingleSignOnProvider provider) => wrapper.IsTokenValid(provider);
}
