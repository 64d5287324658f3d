/*
 * Polls the reachability of the network from OnUpdate and keeps the result in Status. SetStatus
 * ignores an unchanged result; otherwise it stores the new one and then fires the signals, so
 * listeners that read Status already see the new value.
 */
using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Frame.Network;

public interface INetworkConnection
{
    /// <summary>Whether the device is connected to a network. Also true if the game server runs on this machine.</summary>
    bool HasNetworkConnection { get; }

    NetworkReachability Status { get; }
}

/// <summary>
/// Checks the connection every two seconds. Before the first check, the device counts as not connected.
/// </summary>
public sealed class NetworkConnection : Component, INetworkConnection
{
    private const float CHECK_INTERVAL = 2;

    [Inject] private readonly NetworkConnectionEstablishedSignal.Trigger established = null!;
    [Inject] private readonly NetworkConnectionInterruptedSignal.Trigger interrupted = null!;
    [Inject] private readonly NetworkReachabilityChangedSignal.Trigger changed = null!;
    /// <summary>
    /// Starts at the full interval, so that the first update checks at once instead of two seconds
    /// later.
    /// </summary>
    private float timeSinceLastCheck = CHECK_INTERVAL;

    public bool HasNetworkConnection => Status != NetworkReachability.NotReachable;

    public NetworkReachability Status { get; private set; }

    protected override void OnUpdate()
    {
        timeSinceLastCheck += Stage.Time.Delta;
        if (timeSinceLastCheck < CHECK_INTERVAL)
            return;
        // Time beyond the interval is dropped: at 1.8 seconds, a frame of 0.5 gives 2.3, which
        // triggers a check, and counting starts again from 0.
        timeSinceLastCheck = 0;
        // A server on this machine needs no network, so the device is not even asked.
        var isReachable = ServerSettings.Current.IsOnThisMachine || Stage.Get<HostDevice>().IsNetworkReachable;
        SetStatus(isReachable ? NetworkReachability.ReachableViaLocalAreaNetwork : NetworkReachability.NotReachable);
    }

    private void SetStatus(NetworkReachability status)
    {
        // Status starts as NotReachable, so a first check without a network fires nothing.
        if (status == Status)
            return;
        // Must be read before Status changes, because HasNetworkConnection is computed from it.
        var hadConnection = HasNetworkConnection;
        Status = status;
        ErrorTracking.Log($"Internetstatus changed to {status}");
        if (!hadConnection)
        {
            ErrorTracking.Log("Internet connection established");
            established.Fire(status);
        }
        else if (!HasNetworkConnection)
        {
            ErrorTracking.Log("Internet connection interrupted");
            interrupted.Fire(status);
        }

        // Follows the more specific signal: going from NotReachable to a local network fires
        // established, then changed.
        changed.Fire(status);
    }
}
