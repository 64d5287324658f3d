namespace Tessary.Client.Core.Frame.Setup;

/// <summary>Lets the system turn off the screen when the device is not used.</summary>
public sealed class SetupGeneralDeviceSettings : IStartupSetup
{
    public void Setup() => Stage.Current.Get<HostDevice>().KeepScreenAwake = false;
}

/// <summary>Runs all set-up steps when the container starts.</summary>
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
