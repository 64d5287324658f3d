/*
 * Connects the game with the system's tracking prompt. Requests and queries go straight to the
 * wrapper, while the answer to a request comes back through a NativeReceiver, which passes it to
 * the callbacks set by Init. An answer that arrives before Init is dropped, because the receiver
 * has no callbacks yet.
 */
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Phones.Transparency;

public interface IAppTrackingTransparencyService
{
    void Init(IAppTrackingTransparencyGameCallbacks gameCallbacks);

    /// <summary>Shows the system's prompt. The callbacks may receive the answer before this method returns.</summary>
    void RequestTrackingAuthorization();

    /// <summary>Returns false if the system does not reveal the identifier.</summary>
    bool TryGetAdvertisingIdentifier(out string identifier);

    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();
}

public sealed class AppTrackingTransparencyService : IAppTrackingTransparencyService
{
    /// <summary>
    /// Created by the field initializer, so it exists before the constructor gives it to the
    /// wrapper as listener.
    /// </summary>
    private readonly NativeReceiver receiver =
        ListenerNode.Create(ListenerNode.CorePath, "AppTrackingTransparency").Add<NativeReceiver>();

    private readonly ITrackingPrompt wrapper;

    public AppTrackingTransparencyService(ITrackingPrompt nativeWrapper)
    {
        wrapper = nativeWrapper;
        wrapper.SetListener(receiver);
    }

    public void Init(IAppTrackingTransparencyGameCallbacks gameCallbacks) => receiver.GameCallbacks = gameCallbacks;

    public void RequestTrackingAuthorization() => wrapper.RequestTrackingAuthorization();

    public bool TryGetAdvertisingIdentifier(out string identifier)
    {
        identifier = wrapper.GetAdvertisingIdentifier();
        // The identifier is filled in even if the result is false, so callers have to check the
        // result before they use it.
        return identifier != AppTrackingTransparencyConstants.NATIVE_FALLBACK_ADVERTISEMENT_IDENTIFIER;
    }

    public AppTrackingTransparencyStatus GetTrackingAuthorizationStatus() => wrapper.GetTrackingAuthorizationStatus();
}
