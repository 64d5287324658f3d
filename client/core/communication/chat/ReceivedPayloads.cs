/*
 * Turns the JSON of chat server events into typed properties. The base constructor parses the text
 * into Body, and the subclasses read their members from Body, mostly at the moment a property is
 * used. Text that is not a JSON object is logged and leaves Body empty, so the properties then
 * give their defaults instead of failing. Replies to requests carry their data one level deeper,
 * in a "payload" object, which the base class unwraps when isWrapped is set.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tessary.Client.Core.Communication.Chat;

/// <summary>The content of an event from the chat server. Missing members have default values.</summary>
internal abstract class APayloadReceived
{
    private const string Tag = "CoreChat_Chat: ";

    protected APayloadReceived(JsonObject body) => Body = body;

    /// <summary>
    /// With isWrapped, {"payload":{"userIds":[1,2]}} leaves {"userIds":[1,2]} as Body, so
    /// subclasses read members the same way in both cases. If the wrapper is missing, the problem
    /// is logged and Body stays the outer object.
    /// </summary>
    protected APayloadReceived(string? text, bool isWrapped = false)
    {
        Body = Parse(text) ?? [];
        if (!isWrapped)
            return;
        if (Body["payload"] is JsonObject payload)
            Body = payload;
        else
            LogError($"ConnectedMessagePayload. Could not find payload wrapped by 'payload' on message: {text}");
    }

    protected JsonObject Body { get; private init; } = [];

    public static void LogError(string problem) => Log.Error(Tag + problem);

    protected static JsonObject? ParseCustomData(string text)
    {
        try
        {
            // Valid JSON that is not an object, such as [1], gives null without a log entry;
            // malformed text is logged below and also gives null.
            var data = JsonNode.Parse(text) as JsonObject;

            // Reads all members once, because they are parsed lazily. Otherwise, an invalid member would throw an exception
            // later, in the code that uses the data.
            foreach (var (_, value) in data ?? [])
                _ = value?.ToString();
            return data;
        }
        catch (Exception problem) when (IsParsingError(problem))
        {
            LogError($"error while parsing custom message data with error message {problem.Message}");
            return null;
        }
    }

    /// <summary>
    /// Goes through the text form, so 42 and "42" both give 42. A missing value, a fraction such as
    /// 4.2, or a number too big for a long gives the fallback.
    /// </summary>
    protected static long NumberOf(JsonNode? value, long otherwise = 0) =>
        long.TryParse(value?.ToString(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
        ? number : otherwise;

    protected string ReadText(string member) => Body[member]?.ToString() ?? "";

    protected long ReadNumber(string member, long otherwise = 0) => NumberOf(Body[member], otherwise);

    /// <summary>
    /// A missing member, or one of another type, gives a new empty object that is not attached to
    /// Body, so callers can index the result without a null check.
    /// </summary>
    protected JsonObject ReadObject(string member) => Body[member] as JsonObject ?? [];

    /// <summary>
    /// Keeps one number for each entry: [7, "8", null] gives 7, 8 and 0.
    /// </summary>
    protected List<long> ReadNumbers(string member) => [.. (Body[member] as JsonArray ?? []).Select(each => NumberOf(each))];

    /// <summary>Leaves out records that cannot be read.</summary>
    protected List<T> ReadRecords<T>(string member, Func<JsonObject, T> read) where T : class
    {
        // The first OfType drops entries that are not objects, the second drops the nulls that
        // TryRead returns for failed records. The list is filled here, so exceptions thrown by the
        // read function are caught in TryRead and cost one record, not the whole list.
        return [.. (Body[member] as JsonArray ?? []).OfType<JsonObject>().Select(TryRead).OfType<T>()];

        T? TryRead(JsonObject record)
        {
            try
            {
                return read(record);
            }
            catch (Exception problem) when (IsParsingError(problem))
            {
                LogError($"left out one of the {member}: {problem.Message}");
                return null;
            }
        }
    }

    /// <summary>
    /// ArgumentException is included because a JsonObject reports a repeated member name that way,
    /// and only when its members are first accessed. InvalidOperationException comes from using a
    /// node as the wrong kind.
    /// </summary>
    private static bool IsParsingError(Exception problem) =>
        problem is JsonException or ArgumentException or InvalidOperationException;

    private static JsonObject? Parse(string? text)
    {
        try
        {
            // Null becomes empty text, which is not valid JSON, so it ends in the catch below. The
            // text "null" parses without an exception but fails this type check, and is logged
            // too.
            if (JsonNode.Parse(text ?? "") is JsonObject body)
                return body;
        }
        catch (JsonException)
        {
            // Logged below, like any other text that is not a JSON object.
        }

        LogError($"ConnectedMessagePayload. Failed to parse json payload for message: {text}");
        return null;
    }
}

internal sealed class UserPayload(JsonObject body) : APayloadReceived(body)
{
    public const string NameMember = "public_name";

    public long Id => ReadNumber("id");

    public JsonObject Metadata => ReadObject("metadata");

    /// <summary>
    /// The name is inside the metadata, not beside the id.
    /// </summary>
    public string Name => Metadata[NameMember]?.ToString() ?? "";
}

internal sealed class MessagePayload : APayloadReceived
{
    public const string CustomJson = "customJsonDataString";

    /// <summary>Reads an old message from a channel's history.</summary>
    public MessagePayload(JsonObject body) : base(body) =>
        (Uuid, Text, Timestamp, TimestampEdited) = (
            ReadText("uuid"), ReadText("text"), ReadNumber("timestamp", -1), ReadNumber("timestampEdited", -1));

    /// <summary>Reads a new message. Its id is not in the body, but in a header of the STOMP frame.</summary>
    public MessagePayload(string? body, string uuid) : base(body) =>
        (Uuid, Text, Timestamp, TimestampEdited) = (
            uuid, ReadText("message"), ReadNumber("timestamp"), ReadNumber("timestampEdited"));

    public string Uuid { get; }

    /// <summary>
    /// Comes from the member "text" in history records, but from "message" in new messages.
    /// </summary>
    public string Text { get; }

    public long Timestamp { get; }

    /// <summary>
    /// If the member is missing, this is -1 for a history record and 0 for a new message.
    /// </summary>
    public long TimestampEdited { get; }

    public long UserId => ReadNumber("user");

    public JsonObject CustomData => ReadObject("customData");

    /// <summary>
    /// The attached data is JSON stored as text inside customData, so it needs a second parse,
    /// which is repeated on each read of this property. Without the member, "{}" gives an empty
    /// object; null means that the text could not be read as an object.
    /// </summary>
    public JsonObject? CustomGameData => ParseCustomData(CustomData[CustomJson]?.ToString() ?? "{}");
}

internal sealed class ConnectedMessagePayload(string? body) : APayloadReceived(body)
{
    public JsonObject UserMetadata => ReadObject("userMetadata");

    public string UserName => UserMetadata[UserPayload.NameMember]?.ToString() ?? "";

    /// <summary>
    /// Evaluated lazily: each enumeration creates new ChatChannelVO objects, so enumerate once and
    /// keep the results. A channel without a metadata object is created with null.
    /// </summary>
    public IEnumerable<ChatChannelVO> Channels =>
        ReadObject("channels").Select(channel => new ChatChannelVO(channel.Key, channel.Value?["metadata"] as JsonObject));
}

internal sealed class MessageUpdatedMessagePayload(string? body) : APayloadReceived(body)
{
    public string Uuid => ReadText("uuid");

    public string Message => ReadText("message");
}

internal sealed class GetConnectedUsersResponsePayload(string? body) : APayloadReceived(body, isWrapped: true)
{
    public List<long> UserIds => ReadNumbers("userIds");
}

internal sealed class GetHistoryResponsePayload(string? body) : APayloadReceived(body, isWrapped: true)
{
    public List<UserPayload> Users => ReadRecords("users", user => new UserPayload(user));

    public List<MessagePayload> Messages => ReadRecords("messages", message => new MessagePayload(message));

    /// <summary>
    /// Gives -1 when the server sends no readable value.
    /// </summary>
    public long LastSeen => ReadNumber("lastSeen", -1);
}

internal sealed class GetUserMetadataResponsePayload(string? body) : APayloadReceived(body, isWrapped: true)
{
    /// <summary>
    /// The unwrapped payload is itself the user record, so Body is passed on as it is.
    /// </summary>
    public UserPayload User => new(Body);
}

internal sealed class UserJoinedPayload(string? body) : APayloadReceived(body)
{
    public List<UserPayload> Users => ReadRecords("users", user => new UserPayload(user));
}

internal sealed class UserLeftPayload(string? body) : APayloadReceived(body)
{
    public List<long> UserIds => ReadNumbers("userIds");
}

internal sealed class JoinedChannelPayload(string? body) : APayloadReceived(body)
{
    public JsonObject ChannelMetadata => ReadObject("channelMetadata");
}

/// <summary>A channel's or the player's new metadata.</summary>
internal sealed class MetadataUpdatedMessagePayload(string? body) : APayloadReceived(body)
{
    public JsonObject Metadata => ReadObject("metadata");
}

internal sealed class OtherUserMetadataUpdatedMessagePayload(string? body) : APayloadReceived(body)
{
    public long User => ReadNumber("user");

    public JsonObject Metadata => ReadObject("metadata");

    public string Name => Metadata[UserPayload.NameMember]?.ToString() ?? "";
}
