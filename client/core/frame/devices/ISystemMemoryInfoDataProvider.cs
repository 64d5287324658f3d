namespace Tessary.Client.Core.Frame.Devices;

public interface ISystemMemoryInfoDataProvider
{
    /// <summary>Whether features should lower their quality or do less at once. Never on a desktop.</summary>
    bool IsLowMemoryDevice();
}
