namespace Tessary.Client.Core.Libraries.Devices;

/// <summary>Reads information about the device from the operating system. Nothing is cached.</summary>
public interface IDeviceInfoNativeWrapper
{
    DeviceInfoVO ReadDeviceInfo();

    DeviceInfoExtrasVO ReadDeviceInfoExtras();
}
