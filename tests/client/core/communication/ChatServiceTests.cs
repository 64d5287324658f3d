/*
 * Drives a ChatService over a STOMP client whose socket is scripted, so the tests write the
 * server's frames by hand. The constructor brings the connection up and joins one room as user 5,
 * named Ada. After that, Hear and Say feed events in, the service calls back into this class, and
 * every callback leaves a phrase in heard. Outgoing frames are read from socket.Sent, once the
 * host has run its frames.
 */
using System.Text.Json.Nodes;
using Tessary.Client.Core.Communication.Chat;
using Tessary.Client.Game.Social.Chat;
using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class ChatServiceTests : IDisposable, IChatServiceCallbacks, IChatChannelCallbacks
{
    /// <summary>
    /// The room is the topic of the frames and also the channel name in the connected event; the
    /// two must match for the callbacks registered under it to be reached.
    /// </summary>
    private const string Room = "guild.7";

    private readonly HeadlessHost host = new();
    private readonly ScriptedSocket socket = new();
    private readonly ChatService chat;
    private readonly List<string> heard = [];
    /// <summary>
    /// The messages of the last history event, kept whole because heard holds only their text and
    /// time.
    /// </summary>
    private IReadOnlyList<IChatMessage> history = [];

    public ChatServiceTests()
    {
        var client = new CoreStompSocketService(new Node("Routines").Add<CoroutineService>(), socket);
        client.Connect(new Uri("ws://push.test/socket"), null, StompClientTests.Headers());
        // The order matters: the client needs frames to start connecting before the CONNECTED
        // frame comes in, and the chat service is built on a client that is already connected.
        // Heart-beat 0,0 means that neither side sends or expects beats.
        host.RunFrames();
        socket.Receive("CONNECTED\nheart-beat:0,0\n\n\0");
        chat = new ChatService(client, maxMessages: 2);
        chat.SetCallbacks(this);
        chat.RegisterChannelCallback(Room, this);
        chat.Subscribe(5);
        // The connected event belongs to no single channel and so has no topic. It gives user 5
        // the name Ada, which the tests rely on, and its own callbacks are then cleared from
        // heard.
        Hear(
            "chat", "connected", """{"userMetadata":{"public_name":"Ada"},"channels":{"guild.7":{"metadata":{}}}}""",
            topic: null);
        heard.Clear();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Lines_of_a_stranger_wait_for_the_name_and_keep_their_order()
    {
        // User 9 has no known name yet, so both lines are held back, while the line of user 5
        // between them is told at once. The name then arrives under the id "9", a string where the
        // lines had a number, and releases first before second.
        Say(9, "a", "first");
        Say(5, "b", "mine");
        Say(9, "c", "second");
        Assert.Equal(["said mine"], heard);

        Hear("chat/rpc", "get-user-metadata", """{"payload":{"id":"9","metadata":{"public_name":"Bo"}}}""");

        Assert.Equal(["said mine", "users Ada, Bo", "said first", "said second"], heard);
    }

    [Fact]
    public void Only_the_latest_lines_are_kept_and_can_change()
    {
        foreach (var id in new[] { "a", "b", "c" })
            Say(5, id, id);
        heard.Clear();

        // With room for two messages, a has been pushed out by c, so its update is ignored. The
        // first update of b changes the text, and the second brings the same text and tells
        // nothing, which leaves one callback from three updates.
        foreach (var id in new[] { "a", "b", "b" })
            Hear("chat", "update", $$"""{"uuid":"{{id}}","message":"new {{id}}"}""");

        Assert.Equal(["changed new b"], heard);
    }

    /// <summary>
    /// Ids may come as numbers or strings, and those of unknown users are skipped: who with 9 and
    /// "5" tells only Ada, and with 9 alone nothing. In user-joined, 9 is new, while 5 is already
    /// in the room and counts as updated. In user-left, 5 is the player, so the channel itself is
    /// disposed and left. A history message without a time is told with -1.
    /// </summary>
    [Theory]
    [InlineData("who", """{"payload":{"userIds":[9,"5"]}}""", "who Ada")]
    [InlineData("who", """{"payload":{"userIds":[9]}}""", "")]
    [InlineData(
        "user-joined", """{"users":[{"id":9,"metadata":{"public_name":"Bo"}},{"id":5}]}""", "joined Bo; user Ada; users Ada, Bo")]
    [InlineData("user-left", """{"userIds":[9,5]}""", "left Ada; users ; disposed guild.7; left guild.7")]
    [InlineData("joined-channel", """{"channelMetadata":{"a":1}}""", "channel guild.7; joined guild.7")]
    [InlineData("update-other-user-metadata", """{"user":5,"metadata":{"public_name":"Eve"}}""", "user Eve")]
    [InlineData("update-user-metadata", """{"metadata":{"public_name":"Eve"}}""", "player Ada")]
    [InlineData("whatever", "{}", "")]
    [InlineData("get-history",
        """{"payload":{"users":[{"id":9,"metadata":{"public_name":"Bo"}}],"messages":[{"user":9,"text":"hi","uuid":"x"}]}}""",
        "users Ada, Bo; history hi@-1")]
    public void Each_event_tells_what_has_changed(string method, string body, string expected)
    {
        // The history comes as the reply to a call and therefore under the plugin chat/rpc, unlike
        // the other events here.
        Hear(method == "get-history" ? "chat/rpc" : "chat", method, body);

        Assert.Equal(expected, string.Join("; ", heard));
    }

    /// <summary>
    /// The quotes are escaped because the text is put inside a JSON string: once the outer body is
    /// parsed, the first case reads as an object that has the same key twice. The second holds half
    /// of a surrogate pair, and the third is not JSON at all.
    /// </summary>
    [Theory]
    [InlineData("""{\"receiver_token\":1,\"receiver_token\":2}""")]
    [InlineData("""{\"receiver_token\":\"\\ud800\"}""")]
    [InlineData("""no json""")]
    public void What_a_fellow_has_written_by_hand_spoils_nothing_but_itself(string customData)
    {
        // Four dollar signs make four braces the mark of an insertion, so the doubled closing
        // braces of the JSON stay plain text.
        Hear("chat/rpc", "get-history", $$$$"""
            {"payload":{"users":[{"id":5}],"messages":[
                {"user":5,"text":"bad","uuid":"a","customData":{"customJsonDataString":"{{{{customData}}}}"}},
                {"user":5,"text":"\ud800","uuid":"b"},
                {"user":5,"text":"good","uuid":"c"}]}}
            """);

        // Broken custom data costs a message only that data, so bad is still told. Message b has
        // an unpaired surrogate as its own text and is left out, without taking good along.
        Assert.Equal("history bad@-1, good@-1", heard[^1]);
        Assert.All(history, message => Assert.Null(new CoreChatMessage(message, Room).ReceiverToken));
    }

    [Fact]
    public void A_line_goes_out_with_what_belongs_to_it_and_a_question_does_not()
    {
        // Drops the frames of the connection and subscription, so that the searches below see only
        // what the two sends cause.
        socket.Sent.Clear();
        chat.Send(Room, "Grüße", new Dictionary<string, string> { ["receiver_token"] = "3" }, automaticMarkAsRead: true);
        // Blanks around the command and its capitals do not matter: it goes out as the method who
        // with an empty object, not as a line. Single on Method:send below would fail if it went
        // out as one too.
        chat.Send(Room, " /WHO ", null, automaticMarkAsRead: true);
        host.RunFrames();

        var line = StompMessage.FromMessage(socket.Sent.Single(text => text.Contains("Method:send")));
        Assert.Equal("/queue/5", line["destination"]);
        Assert.Equal(Room, line["X-SocketServer-Topic"]);
        // The length counts bytes, not characters: ü and ß take two bytes each in UTF-8 when
        // written unescaped, so a character count would cut the body short.
        Assert.Equal(System.Text.Encoding.UTF8.GetByteCount(line.Body!).ToString(), line["content-length"]);
        Assert.Equal("Grüße", JsonNode.Parse(line.Body!)!["message"]!.ToString());
        // The custom data travels as JSON text within a JSON string, the same shape in which the
        // history delivers it.
        Assert.Contains("receiver_token", JsonNode.Parse(line.Body!)!["customData"]!["customJsonDataString"]!.ToString());
        Assert.Equal("{}", StompMessage.FromMessage(socket.Sent.Single(text => text.Contains("Method:who"))).Body);

        // The receipt must repeat the id that the line asked for, as this is how the client knows
        // which line has arrived. The mark as read is looked for only after it.
        socket.Receive($"RECEIPT\nreceipt-id:{line["receipt"]}\n\n\0");
        host.RunFrames();
        Assert.Contains(socket.Sent, text => text.Contains("Plugin:chat/markasread"));
    }

    /// <summary>
    /// The callbacks of both interfaces write to the same list, so the order between them can be
    /// checked too. Joined and left are used for users and channels alike, and the name tells which
    /// is meant.
    /// </summary>
    void IChatServiceCallbacks.OnChatConnected(IReadOnlyList<string> channelNames) =>
        heard.Add($"connected {string.Join(", ", channelNames)}");

    void IChatServiceCallbacks.OnPlayerUpdated(IChatUser player) => heard.Add($"player {player.Name}");

    void IChatServiceCallbacks.OnChannelJoined(string channelName) => heard.Add($"joined {channelName}");

    void IChatServiceCallbacks.OnChannelLeft(string channelName) => heard.Add($"left {channelName}");

    void IChatChannelCallbacks.OnUserLeft(IChatUser user) => heard.Add($"left {user.Name}");

    void IChatChannelCallbacks.OnUserJoined(IChatUser user) => heard.Add($"joined {user.Name}");

    void IChatChannelCallbacks.OnUserListUpdated(IReadOnlyList<IChatUser> users) => heard.Add($"users {Names(users)}");

    void IChatChannelCallbacks.OnWhoCommandReceived(IReadOnlyList<IChatUser> users) => heard.Add($"who {Names(users)}");

    void IChatChannelCallbacks.OnMessageReceived(IChatMessage message) => heard.Add($"said {message.Text}");

    void IChatChannelCallbacks.OnMessageUpdated(IChatMessage message) => heard.Add($"changed {message.Text}");

    void IChatChannelCallbacks.OnHistoryUpdated(IReadOnlyList<IChatMessage> messages)
    {
        history = messages;
        heard.Add($"history {string.Join(", ", messages.Select(message => $"{message.Text}@{message.CreatedAt}"))}");
    }

    void IChatChannelCallbacks.OnChannelUpdated(IChatChannel channel) => heard.Add($"channel {channel.Name}");

    void IChatChannelCallbacks.OnUserUpdated(IChatUser user) => heard.Add($"user {user.Name}");

    void IChatChannelCallbacks.OnChannelDisposed(string channelName) => heard.Add($"disposed {channelName}");

    private static string Names(IReadOnlyList<IChatUser> users) => string.Join(", ", users.Select(user => user.Name));

    /// <summary>
    /// The text goes into the JSON as it is, so it must not contain quotes or backslashes. The
    /// message id travels in the X-UUID header, whereas an update names it in the body.
    /// </summary>
    private void Say(int user, string id, string text) =>
        Hear("chat", "send", $$"""{"user":{{user}},"message":"{{text}}"}""", id: id);

    /// <summary>
    /// Builds a STOMP frame: the command, a header on each line, an empty line, the body and a
    /// closing NUL. Without a topic the header is left out altogether rather than sent empty.
    /// </summary>
    private void Hear(string plugin, string method, string body, string? topic = Room, string id = "") => socket.Receive(
        $"MESSAGE\nX-SocketServer-Plugin:{plugin}\nX-SocketServer-Method:{method}\n"
        + (topic is null ? "" : $"X-SocketServer-Topic:{topic}\n") + $"X-UUID:{id}\n\n{body}\0");
}
