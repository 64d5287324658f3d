/*
 * Sends this client's version to a market's server and stores the connection details from the
 * answer. CheckMarketVersion starts the request, and the outcome comes back through the overridden
 * handlers. A set of market ids, filled before sending and cleared on success or error, keeps a
 * second check of the same market from starting while one runs. Success sets the connected market,
 * an error is tracked, and giving up fails the login attempt silently.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts.Session;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>Asks a market whether it accepts this version of the client, and where the market's static data is.</summary>
public sealed class VersionController(IMarketModelSetters marketSetters, INetworkConnection network, LoginAttempt attempt)
    : HttpRequestResponseController<MobileVersionResponseVO, Market, object?>(Call)
{
    /// <summary>
    /// Static because it is passed to the base constructor, where instance members cannot be used
    /// yet.
    /// </summary>
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/version", "Couldn't request server version", "Couldn't request server version. StatusCode: {0}",
        "Request server version", "Server version couldn't be determined");

    /// <summary>
    /// One silent retry means two tries before the popup offers another.
    /// </summary>
    private static readonly BaseBackendRequestSettings VERSION_CHECK_SETTINGS =
        new(numberOfSilentRetries: 1, shouldShowRetryPopup: true);

    private readonly HashSet<string> marketsBeingVersionChecked = [];

    /// <summary>
    /// Different markets may be checked at the same time; repeats for one market are stopped by the
    /// id set instead.
    /// </summary>
    protected override bool AllowParallelRequests => true;

    public void CheckMarketVersion(Market market, IBackendRequestSettings? settings)
    {
        // Add returns false for an id already in the set, so a duplicate call is only logged and
        // its settings are ignored.
        if (marketsBeingVersionChecked.Add(market.Id))
            SendHttpRequest(
                new MobileVersionRequestVO { version = AppVersion.Text }, market, null, settings ?? VERSION_CHECK_SETTINGS);
        else
            ErrorTracking.Log($"Already checking version for market {market.Id}");
    }

    public override void OnSuccess(MobileVersionResponseVO responseVO, Market server, object? param)
    {
        // Removed before the setter runs, so a new check started from there does not count as a
        // duplicate.
        marketsBeingVersionChecked.Remove(server.Id);
        marketSetters.SetConnectedMarket(MarketConnectionInfo.FromVo(server, responseVO));
        ErrorTracking.Log($"VersionController - Success for market: {server.Id} backendVersion: {responseVO.backendVersion} "
            + $"backendHash:{responseVO.backendHash}");
    }

    public override void OnError(IError lastError, Market server, object? param)
    {
        // Without this, later checks of the market would only be logged.
        marketsBeingVersionChecked.Remove(server.Id);
        EventTracking.LogCustomEvent(
            new RequestVersionErrorEventTracking(
                lastError.GetLogMessage(), network.HasNetworkConnection, network.Status.ToString()));
    }

    protected override void OnGaveUp(IError error, object? param) => attempt.FailSilently();
}
