/*
 * Carries a device's description; MakeModel is put together anew on each read.
 */
namespace Tessary.Client.Core.Libraries.Devices;

public sealed record DeviceInfoVO(
    string DeviceModelIdentifier, string OSType, string OSVersion, string UserAgent, string DeviceManufacturer)
{
    public string MakeModel => $"{DeviceManufacturer} {DeviceModelIdentifier}";
}
