namespace Tessary.Client.Core.Frame.Network;

public sealed class NetworkConnectionEstablishedSignal : Signal<NetworkConnectionEstablishedSignal, NetworkReachability>;

public sealed class NetworkConnectionInterruptedSignal : Signal<NetworkConnectionInterruptedSignal, NetworkReachability>;
