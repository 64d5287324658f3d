using System.Globalization;

namespace Tessary.Client.Core.Phones.Transparency;

/// <summary>Tells the game whether the player allows tracking. The system sends the answer as the number of a status.</summary>
public sealed class NativeReceiver : Component
{
    public IAppTrackingTransparencyGameCallbacks? GameCallbacks { get; set; }

    public void ATT_Engine_RequestTrackingAuthorization(string text) => GameCallbacks?.OnRequestTrackingAuthorizationResponded(
        int.TryParse(text, CultureInfo.InvariantCulture, out var status)
            ? (AppTrackingTransparencyStatus)status
            : AppTrackingTransparencyStatus.Unknown);
}
