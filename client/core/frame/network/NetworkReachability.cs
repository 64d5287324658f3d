/*
 * Lists the connection states; NotReachable has the value 0 and is therefore what
 * NetworkConnection starts with.
 */
namespace Tessary.Client.Core.Frame.Network;

public enum NetworkReachability
{
    NotReachable,
    ReachableViaCarrierDataNetwork,
    ReachableViaLocalAreaNetwork,
}
