namespace Tessary.Client.Core.Libraries.Devices;

/// <summary>What the client runs on. Each record is read once and kept, unless an update is forced.</summary>
public interface IDeviceInfoService
{
    DeviceInfoVO ReadDeviceInfo(bool forceUpdate = false);

    DeviceInfoExtrasVO GetDeviceInfoExtras(bool forceUpdate = false);
}
