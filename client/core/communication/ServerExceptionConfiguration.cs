namespace Tessary.Client.Core.Communication;

public sealed class ServerExceptionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Container.BindSignal<SoftGameExceptionSignal>();

    protected override void BindControllers() => Container.Bind<ServerExceptionController>().ToSelf().NonLazy();
}
