namespace Tessary.Client.Core.Frame.Network;

public sealed class NetworkConnectionEstablishedSignal : Signal<NetworkConnectionEstablishedSignal, NetworkReachability>;

public sealed class NetworkConnectionInterruptedSignal : Signal<NetworkConnectionInterruptedSignal, NetworkReachability>;

/// <summary>The connection has been established or interrupted, or has changed to another kind of network.</summary>
public sealed class NetworkReachabilityChangedSignal : Signal<NetworkReachabilityChangedSignal, NetworkReachability>;
