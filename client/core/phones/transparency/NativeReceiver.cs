using System.Globalization;

namespace Tessary.Client.Core.Phones.Transparency;

/// <summary>Turns the system's answer to the prompt, a status as a number, into the game's callback.</summary>
public sealed class NativeReceiver : Component
{
    public IAppTrackingTransparencyGameCallbacks? GameCallbacks { get; set; }

    public void ATT_Engine_RequestTrackingAuthorization(string text) => GameCallbacks?.OnRequestTrackingAuthorizationResponded(
        int.TryParse(text, CultureInfo.InvariantCulture, out var status)
            ? (AppTrackingTransparencyStatus)status
            : AppTrackingTransparencyStatus.Unknown);
}
