namespace Tessary.Client.Core.Frame.Network;

public interface INetworkConnection
{
    /// <summary>Whether the servers can be reached at all. One on this machine always can.</summary>
    bool HasNetworkConnection { get; }

    NetworkReachability Status { get; }
}
