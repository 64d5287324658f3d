/*
 * Reads the memory size from the current stage's host device at each call.
 */
namespace Tessary.Client.Core.Frame.Devices;

public sealed class SystemMemoryDataProvider : ISystemMemoryDataProvider
{
    public int GetSystemMemorySize() => Stage.Current.Get<HostDevice>().MemoryMegabytes;
}
