using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Frame.Devices;

/// <summary>Describes the device on which the client runs. The information is read only once.</summary>
public interface IDeviceInfoDataProvider
{
    DeviceInfoVO GetDeviceInfo();

    DeviceInfoExtrasVO GetDeviceInfoExtras();
}

public sealed class DeviceInfoDataProvider : IDeviceInfoDataProvider
{
    private readonly DeviceInfoService service = new();

    public DeviceInfoVO GetDeviceInfo() => service.ReadDeviceInfo();

    public DeviceInfoExtrasVO GetDeviceInfoExtras() => service.GetDeviceInfoExtras();
}
