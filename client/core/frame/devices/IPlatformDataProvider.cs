namespace Tessary.Client.Core.Frame.Devices;

public interface IPlatformDataProvider
{
    bool Is64BitProcess { get; }

    RuntimePlatform GetRuntimePlatform();
}
