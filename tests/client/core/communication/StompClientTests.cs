/*
 * Tests the STOMP client frame by frame over a ScriptedSocket, and at the end once over a real
 * socket. The class registers itself for the connection callbacks and writes each into heard,
 * where the tests add the results of promises, so that one list shows the order of it all. Open
 * sends CONNECT, and Connect also plays the server's answer. Frames and time-outs need the host to
 * run, while whatever the scripted socket receives is handled within the call.
 */
using Tessary.Client.Core.Communication.Socket.Stomp;
using Tessary.Client.Core.Communication.Socket.Transport;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class StompClientTests : IDisposable, IStompSocketServiceConnectionCallbacks
{
    private readonly HeadlessHost host = new();
    private readonly ScriptedSocket socket = new();
    private readonly CoreStompSocketService client;
    private readonly List<string> heard = [];

    public StompClientTests()
    {
        client = new CoreStompSocketService(new Node("Routines").Add<CoroutineService>(), socket);
        client.RegisterConnectionCallbacks(this);
    }

    [Fact]
    public void Frames_leave_in_the_next_frame_with_receipts_that_complete_their_promises()
    {
        Connect();
        client.SubscribeToQueue().OnSent(_ => heard.Add("sent")).OnSuccess(_ => heard.Add("subscribed"));
        client.SendMessage(new StompMessage("SEND", "hi", null)).OnError(frame => heard.Add(frame.Body!));
        // Only CONNECT has left; the two new frames wait for the next frame of the host.
        Assert.Single(socket.Sent);

        host.RunFrames();
        // The receipt answers the subscription and also says that resuming failed. The failure is
        // noted before the promise completes.
        socket.Receive("RECEIPT\nreceipt-id:1\nX-SocketServer-Resume:fail\nX-SocketServer-ResumeFailReason:cache_miss\n\n\0");
        socket.Receive("ERROR\nreceipt-id:2\n\nrefused\0");
        // The same receipt number once more: its promise is already settled, so the error goes to
        // the connection's own callback instead.
        socket.Receive("ERROR\nreceipt-id:2\nmessage:stray\n\n\0");

        // Receipts are numbered from 0, starting with CONNECT. The host header comes from the
        // address, and the other headers keep the order of Headers.
        Assert.Equal(
            [
                "CONNECT\npasscode:p\naccept-version:1.2\nheart-beat:10000,10000\nhost:push.test\nreceipt:0\n\n\0",
                "SUBSCRIBE\nid:sub-0\ndestination:/queue/\nreceipt:1\n\n\0",
                "SEND\nreceipt:2\n\nhi\0",
            ],
            socket.Sent);
        Assert.Equal(["connected", "sent", "CacheMiss", "subscribed", "refused", "stray"], heard);
    }

    [Fact]
    public void Plugins_get_their_own_frames_and_the_queue_resumes_after_a_reconnect()
    {
        var chat = new Inbox();
        var rpc = new Inbox();
        Connect();
        Assert.True(client.RegisterPluginMessageCallback("chat", chat) && client.RegisterPluginMessageCallback("chat/rpc", rpc));
        // A plugin has one receiver, so a second registration under the same name is refused.
        Assert.False(client.RegisterPluginMessageCallback("chat/rpc", chat));

        socket.Receive("MESSAGE\nX-SocketServer-Plugin:chat/rpc\nX-SocketServer-ResumeId:r7\n\nanswer\0");
        socket.Receive("\nMESSAGE\nX-SocketServer-Plugin:chat\n\nbehind a heart-beat\0");
        client.SendMessage(new StompMessage("SEND")).OnSuccess(_ => heard.Add("late receipt"));
        // The SEND took receipt 1 but was still waiting for the next frame. It is dropped with the
        // link, and a receipt 1 on the new link must not complete it.
        socket.Lose();
        Connect();
        socket.Receive("RECEIPT\nreceipt-id:1\n\n\0");
        client.SubscribeToQueue();
        host.RunFrames();

        // The answer for chat/rpc must not reach chat as well, and a text that starts with a line
        // feed is not delivered to chat either.
        Assert.Equal((0, "answer"), (chat.Count, rpc.Single()));
        Assert.Equal(["CONNECT", "CONNECT", "SUBSCRIBE"], socket.Sent.Select(text => text.Split('\n')[0]));
        // The last resume id received goes out with the new subscription. Receipt numbers run on
        // across connections: 0 and 2 for the two CONNECTs, 1 for the dropped SEND and 3 here.
        Assert.EndsWith("X-SocketServer-ResumeFrom:r7\nreceipt:3\n\n\0", socket.Sent[^1]);
        Assert.DoesNotContain("late receipt", heard);
    }

    [Fact]
    public void Heart_beats_follow_the_slower_side_and_silence_cuts_the_link()
    {
        // The slower side counts in each direction. The client offers 10 seconds both ways, the
        // server 5 and 20: the client thus beats every 20 seconds, twice in the 43.5 seconds of
        // the loop, and expects a beat every 10.
        Connect("5000,20000");
        for (var round = 0; round < 3; round++)
        {
            host.RunFor(14.5);
            socket.Receive("\n");
        }

        Assert.Equal(["\n", "\n"], socket.Sent[1..]);
        // The jump of a minute does not count as silence. The link is still up 14.5 seconds later
        // and cut at 15, which is one and a half times the agreed 10.
        host.Skip(TimeSpan.FromMinutes(1));
        host.RunFor(14.5);
        Assert.True(client.IsConnected);
        host.RunFor(0.5);

        Assert.Equal(["connected", "heart-beat time-out", "unclean"], heard);
        Assert.False(socket.IsOpened);
    }

    /// <summary>
    /// An offer of zero and one that is no number both switch heart-beats off: after a minute
    /// CONNECT is still the only text sent.
    /// </summary>
    [Theory]
    [InlineData("0,0")]
    [InlineData("soon,never")]
    public void Without_heart_beats_silence_is_fine(string offer)
    {
        Connect(offer);
        host.RunFor(60);

        Assert.Equal((true, 1), (client.IsConnected, socket.Sent.Count));
    }

    [Fact]
    public void An_unanswered_connect_ends_unclean_and_an_unanswered_disconnect_clean()
    {
        Open();
        // CONNECT and DISCONNECT are each given 10 seconds for an answer.
        host.RunFor(10.1);
        Connect();
        Assert.True(client.Disconnect());
        Assert.False(client.Disconnect());
        // Refused at once, because the disconnect has begun. The error is noted before "clean",
        // and no frame is sent for it.
        client.SendMessage(new StompMessage("SEND"));
        host.RunFor(10.1);

        Assert.Equal(["unclean", "connected", "not connected error", "clean"], heard);
        Assert.Equal(("DISCONNECT\nreceipt:2\n\n\0", false), (socket.Sent[^1], socket.IsOpened));
    }

    [Fact]
    public void A_refused_connect_closes_the_socket()
    {
        Open();
        socket.Receive("ERROR\nreceipt-id:0\nmessage:wrong passcode\n\n\0");

        Assert.Equal(["wrong passcode", "clean"], heard);
    }

    public void Dispose() => host.Dispose();

    void IStompSocketServiceConnectionCallbacks.OnConnected() => heard.Add("connected");

    void IStompSocketServiceConnectionCallbacks.OnDisconnected(bool wasClean) => heard.Add(wasClean ? "clean" : "unclean");

    void IStompSocketServiceConnectionCallbacks.OnResumeSuccess() => heard.Add("resumed");

    void IStompSocketServiceConnectionCallbacks.OnResumeFail(ResumeFailReason reason) => heard.Add($"{reason}");

    void IStompSocketServiceConnectionCallbacks.OnError(string? what, string? _, StompSocketServiceErrorLevel level) =>
        heard.Add(what ?? "");

    void IStompSocketServiceConnectionCallbacks.OnHeartbeatTimeout() => heard.Add("heart-beat time-out");

    void IStompSocketServiceConnectionCallbacks.OnConnectionRetryAttempt(int attempt) => heard.Add($"attempt {attempt}");

    void IStompSocketServiceConnectionCallbacks.OnConnectionRetriesFailed() => heard.Add("given up");

    [Fact]
    public void The_real_socket_retries_a_failed_opening_as_often_as_it_is_told()
    {
        MainThreadQueueService.Initialize();
        var routines = new Node("More routines").Add<CoroutineService>();
        var real = new StompSocketService(routines, new HttpWebSocket(routines));
        real.RegisterConnectionCallbacks(this);

        // The opening fails, so "unclean" is noted once and two numbered attempts follow. Giving
        // up is reported only after the second of them has failed.
        real.Connect(new Uri("ws://127.0.0.1:1/"), new SocketConfiguration(ConnectionRetryAttempts: 2), Headers());
        host.RunUntil(() => heard.Contains("given up"));

        const string Refused = "Error Status:1005";
        Assert.Equal([Refused, "unclean", "attempt 1", Refused, "attempt 2", Refused, "given up"], heard);
    }

    /// <summary>
    /// The order matters, since a test compares the whole text of CONNECT. The heart-beat value is
    /// the client's side of the bargain that Connect completes.
    /// </summary>
    internal static Dictionary<string, string> Headers() =>
        new() { ["passcode"] = "p", ["accept-version"] = "1.2", ["heart-beat"] = "10000,10000" };

    private void Open()
    {
        Assert.True(client.Connect(new Uri("ws://push.test/socket"), null, Headers()));
        // CONNECT leaves only when a frame runs, so the test can answer it right after this.
        host.RunFrames();
    }

    /// <summary>
    /// By default heart-beats are off, which keeps them out of Sent in tests that are about other
    /// frames.
    /// </summary>
    private void Connect(string heartBeats = "0,0")
    {
        Open();
        socket.Receive($"CONNECTED\nheart-beat:{heartBeats}\n\n\0");
    }

    private sealed class Inbox : List<string?>, IStompSocketServiceMessageCallback
    {
        public void OnStompFrameReceived(IStompMessage frame) => Add(frame.Body);
    }
}
