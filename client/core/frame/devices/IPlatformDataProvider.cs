namespace Tessary.Client.Core.Frame.Devices;

public interface IPlatformDataProvider
{
    bool Is64BitProcess { get; }

    RuntimePlatform GetRuntimePlatform();

    /// <summary>False on every system but iOS.</summary>
    bool IsIosAtLeast(Version version);
}
