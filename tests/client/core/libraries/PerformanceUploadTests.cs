/*
 * Checks that finishing the performance tracker posts its file as a multipart form to the address
 * in the settings. A loopback listener is the server; it must be started before the host is
 * created, because its port is written into the settings file the host is given. ReadUpTo then
 * collects the raw request for the assertions.
 */
using System.Net;
using System.Net.Sockets;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class PerformanceUploadTests
{
    [Fact]
    public void The_file_goes_as_a_form_to_where_the_settings_say()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var accepted = server.AcceptTcpClientAsync();
        using var host = new HeadlessHost(new MemorySource().With(
            "settings/performancetracker/PerformanceTrackerSettings.xml",
            $"""<PerformanceTrackerSettings server-address="http://{server.LocalEndpoint}/perf" />"""));
        var tracker = new PerformanceTrackerService();
        tracker.CreateStopwatch("start").End();

        tracker.Finish();

        host.RunUntil(() => accepted.IsCompleted);
        // The clock was not advanced, so start, end and depth are all 0.
        var request = ReadUpTo("start&0&0&0", accepted);
        Assert.StartsWith("POST /perf", request[0]);
        Assert.Contains(request, line => line.StartsWith("Content-Type: multipart/form-data"));
        Assert.Contains(request, line => line.Contains("name=upfile") && line.Contains("_perf-"));
    }

    private static List<string> ReadUpTo(string lastLine, Task<TcpClient> accepted)
    {
        using var connection = accepted.Result;
        // Limits each blocking read to 20 seconds, so a stalled upload fails the test instead of
        // hanging it.
        connection.ReceiveTimeout = 20_000;
        using var reader = new StreamReader(connection.GetStream());
        var lines = new List<string>();
        // Stops at the known last line of the file, because the client may keep the connection
        // open and no end of stream would come. If the stream does end early, the exception breaks
        // the loop.
        while (lines.LastOrDefault() != lastLine)
            lines.Add(reader.ReadLine() ?? throw new EndOfStreamException());
        return lines;
    }
}
