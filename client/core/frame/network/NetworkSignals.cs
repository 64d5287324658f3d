namespace Tessary.Client.Core.Frame.Network;

public sealed class NetworkConnectionEstablishedSignal : Signal<NetworkConnectionEstablishedSignal, NetworkReachability>;

public sealed class NetworkConnectionInterruptedSignal : Signal<NetworkConnectionInterruptedSignal, NetworkReachability>;

/// <summary>Follows the other two, and also tells of a change from one kind of network to another.</summary>
public sealed class NetworkReachabilityChangedSignal : Signal<NetworkReachabilityChangedSignal, NetworkReachability>;
