using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>What concerns a room that is not there changes nothing.</summary>
public interface IChatModelSetter
{
    void SetConnected(bool isConnected);

    void AddNewRoom(CoreChatChannel room);

    void RemoveRoomById(string name);

    void SetRoomHistory(string name, IEnumerable<CoreChatMessage> messages);

    void AddMessage(CoreChatMessage message);

    void AddOutboundMessage(CoreChatMessage message);

    /// <summary>The server has repeated the player's own line.</summary>
    void MarkOutboundMessageAsReceived(CoreChatMessage message);

    /// <summary>The text of a message has changed.</summary>
    void ReplaceMessage(CoreChatMessage message);

    void MarkRoomAsRead(string name);

    void AddPlayer(IBasePlayer player);

    void AddPlayerToRoom(IBasePlayer player, string name);

    void RemovePlayerFromRoom(long id, string name);

    /// <summary>Forgets rooms and players, but neither the connection nor what was read.</summary>
    void ClearChat();
}
