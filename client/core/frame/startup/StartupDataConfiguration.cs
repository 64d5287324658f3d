using Tessary.Client.Core.Content;

namespace Tessary.Client.Core.Frame.Startup;

public sealed class StartupDataConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<StartupDataMissingSignal>().FiredBy<StartupDataController>();
        Signal<CityStartupProcessedSignal>().FiredBy<StartupModel>();
    }

    protected override void BindCommands()
    {
        Command<GetStartupDataCommand>().To((StartupDataController c) => c.RequestStartupData);
        Command<ProcessStartupDataCommand>().To((StartupDataController c) => c.ProcessStartupData);
    }
}
