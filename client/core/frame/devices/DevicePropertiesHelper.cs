namespace Tessary.Client.Core.Frame.Devices;

public static class DevicePropertiesHelper
{
    public const float TABLET_MINIMUM_DIAGONAL_SIZE = 6.5f;

    /// <summary>Of the window, as it is now.</summary>
    public static float DeviceDiagonalSizeInInches() => Stage.Current.ScreenSize.Length() / Stage.Current.Get<HostDevice>().Dpi;

    public static bool IsTablet() => DeviceDiagonalSizeInInches() > TABLET_MINIMUM_DIAGONAL_SIZE;

    public static bool IsIngameRatingPromptSupported() => IosHelper.HasMinimumVersion(new Version(10, 3));

    /// <summary>Never: this client has no Android runtime to ask.</summary>
    public static bool IsAndroidAppInstalled(string bundleIdentifier) => false;
}
