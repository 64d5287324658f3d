/*
 * Declares NetworkConnection as the source of the three connection signals, and binds it to
 * INetworkConnection as a scene node named "InternetConnectionChecker".
 */
namespace Tessary.Client.Core.Frame.Network;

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
