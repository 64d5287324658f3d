using Tessary.Client.Core.Communication.Chat;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Chat;

public interface IChatModelDataProvider
{
    /// <summary>Whether the server listens and has told of at least one room.</summary>
    bool IsConnected { get; }

    IBasePlayer? GetPlayer(int id);

    /// <inheritdoc cref="IChatModelGetter.IsOutboundMessage"/>
    bool IsOutboundMessage(CoreChatMessage message);

    /// <summary>The room of the player's fellowship, once it is there.</summary>
    ICoreChatChannel? GetGuildChatRoom();

    /// <summary>False for the room of a foreign fellowship.</summary>
    bool IsValidRoom(string name);

    IBasePlayer CreatePlayerFromChatUser(IChatUser user);

    /// <summary>The line is a question to the server, and nobody reads it.</summary>
    bool IsServerMessageCommand(string message);

    /// <inheritdoc cref="IChatModelGetter.LastSeenTimeStamp"/>
    long LastSeenTimeStamp { get; }
}
