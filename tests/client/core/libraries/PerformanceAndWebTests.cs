/*
 * Checks the stopwatch file of the performance tracker and the timeout handling of web requests.
 * The first test moves the host's clock by hand and reads the written file back. The second lets a
 * loopback listener play the server and runs the host's frames until the request is done.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tessary.Client.Core.Frame.Web;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class PerformanceAndWebTests : StageTest
{
    [Fact]
    public void Nested_stopwatches_are_written_in_order_inside_the_data_folder()
    {
        // The prefix points out of the folder, yet the file must still be found inside the data
        // folder below.
        var tracker = new PerformanceTrackerService("../");
        var outer = tracker.CreateStopwatch("outer");
        using (var inner = tracker.CreateStopwatch("inner"))
        {
            Host.Clock.Advance(TimeSpan.FromSeconds(1.5));
            // Ends the stopwatch before the using block disposes of it, so ending twice must
            // neither add a line nor change the time.
            inner.End();
        }

        // A running stopwatch reports 0, and its duration exists only after End.
        Assert.Equal(0, outer.Duration());
        outer.End();
        tracker.CreateStopwatch("größe").End();
        tracker.Finish();

        Assert.Equal(1500, outer.Duration());
        var file = Assert.Single(Directory.GetFiles(Host.Stage.DataFolder, "*_perf-01-06-2026_12-00-00-PM.txt"));
        // Each line holds name, start, end and nesting depth, in the order of creation, so outer
        // comes before inner though it ended later. Times here are seconds, while Duration gives
        // milliseconds. Letters outside ASCII become question marks.
        Assert.Equal("outer&0&1.5&0\ninner&0&1.5&1\ngr??e&1.5&1.5&0\n", File.ReadAllText(file));
    }

    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok", 20, "ok", null)]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n", 20, "", "HTTP 404")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nok", 0.5f, "", "Request aborted")]
    public void A_request_ends_with_its_reply_or_its_time(string reply, float timeout, string body, string? error)
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var accepted = server.AcceptSocketAsync();

        var operation = new HttpRequestMessage(HttpMethod.Get, $"http://{server.LocalEndpoint}/").SendWithTimeout(timeout);
        // Also stops when the request ends before it is accepted. ResultOf then gives null and the
        // reply is skipped, where reading Result would block.
        Host.RunUntil(() => accepted.IsCompleted || operation.IsDone);
        using var connection = ResultOf(accepted);
        connection?.Send(Encoding.ASCII.GetBytes(reply));
        Host.RunUntil(() => operation.IsDone);

        Assert.Equal((body, error), (Encoding.ASCII.GetString(operation.Body), operation.Error));
    }

    private static Socket? ResultOf(Task<Socket> accepted) => accepted.IsCompletedSuccessfully ? accepted.Result : null;
}
