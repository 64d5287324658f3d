/*
 * Binds the models behind the low-memory check to their interfaces. SystemMemoryInfoDataProvider
 * receives the platform and the memory size through its constructor, so it depends on both of the
 * other bindings.
 */
namespace Tessary.Client.Core.Frame.Devices;

public interface IPlatformDataProvider
{
    bool Is64BitProcess { get; }

    RuntimePlatform GetRuntimePlatform();

    /// <summary>False on every system but iOS.</summary>
    bool IsIosAtLeast(Version version);
}

public sealed class PlatformDataProvider : IPlatformDataProvider
{
    public bool Is64BitProcess => Environment.Is64BitProcess;

    public bool IsIosAtLeast(Version version) => IosHelper.HasMinimumVersion(version);

    public RuntimePlatform GetRuntimePlatform() =>
        BuildDefines.IsAndroid ? RuntimePlatform.Android : BuildDefines.IsIOS ? RuntimePlatform.IPhone : RuntimePlatform.Desktop;
}

public interface ISystemMemoryDataProvider
{
    /// <summary>In megabytes.</summary>
    int GetSystemMemorySize();
}

public sealed class SystemMemoryDataProvider : ISystemMemoryDataProvider
{
    /// <summary>
    /// Asks the host device of the current stage at each call, so a stage must exist by then.
    /// </summary>
    public int GetSystemMemorySize() => Stage.Current.Get<HostDevice>().MemoryMegabytes;
}

public sealed class SystemMemoryConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// The check also takes an IDeviceInfoDataProvider, which this mapping does not bind, so it can
    /// be built only where one is available.
    /// </summary>
    protected override void BindModels()
    {
        Model<SystemMemoryDataProvider>().As<ISystemMemoryDataProvider>();
        Model<PlatformDataProvider>().As<IPlatformDataProvider>();
        Model<SystemMemoryInfoDataProvider>().As<ISystemMemoryInfoDataProvider>();
    }
}
