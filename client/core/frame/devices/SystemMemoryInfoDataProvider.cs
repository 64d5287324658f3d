/*
 * Decides whether a device is low on memory, with a separate rule for each platform.
 */
namespace Tessary.Client.Core.Frame.Devices;

public interface ISystemMemoryInfoDataProvider
{
    /// <summary>Whether features should save memory, for example by lowering their quality. Always false on a desktop.</summary>
    bool IsLowMemoryDevice();
}

public sealed class SystemMemoryInfoDataProvider(
    IPlatformDataProvider platform, ISystemMemoryDataProvider memory, IDeviceInfoDataProvider device)
    : ISystemMemoryInfoDataProvider
{
    /// <summary>
    /// Both limits are inclusive: an Android device with 1536 MB is low on memory, while one with
    /// 1537 MB is so only if the blacklist applies.
    /// </summary>
    private const int AndroidLowEndMegabytes = 1536;
    private const int IosLowEndMegabytes = 1024;

    public bool IsLowMemoryDevice() => platform.GetRuntimePlatform() switch
    {
        RuntimePlatform.Android => memory.GetSystemMemorySize() <= AndroidLowEndMegabytes || IsBlacklistedAndroidDevice(),
        RuntimePlatform.IPhone => memory.GetSystemMemorySize() <= IosLowEndMegabytes,
        _ => false,
    };

    /// <summary>
    /// In a 64-bit process the result is false before the device information is even requested.
    /// </summary>
    private bool IsBlacklistedAndroidDevice() =>
        !platform.Is64BitProcess && SystemMemoryAndroidBlacklist.Contains(device.GetDeviceInfo().DeviceModelIdentifier);
}
