using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.AspNetCore.WebSockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Tessary.World.Hosting;

/// <summary>
/// Runs the web server Kestrel without a .NET host. A host would take long to start. It would also take over the console and the
/// signals of the program that the world runs in.
/// </summary>
internal sealed class Listener(KestrelServer server, int port) : IAsyncDisposable
{
    private const int MaxBodyBytes = 256 * 1024;

    public int Port => port;

    /// <param name="port">The port to open, or 0 for any free port.</param>
    /// <param name="open">A socket that is already bound to the port, or null to open a new one.</param>
    /// <param name="handle">Answers every request.</param>
    /// <exception cref="IOException">The port cannot be opened.</exception>
    public static async Task<Listener> StartAsync(int port, Socket? open, RequestDelegate handle)
    {
        var log = NullLoggerFactory.Instance;
        var options = new KestrelServerOptions { AddServerHeader = false, Limits = { MaxRequestBodySize = MaxBodyBytes } };
        ListenOptions? endpoint = null;
        options.Listen(IPAddress.Loopback, port, listening => (endpoint = listening).Protocols = HttpProtocols.Http1);
        var sockets = new SocketTransportOptions();
        if (open is not null)
            sockets.CreateBoundListenSocket = _ => open;
        var transport = new SocketTransportFactory(Options.Create(sockets), log);
        var server = new KestrelServer(Options.Create(options), transport, log);
        var withSockets = new WebSocketMiddleware(handle, Options.Create(new WebSocketOptions()), log);
        try
        {
            await server.StartAsync(new Application(withSockets.Invoke), CancellationToken.None).ConfigureAwait(false);
        }
        catch (Exception failure) when (failure is SocketException or IOException)
        {
            throw new IOException($"Port {port} cannot be opened: {failure.GetBaseException().Message}", failure);
        }

        return new Listener(server, endpoint!.IPEndPoint!.Port);
    }

    public async ValueTask DisposeAsync()
    {
        await server.StopAsync(new CancellationToken(canceled: true)).ConfigureAwait(false);
        server.Dispose();
    }

    private sealed class Application(RequestDelegate handle) : IHttpApplication<HttpContext>
    {
        public HttpContext CreateContext(IFeatureCollection contextFeatures) => new DefaultHttpContext(contextFeatures);

        public Task ProcessRequestAsync(HttpContext context) => handle(context);

        public void DisposeContext(HttpContext context, Exception? exception)
        {
        }
    }
}
