using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>What the player's fellowship talks about.</summary>
public interface IChatDataProvider
{
    /// <summary>Whether there is a room, and a connection to it.</summary>
    bool IsConnected { get; }

    /// <summary>The oldest first.</summary>
    IReadOnlyList<ChatMessage> GetMessages();

    bool HasUnreadMessages { get; }

    IBasePlayer? GetPlayer(int id);
}
