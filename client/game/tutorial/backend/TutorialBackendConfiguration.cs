/*
 * Connects the commands that switch the fake backend on and off to FakeBackendService, and
 * registers that service under its interface together with the resources controller that the fake
 * controllers share.
 */
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Tutorial.Backend;

public sealed class TutorialBackendConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<ActivateFakeBackendCommand>().To((FakeBackendService s) => s.Activate);
        Command<DeactivateFakeBackendCommand>().To((FakeBackendService s) => s.Deactivate);
    }

    protected override void BindControllers()
    {
        LazyController<FakeBackendService>().As<IFakeBackendService>();
        Controller<FakeResourcesController>();
    }
}
