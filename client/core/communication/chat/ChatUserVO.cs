/*
 * Holds a chat user's id, name and server metadata, which IChatUser exposes as read-only. The
 * connection state is kept apart from that interface.
 */
using System.Text.Json.Nodes;

namespace Tessary.Client.Core.Communication.Chat;

public enum UserStatus
{
    Unknown,
    Online,
    Offline,
}

public interface IChatUser
{
    long Id { get; }

    string Name { get; }

    /// <summary>The server's data about the user, such as the name.</summary>
    JsonObject Metadata { get; }
}

internal sealed class ChatUserVO(long id, string name, JsonObject metadata) : IChatUser
{
    public long Id { get; set; } = id;

    public string Name { get; set; } = name;

    public JsonObject Metadata { get; set; } = metadata;

    /// <summary>
    /// Stays Unknown, the enum's zero value, until the first SetIsConnected call; after that it is
    /// Online or Offline.
    /// </summary>
    public UserStatus Status { get; private set; }

    public void SetIsConnected(bool isConnected) => Status = isConnected ? UserStatus.Online : UserStatus.Offline;
}
