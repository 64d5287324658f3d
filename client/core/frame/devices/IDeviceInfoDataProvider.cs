using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Frame.Devices;

/// <summary>What the client runs on; the same records for the whole run.</summary>
public interface IDeviceInfoDataProvider
{
    DeviceInfoVO GetDeviceInfo();

    DeviceInfoExtrasVO GetDeviceInfoExtras();
}
