namespace Tessary.Client.Core.Phones.Transparency;

/// <summary>The system's side of the tracking prompt.</summary>
public interface ITrackingPrompt
{
    void SetListener(NativeReceiver receiver);

    /// <summary>Shows the prompt; the answer goes to the listener.</summary>
    void RequestTrackingAuthorization();

    string GetAdvertisingIdentifier();

    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();
}

/// <summary>A system without the prompt: it knows no status, and says so at once when asked.</summary>
public sealed class TrackingPromptMock : ITrackingPrompt
{
    private NativeReceiver? listener;

    public void SetListener(NativeReceiver receiver) => listener = receiver;

    public void RequestTrackingAuthorization() => listener?.ATT_Engine_RequestTrackingAuthorization("-1");

    public string GetAdvertisingIdentifier() => AppTrackingTransparencyConstants.NATIVE_FALLBACK_ADVERTISEMENT_IDENTIFIER;

    public AppTrackingTransparencyStatus GetTrackingAuthorizationStatus() => AppTrackingTransparencyStatus.Unknown;
}
