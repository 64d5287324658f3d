namespace Tessary.Client.Core.Libraries.Devices;

/// <param name="DeviceTypeBaseOnPixelDensity">"PHONE" or "TABLET".</param>
/// <param name="PixelDensity">The screen's shorter side, in pixels of 1/160 inch.</param>
/// <param name="OsLanguage">Such as "de-AT".</param>
public sealed record DeviceInfoExtrasVO(
    string HumanReadableDeviceName,
    string DeviceBrand,
    string Platform,
    string DeviceTypeBaseOnPixelDensity,
    int PixelDensity,
    string OsLanguage,
    string OsCountryCode,
    float ScreenScaleFactor);
