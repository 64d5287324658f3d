using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tessary.World.Content;
using Tessary.World.Push;

namespace Tessary.World.Features;

/// <summary>The chat of the fellowships. Messages reach only the members of the author's fellowship.</summary>
internal static class Chat
{
    private const string ReceiverToken = "receiver_token";
    private const string Plugin = "chat", Questions = "chat/rpc", Prefix = "guild.";
    private const int MaxLines = 100, MaxText = 500, MaxToken = 150, MaxHistory = 100;

    private static readonly string[] Answers =
    [
        "Good to see you here!", "Ha, I was about to say the same.", "My workshops are humming today.",
        "Does anybody have marble to spare?", "I just polished a statue. It winked.", "Tea is ready, if anybody passes by.",
        "Count me in!", "That calls for a lantern feast.", "My scouts found a very rude goose.", "Agreed, and well said.",
    ];

    /// <summary>Called when a client subscribes to the chat. Tells the client which channel the player can use.</summary>
    public static void Greet(Turn turn)
    {
        var channels = new JsonObject();
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is { } own)
            channels[NameOf(own)] = new JsonObject { ["metadata"] = new JsonObject() };
        turn.Send(new PluginFrame(
            Plugin, "connected", "", new JsonObject { ["userMetadata"] = MetadataOf(turn.Player), ["channels"] = channels }));
    }

    /// <summary>Handles a request from a client. Ignores requests that do not concern the player's own fellowship.</summary>
    public static void Receive(Turn turn, PluginFrame frame)
    {
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is not { } own || frame.Topic != NameOf(own))
            return;
        switch (frame.Plugin, frame.Method)
        {
            case (Plugin, "send"):
                Say(turn, own, frame.Body);
                break;
            case (Plugin, "who"):
                var present = own.Members.Keys.Where(id => IsThere(turn, id)).Select(id => (JsonNode)id).ToArray();
                turn.Send(Answer("who", own, new JsonObject { ["userIds"] = new JsonArray(present) }));
                break;
            case (Questions, "get-history"):
                TellHistory(turn, own, frame.Body);
                break;
            case (Questions, "get-user-metadata"):
                if (int.TryParse(frame.Body["userId"]?.ToString(), out var id) && turn.Players.Find(id) is { } player)
                    turn.Send(Answer("get-user-metadata", own, User(player)));
                break;
            case ("chat/markasread", "update"):
                turn.Shared<ChatRoom>(own.Id).Seen[turn.PlayerId] = turn.Now * 1000;
                break;
        }
    }

    /// <summary>Posts the planned messages of computer-run members that are due now.</summary>
    public static void Deliver(Turn turn)
    {
        if (turn.Player.Fellowship == 0 || turn.Players.FindFellowship(turn.Player.Fellowship) is not { } own)
            return;
        var room = turn.Shared<ChatRoom>(own.Id);
        foreach (var coming in room.Coming.Where(each => each.Due <= turn.Now).OrderBy(each => each.Due).ToList())
        {
            room.Coming.Remove(coming);
            if (own.Members.ContainsKey(coming.Author))
                Add(
                    turn, own, coming.Author, Answers[(room.LastLine * 3 + coming.Author) % Answers.Length],
                    "{}", coming.Due * 1000);
        }
    }

    public static void TellJoined(Turn turn, Player player, Fellowship fellowship)
    {
        if (!Locals.IsLocal(player.Id))
        {
            turn.Send(
                new PluginFrame(
                    Plugin, "joined-channel", NameOf(fellowship), new JsonObject { ["channelMetadata"] = new JsonObject() }),
                player.Id);
        }

        Tell(turn, fellowship, new PluginFrame(
            Plugin, "user-joined", NameOf(fellowship), new JsonObject { ["users"] = new JsonArray(User(player)) }));
    }

    /// <summary>Must be called while the player is still a member, because the player has to be told, too.</summary>
    public static void TellLeaving(Turn turn, Player player, Fellowship fellowship) => Tell(turn, fellowship, new PluginFrame(
        Plugin, "user-left", NameOf(fellowship), new JsonObject { ["userIds"] = new JsonArray(player.Id) }));

    /// <summary>Tells the fellowship that the player has a new name or portrait.</summary>
    public static void TellChanged(Turn turn)
    {
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is not { } own)
            return;
        Membership.TellMembers(turn, own);
        Tell(turn, own, new PluginFrame(
            Plugin, "update-other-user-metadata", NameOf(own),
            new JsonObject { ["user"] = turn.PlayerId, ["metadata"] = MetadataOf(turn.Player) }));
    }

    private static string NameOf(Fellowship fellowship) => Prefix + fellowship.Id.ToString(CultureInfo.InvariantCulture);

    private static PluginFrame Answer(string method, Fellowship fellowship, JsonObject payload) => new(
        method == "who" ? Plugin : Questions, method, NameOf(fellowship), new JsonObject { ["payload"] = payload });

    // Returns null for malformed text from a client. JSON nodes are parsed only when they are read, so the exception occurs here.
    private static string? Read(Func<JsonNode?> member)
    {
        try
        {
            return member()?.ToString();
        }
        catch (Exception problem) when (problem is JsonException or ArgumentException or InvalidOperationException)
        {
            return null;
        }
    }

    private static void Say(Turn turn, Fellowship own, JsonObject body)
    {
        var text = (Read(() => body["message"]) ?? "").Trim();
        var token = Read(() => JsonNode.Parse(Read(() => body["customData"]?["customJsonDataString"]) ?? "{}")?[ReceiverToken]);
        if (text.Length is 0 or > MaxText || token?.Length > MaxToken)
            return;
        var data = token is null ? "{}" : new JsonObject { [ReceiverToken] = token }.ToJsonString();
        Add(turn, own, turn.PlayerId, German.KeepAsWritten(text), data, turn.Now * 1000);
        var others = own.Members.Keys.Where(Locals.IsLocal).ToArray();
        var room = turn.Shared<ChatRoom>(own.Id);
        if (others.Length > 0 && room.Coming.Count == 0)
            room.Coming.Add(new ComingLine
            {
                Author = others[(room.LastLine * 7 + turn.PlayerId) % others.Length],
                Due = turn.Now + 5 + room.LastLine * 11 % 20,
            });
    }

    private static void Add(Turn turn, Fellowship fellowship, int author, string text, string data, long said)
    {
        var room = turn.Shared<ChatRoom>(fellowship.Id);
        var line = new ChatLine
        {
            Id = $"{fellowship.Id}-{++room.LastLine}",
            Author = author,
            Text = text,
            Said = Math.Max(said, 1 + (room.Lines.LastOrDefault()?.Said ?? 0)),
            Data = data,
        };
        room.Lines.Add(line);
        if (room.Lines.Count > MaxLines)
            room.Lines.RemoveAt(0);
        Tell(turn, fellowship, new PluginFrame(Plugin, "send", NameOf(fellowship), Line(line, "message")) { Id = line.Id });
    }

    // The answer also describes former members who have written some of the messages. The client would skip messages of unknown
    // authors.
    private static void TellHistory(Turn turn, Fellowship own, JsonObject body)
    {
        var room = turn.Shared<ChatRoom>(own.Id);
        var most = int.TryParse(body["maxMessages"]?.ToString(), out var wanted) ? Math.Clamp(wanted, 0, MaxHistory) : MaxHistory;
        var lines = room.Lines.TakeLast(most).ToList();
        var users = own.Members.Keys.Union(lines.Select(line => line.Author)).Select(turn.Players.Find).OfType<Player>();
        turn.Send(Answer("get-history", own, new JsonObject
        {
            ["users"] = new JsonArray([.. users.Select(User)]),
            ["messages"] = new JsonArray([.. lines.Select(line => Line(line, "text"))]),
            ["lastSeen"] = room.Seen.GetValueOrDefault(turn.PlayerId, -1),
        }));
    }

    private static void Tell(Turn turn, Fellowship fellowship, PluginFrame frame)
    {
        if (fellowship.Members.Keys.Where(id => !Locals.IsLocal(id)).ToList() is { Count: > 0 } people)
            turn.Send(frame, people);
    }

    private static bool IsThere(Turn turn, int id) =>
        id == turn.PlayerId || (Locals.IsLocal(id) ? (id + turn.Now / 3_600) % 3 == 0 : turn.Realm.IsOnline(id));

    private static JsonObject Line(ChatLine line, string textMember) => new()
    {
        ["user"] = line.Author,
        [textMember] = line.Text,
        ["uuid"] = line.Id,
        ["timestamp"] = line.Said,
        ["timestampEdited"] = line.Said,
        ["customData"] = new JsonObject { ["customJsonDataString"] = line.Data },
    };

    private static JsonObject User(Player player) => new() { ["id"] = player.Id, ["metadata"] = MetadataOf(player) };

    private static JsonObject MetadataOf(Player player) => new()
    {
        ["public_name"] = player.Name,
        ["public_portrait_id"] = player.Portrait,
        ["public_race"] = player.Race,
    };
}
