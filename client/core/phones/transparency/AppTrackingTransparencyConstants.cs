using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Phones.Transparency;

public static class AppTrackingTransparencyConstants
{
    /// <summary>The system returns this value if the game may not read the real advertising identifier.</summary>
    public const string NATIVE_FALLBACK_ADVERTISEMENT_IDENTIFIER = "00000000-0000-0000-0000-000000000000";

    public static readonly Version APP_TRACKING_TRANSPARENCY_MIN_VERSION = new(14, 5);

    /// <summary>Whether the operating system asks the player's consent to tracking. No desktop does.</summary>
    public static bool HasTrackingPrompt(this IPlatformDataProvider platform) =>
        platform.IsIosAtLeast(APP_TRACKING_TRANSPARENCY_MIN_VERSION);
}
