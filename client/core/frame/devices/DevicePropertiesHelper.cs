namespace Tessary.Client.Core.Frame.Devices;

public static class DevicePropertiesHelper
{
    public const float TABLET_MINIMUM_DIAGONAL_SIZE = 6.5f;

    /// <summary>The current diagonal of the game's window.</summary>
    public static float DeviceDiagonalSizeInInches() => Stage.Current.ScreenSize.Length() / Stage.Current.Get<HostDevice>().Dpi;

    public static bool IsTablet()
    {
        var diagonal = DeviceDiagonalSizeInInches();
        var isTablet = diagonal > TABLET_MINIMUM_DIAGONAL_SIZE;
        Log.Info($"is tablet: {isTablet} --> min diagonal: {TABLET_MINIMUM_DIAGONAL_SIZE} actual diagonal: {diagonal}");
        return isTablet;
    }

    public static bool IsIngameRatingPromptSupported() => IosHelper.HasMinimumVersion(new Version(10, 3));

    /// <summary>Always false, because this client cannot ask Android for installed apps.</summary>
    public static bool IsAndroidAppInstalled(string bundleIdentifier) => false;
}
