namespace Tessary.Client.Core.Frame.Transparency;

public static class AppTrackingTransparencyConstants
{
    /// <summary>Whether the operating system asks the player's consent to tracking: iOS does from 14.5 on.</summary>
    public static bool HasPrompt => OperatingSystem.IsIOSVersionAtLeast(14, 5);
}
