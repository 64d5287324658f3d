namespace Tessary.Client.Core.Frame.Setup;

/// <summary>Lets the screen sleep as the system's own setting says.</summary>
public sealed class SetupGeneralDeviceSettings : IStartupSetup
{
    public void Setup() => Stage.Current.Get<HostDevice>().KeepScreenAwake = false;
}
