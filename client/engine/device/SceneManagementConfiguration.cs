/*
 * Declares SceneManagementController as the source of both scene signals and registers it, so that
 * it can forward the scene events.
 */
namespace Tessary.Client.Engine.Device;

public sealed class SceneManagementConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<SceneLoadedSignal>().FiredBy<SceneManagementController>();
        Signal<SceneUnloadedSignal>().FiredBy<SceneManagementController>();
    }

    protected override void BindControllers() => Controller<SceneManagementController>();
}
