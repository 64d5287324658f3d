namespace Tessary.Client.Core.Frame.Transparency;

/// <summary>A system without the prompt: it knows no status, and says so at once when asked.</summary>
public sealed class TrackingPromptMock : ITrackingPrompt
{
    private NativeReceiver? listener;

    public void SetListener(NativeReceiver receiver) => listener = receiver;

    public void RequestTrackingAuthorization() => listener?.ATT_Engine_RequestTrackingAuthorization("-1");

    public string GetAdvertisingIdentifier() => AppTrackingTransparencyConstants.NATIVE_FALLBACK_ADVERTISEMENT_IDENTIFIER;

    public AppTrackingTransparencyStatus GetTrackingAuthorizationStatus() => AppTrackingTransparencyStatus.Unknown;
}
