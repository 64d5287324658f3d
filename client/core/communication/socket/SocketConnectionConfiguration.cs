namespace Tessary.Client.Core.Communication.Socket;

public sealed class SocketConnectionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Container.BindSignal<SocketConnectionStatusChangedSignal>();
        Container.BindSignal<StompClientConnectedSignal>().FiredBy<StompBackendConnection>();
        Container.BindSignal<StompClientDisconnectedSignal>().FiredBy<StompBackendConnection>();
    }

    protected override void BindModels()
    {
        Container.Bind<IStompSocketConnectionDataProvider>().To<StompConnectionModel>();
        Container.Bind<IStompConnectionModelSetter>().To<StompConnectionModel>();
    }

    protected override void BindControllers() => Container.Bind<StompConnectionController>().ToSelf().NonLazy();
}
