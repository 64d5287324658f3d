namespace Tessary.Client.Core.Frame.Devices;

[Place(10)]
public sealed class SystemMemoryConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SystemMemoryDataProvider>().As<ISystemMemoryDataProvider>();
        Model<PlatformDataProvider>().As<IPlatformDataProvider>();
        Model<SystemMemoryInfoDataProvider>().As<ISystemMemoryInfoDataProvider>();
    }
}
