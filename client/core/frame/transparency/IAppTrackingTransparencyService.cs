namespace Tessary.Client.Core.Frame.Transparency;

public interface IAppTrackingTransparencyService
{
    void Init(IAppTrackingTransparencyGameCallbacks gameCallbacks);

    /// <summary>Shows the system's prompt. The callbacks may hear the answer before this returns.</summary>
    void RequestTrackingAuthorization();

    /// <summary>False while the system keeps the identifier to itself.</summary>
    bool TryGetAdvertisingIdentifier(out string identifier);

    AppTrackingTransparencyStatus GetTrackingAuthorizationStatus();
}
