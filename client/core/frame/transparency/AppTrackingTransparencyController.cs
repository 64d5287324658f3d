namespace Tessary.Client.Core.Frame.Transparency;

public sealed class AppTrackingTransparencyController(AppTrackingTransparencyOpeningFailedSignal.Trigger openingFailed) : QuorController
{
    /// <summary>Tells those who wait for the prompt that it will not come.</summary>
    public void RequestTrackingAuthorization()
    {
        ErrorTracking.Log("Attempting to request App Tracking authorization");
        openingFailed.Fire();
    }
}
