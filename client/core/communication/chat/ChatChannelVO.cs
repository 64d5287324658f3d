using System.Text.Json.Nodes;

namespace Tessary.Client.Core.Communication.Chat;

public interface IChatChannel
{
    string Name { get; }
}

internal sealed class ChatChannelVO(string name, JsonObject? metadata = null) : IChatChannel
{
    public string Name => name;

    public JsonObject Metadata { get; set; } = metadata ?? [];

    /// <summary>When the player last read the channel, in milliseconds since 1970.</summary>
    public long LastSeen { get; set; }

    public void SetLastSeenToNow() => LastSeen = new DateTimeOffset(GameClock.UtcNow).ToUnixTimeMilliseconds();
}
