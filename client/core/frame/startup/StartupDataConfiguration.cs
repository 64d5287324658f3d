namespace Tessary.Client.Core.Frame.Startup;

public sealed class StartupDataConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<StartupDataMissingSignal>().FiredBy<StartupDataController>();

    protected override void BindCommands()
    {
        Command<GetStartupDataCommand>().To((StartupDataController c) => c.RequestStartupData);
        Command<ProcessStartupDataCommand>().To((StartupDataController c) => c.ProcessStartupData);
    }
}
