namespace Tessary.Client.Core.Frame.Transparency;

/// <summary>The system's side of the tracking prompt.</summary>
public interface ITrackingPrompt
{
    void SetListener(NativeReceiver receiver);

    /// <summary>Shows the prompt; the answer goes to the listener.</summary>
    void RequestTrackingAuthorization();

    string GetAdvertisingIdentifier();

    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();
}
