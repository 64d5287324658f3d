/*
 * Listens for market logins from injection until disposal, and answers each one with a request to
 * the market just entered, which carries the master session token. The response only becomes a
 * success or an error tracking event.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Phones.Apple;

/// <summary>
/// Sends the device's vendor identifier (IDFV) to the login server after every login. The player sees no errors.
/// </summary>
public sealed class IdentifierForVendorsController(
    PlayerLoggedIntoMarketSignal loggedIntoMarket, IAccountModelDataProvider account)
    : HttpRequestResponseController<SuccessVO, Market, object?>(Call), IDisposable
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/store-idfv", "Error while storing IDFV", "Couldn't store identifier for vendor. StatusCode: {0}",
        "Store IDFV", "IDFV store operation responded unexpectedly: {0}");

    /// <summary>
    /// Both popups are switched off and the request times out after ten seconds, because the player
    /// did not ask for it and its failure must not interrupt the game.
    /// </summary>
    private static readonly BaseBackendRequestSettings BackendRequestSettings =
        new(timeout: TimeSpan.FromSeconds(10), shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    public override void OnSuccess(SuccessVO responseVO, Market server, object? param) =>
        EventTracking.LogCustomEvent(new IdfvEventTracking(IdfvEventTracking.Status.Success));

    public override void OnError(IError lastError, Market server, object? param) =>
        EventTracking.LogCustomEvent(new IdfvEventTracking(IdfvEventTracking.Status.Error));

    public void Dispose() => loggedIntoMarket.Unlisten(OnLoggedIntoMarket);

    // The identifier is empty, because only native iOS code could read it.
    private void OnLoggedIntoMarket(CurrentMarket market) => SendHttpRequest(
        new MobileMasterStoreIdfvRequestVO { identifierForVendor = "", mid = account.GetMasterSessionToken() },
        market.MarketConnectionInfo.Market,
        null,
        BackendRequestSettings);

    /// <summary>
    /// Injection calls this method, so no other code has to start the controller. Dispose must
    /// remove the same handler, or later logins could still send requests.
    /// </summary>
    [Inject]
    private void Listen() => loggedIntoMarket.Listen(OnLoggedIntoMarket);
}
