/*
 * Builds the messages that the client sends to the chat server. The base class makes a SEND frame
 * to the player's own queue, with the payload as its JSON body, while headers name the channel,
 * plugin and method. The subclasses only choose these values and the payload.
 */
using System.Text;
using System.Text.Json.Nodes;
using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Core.Communication.Chat;

/// <summary>A STOMP message to the chat server.</summary>
internal abstract class AStompChatMessageRequest : StompMessage
{
    public const string PluginHeader = "X-SocketServer-Plugin", MethodHeader = "X-SocketServer-Method",
        TopicHeader = "X-SocketServer-Topic", UuidHeader = "X-UUID";

    /// <param name="isAnswered">Whether to ask the server for an answer to this message.</param>
    protected AStompChatMessageRequest(
        long playerId, string channel, string plugin, string method, JsonObject payload, bool isAnswered = true)
        : base("SEND", payload.ToJsonString(), null)
    {
        SetHeader("destination", $"/queue/{playerId}");
        SetHeader(TopicHeader, channel);
        SetHeader(PluginHeader, plugin);
        SetHeader(MethodHeader, method);
        // STOMP counts the bytes of the body, not its characters, so the length is taken from the
        // UTF-8 form.
        SetHeader("content-length", $"{Encoding.UTF8.GetByteCount(Body!)}");
        if (isAnswered)
            SetHeader("X-Correlation", "1");
    }
}

/// <summary>
/// The custom data is JSON within JSON: {"level":3} is sent as the string "{\"level\":3}", so a
/// reader has to parse it a second time. No answer is requested.
/// </summary>
internal sealed class StompMessageSend(long playerId, string channel, string text, JsonObject customGameData)
    : AStompChatMessageRequest(
    playerId, channel, "chat", "send",
    new JsonObject
    {
        ["message"] = text,
        ["customData"] = new JsonObject { [MessagePayload.CustomJson] = customGameData.ToJsonString() },
    },
    isAnswered: false);

/// <summary>
/// The body is an empty JSON object, as the headers already say everything.
/// </summary>
internal sealed class StompMessageWho(long playerId, string channel)
    : AStompChatMessageRequest(playerId, channel, "chat", "who", []);

internal sealed class StompMessageUpdate(long playerId, string channel)
    : AStompChatMessageRequest(playerId, channel, "chat/markasread", "update", []);

internal sealed class StompMessageGetHistory(long playerId, string channel, int maxMessages, bool onlyUsersInHistory)
    : AStompChatMessageRequest(
        playerId, channel, "chat/rpc", "get-history",
        new JsonObject { ["maxMessages"] = maxMessages, ["maxAge"] = 0, ["onlyUsersInHistory"] = onlyUsersInHistory });

/// <summary>
/// The channel is given twice, in the topic header and in the payload.
/// </summary>
internal sealed class StompMessageGetUserMetadata(long playerId, string channel, long userId) : AStompChatMessageRequest(
    playerId, channel, "chat/rpc", "get-user-metadata", new JsonObject { ["channel"] = channel, ["userId"] = userId });
