namespace Tessary.Client.Core.Frame.Network;

[Place(13)]
public sealed class NetworkConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<NetworkConnectionEstablishedSignal>().FiredBy<NetworkConnection>();
        Signal<NetworkConnectionInterruptedSignal>().FiredBy<NetworkConnection>();
        Signal<NetworkReachabilityChangedSignal>().FiredBy<NetworkConnection>();
    }

    protected override void BindControllers() =>
        BindLivingSceneNode<INetworkConnection, NetworkConnection>("InternetConnectionChecker");
}
