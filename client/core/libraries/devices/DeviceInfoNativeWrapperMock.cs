/*
 * Supplies device records made mostly of constants. Only the extras read the current stage, for
 * the screen, the dpi and the language.
 */
namespace Tessary.Client.Core.Libraries.Devices;

/// <summary>Returns fixed test data, except for the size of the screen and the language.</summary>
public sealed class DeviceInfoNativeWrapperMock : IDeviceInfoNativeWrapper
{
    public DeviceInfoVO ReadDeviceInfo() =>
        new("mock-model", "Editor", "mock-os-version", "mock-user-agent", "mock-device-manufacturer");

    /// <summary>
    /// PixelDensity is the screen's width in units of 1/160 inch: 1920 pixels at 96 dpi give 3200.
    /// The device type does not depend on it.
    /// </summary>
    public DeviceInfoExtrasVO ReadDeviceInfoExtras() => new(
        HumanReadableDeviceName: "mock-device-name",
        DeviceBrand: "mock-brand",
        Platform: "android",
        DeviceTypeBaseOnPixelDensity: "TABLET",
        PixelDensity: (int)(Stage.Current.ScreenSize.X * 160 / Stage.Current.Get<HostDevice>().Dpi),
        OsLanguage: SystemLanguages.Current.ToString(),
        OsCountryCode: "DE",
        ScreenScaleFactor: 1);
}
