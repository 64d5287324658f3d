using System.Text.Json.Nodes;

namespace Tessary.Client.Core.Communication.Chat;

public interface IChatMessage
{
    string Uuid { get; }

    long UserId { get; }

    string Text { get; }

    /// <summary>When the message was sent, in milliseconds since 1970.</summary>
    long CreatedAt { get; }

    /// <summary>Additional data from the sender's client, or null if the data cannot be read.</summary>
    JsonObject? CustomGameData { get; }
}

internal sealed class ChatMessageVO(MessagePayload payload) : IChatMessage
{
    public string Uuid => payload.Uuid;

    public long UserId => payload.UserId;

    public string Text { get; set; } = payload.Text;

    public long CreatedAt => payload.Timestamp;

    public long LastEdited { get; set; } = payload.TimestampEdited;

    public JsonObject Metadata { get; set; } = payload.CustomData;

    public JsonObject? CustomGameData { get; } = payload.CustomGameData;
}
