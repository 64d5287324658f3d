using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Frame.Devices;

public sealed class DeviceInfoDataProvider : IDeviceInfoDataProvider
{
    private readonly DeviceInfoService service = new();

    public DeviceInfoVO GetDeviceInfo() => service.ReadDeviceInfo();

    public DeviceInfoExtrasVO GetDeviceInfoExtras() => service.GetDeviceInfoExtras();
}
