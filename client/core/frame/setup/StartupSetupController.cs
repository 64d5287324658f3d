namespace Tessary.Client.Core.Frame.Setup;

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
