/*
 * Registers the signals, the model and the controller of the push channel. One
 * StompConnectionModel is offered under two interfaces, so that readers get the values without the
 * setters that StompConnectionController uses.
 */
namespace Tessary.Client.Core.Communication.Socket;

public sealed class SocketConnectionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<SocketConnectionStatusChangedSignal>();
        Signal<StompClientConnectedSignal>().FiredBy<StompBackendConnection>();
        Signal<StompClientDisconnectedSignal>().FiredBy<StompBackendConnection>();
    }

    protected override void BindModels() =>
        Model<StompConnectionModel>().As<IStompSocketConnectionDataProvider>().As<IStompConnectionModelSetter>();

    protected override void BindControllers() => Controller<StompConnectionController>();
}
