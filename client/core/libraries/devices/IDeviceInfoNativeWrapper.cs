namespace Tessary.Client.Core.Libraries.Devices;

/// <summary>Asks the system anew at every call.</summary>
public interface IDeviceInfoNativeWrapper
{
    DeviceInfoVO ReadDeviceInfo();

    DeviceInfoExtrasVO ReadDeviceInfoExtras();
}
