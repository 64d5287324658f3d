using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Phones.Transparency;

public static class AppTrackingTransparencyConstants
{
    /// <summary>What a system gives out while it keeps the true advertising identifier to itself.</summary>
    public const string NATIVE_FALLBACK_ADVERTISEMENT_IDENTIFIER = "00000000-0000-0000-0000-000000000000";

    public static readonly Version APP_TRACKING_TRANSPARENCY_MIN_VERSION = new(14, 5);

    /// <summary>Whether the operating system asks the player's consent to tracking. No desktop does.</summary>
    public static bool HasTrackingPrompt(this IPlatformDataProvider platform) =>
        platform.IsIosAtLeast(APP_TRACKING_TRANSPARENCY_MIN_VERSION);
}
