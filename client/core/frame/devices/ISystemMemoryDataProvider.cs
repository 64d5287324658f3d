/*
 * Supplies the memory size that the low-memory check compares with its limits.
 */
namespace Tessary.Client.Core.Frame.Devices;

public interface ISystemMemoryDataProvider
{
    /// <summary>In megabytes.</summary>
    int GetSystemMemorySize();
}
