/*
 * Registers the device signals with the classes that fire them, the exit prompt command with its
 * handler, and the controllers behind both.
 */
using Tessary.Client.Engine.Input;

namespace Tessary.Client.Engine.Device;

public sealed class DeviceConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<DeviceOrientationChangeSignal>().FiredBy<DeviceOrientationMonitor>();
        Signal<DeviceResolutionChangedSignal>().FiredBy<DeviceResolutionMonitor>();
        Signal<BackButtonPressedSignal>().FiredBy<TouchManager>();
        Signal<BackButtonPressedWithoutOpenDialogsSignal>().FiredBy<BackButtonController>();
    }

    protected override void BindCommands() =>
        Command<ShowExitGamePromptCommand>().To((BackButtonController c) => c.ShowExitGamePrompt);

    protected override void BindControllers()
    {
        Controller<BackButtonController>();
        // The monitors are exposed as ITickable because they compare the screen size, and fire,
        // only inside Tick.
        Controller<DeviceOrientationMonitor>().As<ITickable>();
        Controller<DeviceResolutionMonitor>().As<ITickable>();
    }
}
