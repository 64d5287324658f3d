using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Frame.Devices;

/// <summary>What the client runs on; the same records for the whole run.</summary>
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
