using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>What the chat sends over the push channel.</summary>
public static class ChatFrames
{
    public const string PluginHeader = "X-SocketServer-Plugin", MethodHeader = "X-SocketServer-Method",
        TopicHeader = "X-SocketServer-Topic", UuidHeader = "X-UUID";

    public static StompMessage Say(int playerId, string channel, string text, string receiverToken) => Create(
        playerId, channel, "chat", "send",
        new JsonObject
        {
            ["message"] = text,
            ["customData"] = new JsonObject
            {
                ["customJsonDataString"] = new JsonObject { ["receiver_token"] = receiverToken }.ToJsonString(),
            },
        });

    public static StompMessage AskWho(int playerId, string channel) => Create(playerId, channel, "chat", "who", []);

    public static StompMessage MarkAsRead(int playerId, string channel) =>
        Create(playerId, channel, "chat/markasread", "update", []);

    public static StompMessage AskForHistory(int playerId, string channel) => Create(
        playerId, channel, "chat/rpc", "get-history",
        new JsonObject { ["maxMessages"] = 50, ["maxAge"] = 0, ["onlyUsersInHistory"] = false });

    public static StompMessage AskForUser(int playerId, string channel, long userId) => Create(
        playerId, channel, "chat/rpc", "get-user-metadata", new JsonObject { ["channel"] = channel, ["userId"] = userId });

    /// <summary>The body as an object; an empty one if it is none.</summary>
    public static JsonObject Read(string? body)
    {
        try
        {
            return JsonNode.Parse(body ?? "") as JsonObject ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }

    private static StompMessage Create(int playerId, string channel, string plugin, string method, JsonObject payload)
    {
        var body = payload.ToJsonString();
        var frame = new StompMessage("SEND", body, new Dictionary<string, string>
        {
            ["destination"] = $"/queue/{playerId}",
            [TopicHeader] = channel,
            [PluginHeader] = plugin,
            [MethodHeader] = method,
            ["content-length"] = $"{Encoding.UTF8.GetByteCount(body)}",
        });
        if (method != "send")
            frame.SetHeader("X-Correlation", "1");
        return frame;
    }
}
