using Microsoft.AspNetCore.Http;
using Tessary.World.Accounts;
using Tessary.World.Content;
using Tessary.World.Faults;
using Tessary.World.Push;
using Tessary.World.Storage;

namespace Tessary.World.Hosting;

/// <summary>Passes each request to the part of the world that is responsible for the request's address.</summary>
internal sealed class Router(
    MarketServer market, GameServer game, PushChannel push, ContentNetwork content, FaultSwitches faults, WorldTime time,
    Action<Exception>? onFailure)
{
    /// <summary>The page that opens in the player's browser for privacy and for a forgotten password.</summary>
    private const string MarketSite =
        "This world of Tessary keeps its data only on the computer that runs it. It sends no e-mail, so it cannot reset a forgotten password.";

    private static readonly Exchange Unknown = new(() => Reply.NotFound);
    private static readonly Exchange Maintenance = new(() => Reply.Empty(StatusCodes.Status503ServiceUnavailable));

    public async Task HandleAsync(HttpContext context)
    {
        if (IsOfAWebPage(context.Request))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        context.Response.Headers.Date = DateTimeOffset.FromUnixTimeSeconds(time.Now).ToString("r");
        try
        {
            await faults.PlayAsync(await RouteAsync(context.Request), context);
        }
        catch (BadHttpRequestException bad)
        {
            context.Response.StatusCode = bad.StatusCode;
        }
        catch (Exception failure) when (failure is not (OperationCanceledException or IOException))
        {
            onFailure?.Invoke(failure);
            throw;
        }
    }

    // Any web page in the player's browser can send requests to this machine. If such a request could change something, or if the
    // page could read the answer, the request must be refused. It then has an Origin header, or its Host header contains the
    // domain of the web page. Neither is true for the client's requests.
    private static bool IsOfAWebPage(HttpRequest request) =>
        request.Headers.ContainsKey("Origin") || request.Host.Host.ToLowerInvariant() is not ("127.0.0.1" or "localhost");

    private async Task<Exchange> RouteAsync(HttpRequest request)
    {
        var path = request.Path.Value!.Split('/', StringSplitOptions.RemoveEmptyEntries);
        if (HttpMethods.IsGet(request.Method) && path is [Addresses.ContentSegment, .. var file])
            return new Exchange(() => content.Get(file, request.Headers.Range));
        if (faults.Maintenance)
            return Maintenance;
        if (path is [Addresses.SocketSegment])
            return new Exchange(() => new Reply(default) { Takeover = push.ServeAsync });
        if (path is [_, "update-in-progress"])
            return new Exchange(() => Reply.Empty(StatusCodes.Status200OK));
        if (HttpMethods.IsGet(request.Method) && path is [var site] && Markets.Exists(site))
            return new Exchange(() => Reply.Text(German.IsSpokenIn(site) ? LocalWorld.InGerman(MarketSite) : MarketSite));
        if (!HttpMethods.IsPost(request.Method) || path is [])
            return Unknown;

        using var buffer = new MemoryStream();
        await request.Body.CopyToAsync(buffer, request.HttpContext.RequestAborted);
        var body = buffer.ToArray();
        var exchange = path switch
        {
            ["mobile", "mobilemaster", var call] => new Exchange(() => market.AnswerMaster(Markets.Development, call, body)),
            [var id, "mobile", "mobilemaster", var call] when Markets.Exists(id) =>
                new Exchange(() => market.AnswerMaster(id, call, body)),
            [var world, "mobile", "mobilegame", var call] => new Exchange(() => market.AnswerGate(world, call, body)),
            [var world, "game", "json"] => game.Receive(world, request.Headers["sid"], request.Query["h"], body),
            _ => Unknown,
        };
        return German.IsSpokenIn(path[0]) ? exchange with { Answer = () => German.Translate(exchange.Answer()) } : exchange;
    }
}
