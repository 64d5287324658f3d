/*
 * Reports a failed version request together with the state of the connection, which helps to tell
 * network problems apart.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class RequestVersionErrorEventTracking(string errorMessage, bool hasConnection, string networkReachability)
    : CustomEvent(
        "Request Version Error",
        ("Error Message", errorMessage), ("Has Connection", hasConnection), ("Network Reachability", networkReachability));
