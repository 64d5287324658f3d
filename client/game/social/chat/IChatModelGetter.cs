using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Chat;

public interface IChatModelGetter
{
    bool IsConnected { get; }

    bool HasReceivedChannelsList { get; }

    /// <summary>The newest that the player has seen in any room, in seconds since 1970.</summary>
    long LastSeenTimeStamp { get; }

    ICoreChatChannel? GetRoomById(string name);

    ICoreChatChannel? GetRoomByPrefix(string prefix);

    IBasePlayer? GetPlayer(int id);

    /// <summary>The player said it, and the server has not repeated it yet.</summary>
    bool IsOutboundMessage(CoreChatMessage message);
}
