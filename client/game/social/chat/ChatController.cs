using System.Text.Json.Nodes;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Communication.Socket.Stomp;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>
/// Keeps the room of the player's fellowship, over the push channel. The server's list of channels and the news of the fellowship
/// may come in any order, and again after each reconnection.
/// </summary>
public sealed class ChatController(
    IChatManipulator manipulator, IChatDataProvider chat, IOwnPlayerModelDataProvider ownPlayer, IOwnGuildDataProvider ownGuild)
    : QuorController, IStompSocketServiceMessageCallback
{
    private const string WHO_COMMAND = "/who", GUILD_CHAT_ROOM_PREFIX = "guild.";

    private static readonly string[] Plugins = ["chat", "chat/rpc"];

    private readonly HashSet<string> channels = [];

    /// <summary>Lines whose authors are yet unknown, in the order in which they came.</summary>
    private readonly List<ChatMessage> held = [];

    private ICoreStompSocketService? socket;
    private string? room;
    private int receiverToken = Random.Shared.Next(1, int.MaxValue / 2);

    public void SendMessage(string text)
    {
        if (room is null || socket is null)
            return;
        if (text.Trim().Equals(WHO_COMMAND, StringComparison.OrdinalIgnoreCase))
        {
            socket.SendMessage(ChatFrames.AskWho(ownPlayer.Id, room));
            return;
        }

        var (token, channel) = ($"{receiverToken++}", room);
        manipulator.AddMessage(new ChatMessage("", ownPlayer.Id, Stage.Current.Time.Clock.GetUtcNow().UtcDateTime, text, token));
        socket.SendMessage(ChatFrames.Say(ownPlayer.Id, channel, text, token))
            .OnSuccess(_ => socket?.SendMessage(ChatFrames.MarkAsRead(ownPlayer.Id, channel)));
    }

    public void MarkRoomAsRead()
    {
        if (room is null || !chat.HasUnreadMessages)
            return;
        manipulator.MarkAsRead();
        socket?.SendMessage(ChatFrames.MarkAsRead(ownPlayer.Id, room));
    }

    public void OnStompFrameReceived(IStompMessage frame)
    {
        if (frame.Command != "MESSAGE" || string.IsNullOrEmpty(frame.Body))
            return;
        var (method, channel, body) = (frame[ChatFrames.MethodHeader], frame[ChatFrames.TopicHeader], ChatFrames.Read(frame.Body));
        switch (method)
        {
            case "connected":
                channels.Clear();
                channels.UnionWith((body["channels"] as JsonObject ?? []).Select(entry => entry.Key));
                room = null;
                Learn([new JsonObject { ["id"] = ownPlayer.Id, ["metadata"] = body["userMetadata"]?.DeepClone() }]);
                manipulator.SetConnected(true);
                ChooseRoom();
                break;
            case "joined-channel" when channel is not null:
                channels.Add(channel);
                manipulator.SetConnected(true);
                ChooseRoom();
                break;
            case "user-left" when channel is not null && IdsIn(body).Contains(ownPlayer.Id):
                channels.Remove(channel);
                ChooseRoom();
                break;
            case not null when channel is not null && channel == room:
                ReceiveInRoom(method, frame, body);
                break;
        }
    }

    protected override void Invalidate()
    {
        Disconnect();
        socket = null;
    }

    private static IEnumerable<long> IdsIn(JsonObject body) =>
        (body["userIds"] as JsonArray ?? []).Select(id => long.TryParse(id?.ToString(), out var parsed) ? parsed : 0);

    private static long Number(JsonNode? value) => long.TryParse(value?.ToString(), out var parsed) ? parsed : 0;

    private static ChatMessage MessageOf(string? id, JsonNode record, string textMember) => new(
        id ?? "", (int)Number(record["user"]), DateTime.UnixEpoch.AddMilliseconds(Math.Max(0, Number(record["timestamp"]))),
        record[textMember]?.ToString() ?? "",
        ChatFrames.Read(record["customData"]?["customJsonDataString"]?.ToString())["receiver_token"]?.ToString());

    private void ReceiveInRoom(string method, IStompMessage frame, JsonObject body)
    {
        var payload = body["payload"] as JsonObject ?? [];
        switch (method)
        {
            case "send":
                Deliver(MessageOf(frame[ChatFrames.UuidHeader], body, "message"));
                break;
            case "update":
                manipulator.ChangeMessage(body["uuid"]?.ToString() ?? "", body["message"]?.ToString() ?? "");
                break;
            case "get-history":
                Learn(payload["users"] as JsonArray);
                manipulator.SetHistory((payload["messages"] as JsonArray ?? []).OfType<JsonObject>()
                    .Select(record => MessageOf(record["uuid"]?.ToString(), record, "text")));
                break;
            case "get-user-metadata":
                Learn([payload.DeepClone()]);
                foreach (var message in held.FindAll(each => chat.GetPlayer(each.SenderId) is not null))
                {
                    held.Remove(message);
                    manipulator.AddMessage(message);
                }

                break;
            case "user-joined":
                Learn(body["users"] as JsonArray);
                break;
            case "update-other-user-metadata":
                Learn([new JsonObject { ["id"] = Number(body["user"]), ["metadata"] = body["metadata"]?.DeepClone() }]);
                manipulator.SetConnected(true);
                break;
            case "who":
                var names = IdsIn(payload).Select(id => chat.GetPlayer((int)id)?.Name).OfType<string>().ToList();
                manipulator.AddMessage(new ChatMessage(
                    "", ChatMessage.SYSTEM_MESSAGE_USER_ID, Stage.Current.Time.Clock.GetUtcNow().UtcDateTime,
                    $"{names.Count} Online: \n{string.Join(", ", names)}"));
                break;
        }
    }

    // Lines keep their order, so one of a known author waits behind those that are held.
    private void Deliver(ChatMessage message)
    {
        if (chat.GetPlayer(message.SenderId) is not null)
        {
            manipulator.AddMessage(message);
            return;
        }

        if (!held.Exists(each => each.SenderId == message.SenderId))
            socket?.SendMessage(ChatFrames.AskForUser(ownPlayer.Id, room!, message.SenderId));
        held.Add(message);
    }

    private void Learn(JsonArray? users)
    {
        foreach (var user in (users ?? []).OfType<JsonObject>())
        {
            var about = user["metadata"] as JsonObject ?? [];
            manipulator.SetPlayer(new BasePlayer(
                (int)Number(user["id"]), about["public_name"]?.ToString(), Race.RaceForString(about["public_race"]?.ToString()),
                about["public_portrait_id"]?.ToString()));
        }
    }

    private void ChooseRoom()
    {
        var own = ownGuild.GetUsersGuild() is { } guild ? GUILD_CHAT_ROOM_PREFIX + guild.Id : null;
        var wanted = own is not null && channels.Contains(own) ? own : null;
        if (wanted == room)
            return;
        room = wanted;
        held.Clear();
        manipulator.SetRoom(room);
        if (room is not null)
            socket?.SendMessage(ChatFrames.AskForHistory(ownPlayer.Id, room));
    }

    [Inject]
    private void Listen(
        StompClientConnectedSignal connected, StompClientDisconnectedSignal disconnected, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(guildChanged, ChooseRoom);
        Subscribe(connected, service =>
        {
            socket = service;
            Array.ForEach(Plugins, plugin => service.RegisterPluginMessageCallback(plugin, this));
            service.SubscribeToQueue();
        });
        Subscribe(disconnected, (_, _) => Disconnect());
    }

    private void Disconnect()
    {
        Array.ForEach(Plugins, plugin => socket?.UnregisterPluginMessageCallback(plugin));
        channels.Clear();
        held.Clear();
        room = null;
        manipulator.SetConnected(false);
    }
}
