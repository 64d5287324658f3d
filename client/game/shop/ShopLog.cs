using Tessary.Api.Services;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

/// <summary>With the id of the shop session.</summary>
public sealed class TrackOpenShopCommand : Command<string>;

public sealed class TrackCloseShopCommand : Command;

public sealed class TrackShopPurchaseCancelled : Command;

public sealed class TrackShopError : Command<PaymentError>;

/// <summary>A purchase could not pass from one step to the next, with the reason.</summary>
public sealed class TrackShopTransitionError : Command<string>;

/// <summary>Tells the server's log what happens in the shop.</summary>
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
