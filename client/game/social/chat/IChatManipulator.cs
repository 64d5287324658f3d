using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>Every change but that of a player is announced.</summary>
public interface IChatManipulator
{
    /// <summary>Opens an empty room, or with none leaves the one there is.</summary>
    void SetRoom(string? name);

    void SetConnected(bool isConnected);

    void SetHistory(IEnumerable<ChatMessage> messages);

    /// <summary>Takes the place of the player's own line that waits for it, if there is one.</summary>
    void AddMessage(ChatMessage message);

    void ChangeMessage(string id, string text);

    void SetPlayer(IBasePlayer player);

    void MarkAsRead();
}
