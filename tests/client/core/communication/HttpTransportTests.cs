/*
 * Sends one batch through the real HTTP transport to a local listener set as its proxy, and checks
 * the raw request line and headers. Serve reads the request on another thread and gives a fixed
 * reply, while the test thread runs the host until the outcome is over.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Http;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>What the transport puts on the wire, seen from a bare socket that poses as its proxy.</summary>
public sealed class HttpTransportTests : CommunicationFixture
{
    [Fact]
    public async Task A_batch_is_one_post_with_the_devices_headers_in_order()
    {
        // Port 0 lets the system pick a free one, which LocalEndpoint then tells.
        using var proxy = new TcpListener(IPAddress.Loopback, 0);
        proxy.Start();
        var settings = Container.Resolve<IHttpRequestModelManipulator>();
        settings.SetProxyAddress($"{proxy.LocalEndpoint}");
        settings.SetProxyActive(true);
        // The plus sign must be escaped in the query, and the sid holds a letter beyond ASCII and
        // a line break.
        Transport.Initialize("http://world.test/game/json", "c+f", "sïd\r\nForged: 1", Locale.de_DE);
        var seen = Task.Run(() => Serve(proxy, "[null]"));

        var outcome = Send(null, new RequestCityMapServiceUpdate());
        Host.RunUntil(() => outcome.IsOver);

        var lines = await seen;
        Assert.Equal("POST http://world.test/game/json?h=c%2Bf&lang=de_DE HTTP/1.1", lines[0]);
        Assert.Equal(
            "X-Requested-With Device-Name Os-Type Install-Id Os-Version User-Agent Device Device-Model Device-Manufacturer "
            + "App-Version App-Store sid Network-Type",
            string.Join(' ', lines[2..15].Select(line => line.Split(':')[0])));
        // The ï, the carriage return and the line feed each become a question mark, so the sid
        // stays one header.
        Assert.Contains("sid: s?d??Forged: 1", lines);
        // A null in the reply does not fail the batch, but is recorded as one error.
        Assert.Equal(("success", "ServerResponseCausedException"), (outcome.ToString(), Tracker.ErrorNames.Single()));
    }

    private static List<string> Serve(TcpListener listener, string body)
    {
        using var connection = listener.AcceptTcpClient();
        using var reader = new StreamReader(connection.GetStream());
        var lines = new List<string>();
        while (reader.ReadLine() is { Length: > 0 } line)
            lines.Add(line);
        // The headers end at the empty line; the body is read too before the reply goes out.
        reader.ReadBlock(new char[int.Parse(lines.Single(line => line.StartsWith("Content-Length")).Split(':')[1])]);
        connection.GetStream().Write(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {body.Length}\r\n\r\n{body}"));
        return lines;
    }
}
