/*
 * Keeps each record from the native wrapper in a field of its own, so that later calls return the
 * same object.
 */
namespace Tessary.Client.Core.Libraries.Devices;

/// <summary>Describes the device. The information is read once and then cached, unless an update is forced.</summary>
public interface IDeviceInfoService
{
    DeviceInfoVO ReadDeviceInfo(bool forceUpdate = false);

    DeviceInfoExtrasVO GetDeviceInfoExtras(bool forceUpdate = false);
}

public sealed class DeviceInfoService : IDeviceInfoService
{
    private DeviceInfoVO? deviceInfo;
    private DeviceInfoExtrasVO? extras;

    /// <summary>
    /// Can be set only while the service is being created.
    /// </summary>
    public IDeviceInfoNativeWrapper NativeWrapper { private get; init; } = new DeviceInfoNativeWrapperDesktop();

    public DeviceInfoVO ReadDeviceInfo(bool forceUpdate = false) =>
        forceUpdate || deviceInfo is null ? deviceInfo = NativeWrapper.ReadDeviceInfo() : deviceInfo;

    /// <summary>
    /// Forcing an update here leaves deviceInfo as it was. Without it, a later change of language
    /// or screen goes unnoticed.
    /// </summary>
    public DeviceInfoExtrasVO GetDeviceInfoExtras(bool forceUpdate = false) =>
        forceUpdate || extras is null ? extras = NativeWrapper.ReadDeviceInfoExtras() : extras;
}
