namespace Tessary.Client.Core.Phones.Transparency;

/// <summary>The operating system's tracking prompt.</summary>
public interface ITrackingPrompt
{
    void SetListener(NativeReceiver receiver);

    /// <summary>Shows the prompt. The listener receives the answer.</summary>
    void RequestTrackingAuthorization();

    string GetAdvertisingIdentifier();

    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();
}

/// <summary>
/// Replaces the tracking prompt on systems that have none. Whether the player permits tracking is always unknown.
/// </summary>
public sealed class TrackingPromptMock : ITrackingPrompt
{
    private NativeReceiver? listener;

    public void SetListener(NativeReceiver receiver) => listener = receiver;

    public void RequestTrackingAuthorization() => listener?.ATT_Engine_RequestTrackingAuthorization("-1");

    public string GetAdvertisingIdentifier() => AppTrackingTransparencyConstants.NATIVE_FALLBACK_ADVERTISEMENT_IDENTIFIER;

    public AppTrackingTransparencyStatus GetTrackingAuthorizationStatus() => AppTrackingTransparencyStatus.Unknown;
}
