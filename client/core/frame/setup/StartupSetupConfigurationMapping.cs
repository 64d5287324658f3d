namespace Tessary.Client.Core.Frame.Setup;

/// <summary>Lets the screen sleep as the system's own setting says.</summary>
public sealed class SetupGeneralDeviceSettings : IStartupSetup
{
    public void Setup() => Stage.Current.Get<HostDevice>().KeepScreenAwake = false;
}

/// <summary>Runs the set-up steps when the container makes it.</summary>
public sealed class StartupSetupController
{
    public StartupSetupController(Container container)
    {
        container.Create<SetupDefaultMarketAndLocalization>().Setup();
        container.Create<SetupGameStates>().Setup();
        container.Create<SetupGeneralDeviceSettings>().Setup();
    }
}

public sealed class StartupSetupConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<StartupSetupController>();
}
