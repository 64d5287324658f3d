using Tessary.Api.Services;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

/// <summary>Reports that the shop was opened. The argument is the id of the shop session.</summary>
public sealed class TrackOpenShopCommand : Command<string>;

public sealed class TrackCloseShopCommand : Command;

public sealed class TrackShopPurchaseCancelled : Command;

public sealed class TrackShopError : Command<PaymentError>;

/// <summary>
/// Reports that the shop could not do what was requested in its current state. The argument describes the request and the state.
/// </summary>
public sealed class TrackShopTransitionError : Command<string>;

/// <summary>Writes to the server's log what happens in the shop.</summary>
public sealed class ShopLog(LogToServerCommand log)
{
    public void LogOpenShop(string sessionId) => log.Execute(new RequestLogServiceTrackShopOpen(sessionId));

    public void LogCloseShop() => log.Execute(new RequestLogServiceTrackShopClose());

    public void LogPurchaseCancelled() => log.Execute(new RequestLogServiceTrackShopCancel(null));

    public void LogShopError(PaymentError error) =>
        log.Execute(new RequestLogServiceTrackShopError(null, "error", error.ErrorCode.ToString(), error.Message));

    public void LogShopTransitionError(string message) =>
        log.Execute(new RequestLogServiceTrackShopError(null, "error", "transition_error", message));
}
