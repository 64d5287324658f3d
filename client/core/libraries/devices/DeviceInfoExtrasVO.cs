namespace Tessary.Client.Core.Libraries.Devices;

/// <param name="DeviceTypeBaseOnPixelDensity">"PHONE" or "TABLET".</param>
/// <param name="PixelDensity">Not a density, but the length of the screen's shorter side in units of 1/160 inch.</param>
/// <param name="OsLanguage">The language and country, such as "de-AT".</param>
public sealed record DeviceInfoExtrasVO(
    string HumanReadableDeviceName,
    string DeviceBrand,
    string Platform,
    string DeviceTypeBaseOnPixelDensity,
    int PixelDensity,
    string OsLanguage,
    string OsCountryCode,
    float ScreenScaleFactor);
