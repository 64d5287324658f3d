/*
 * Builds both device records from the current stage's HostDevice and screen size, which are read
 * afresh on each call.
 */
namespace Tessary.Client.Core.Libraries.Devices;

/// <summary>
/// Describes the computer by its system, language and screen. Leaves out names and numbers that would identify the computer.
/// </summary>
public sealed class DeviceInfoNativeWrapperDesktop : IDeviceInfoNativeWrapper
{
    private const float DensityDefault = 160;
    private const int NarrowestTablet = 600;
    private const string Maker = "Generic";

    private static HostDevice Device => Stage.Current.Get<HostDevice>();

    public DeviceInfoVO ReadDeviceInfo()
    {
        var userAgent = $"Tessary/{AppVersion.Text} ({Device.Model}; {Device.SystemVersion})";
        return new DeviceInfoVO(Device.Model, Device.SystemName.ToLowerInvariant(), Device.SystemVersion, userAgent, Maker);
    }

    public DeviceInfoExtrasVO ReadDeviceInfoExtras()
    {
        var screen = Stage.Current.ScreenSize;
        // The cast drops the fraction. A shorter side of 1080 pixels gives 1800 at 96 dpi, a
        // TABLET, but 540 at 320 dpi, a PHONE.
        var density = (int)(Math.Min(screen.X, screen.Y) * DensityDefault / Device.Dpi);
        var language = Device.Language.Name;
        // The country is the last part of the language name, and only if that has two characters:
        // "zh-Hans-CN" gives "CN", while "de" and "es-419" give an empty string.
        return new DeviceInfoExtrasVO(
            HumanReadableDeviceName: Device.SystemDescription,
            DeviceBrand: Maker,
            Platform: "desktop",
            DeviceTypeBaseOnPixelDensity: density < NarrowestTablet ? "PHONE" : "TABLET",
            PixelDensity: density,
            OsLanguage: language,
            OsCountryCode: language.Split('-') is [_, .., { Length: 2 } country] ? country : "",
            ScreenScaleFactor: Device.Dpi / HostDevice.PlainDpi);
    }
}
