using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Core.Communication.Chat;

/// <summary>
/// A chat over the push channel, which knows nothing of the game. What it sends while the channel is down is lost.
/// </summary>
public interface IChatService : IDisposable
{
    void SetCallbacks(IChatServiceCallbacks callbacks);

    void UnsetCallbacks();

    /// <summary>Takes the place of an earlier listener.</summary>
    void RegisterChannelCallback(string channelName, IChatChannelCallbacks callbacks);

    void UnregisterChannelCallback(string channelName);

    /// <summary>The names of those that the player is in.</summary>
    IReadOnlyList<string> GetAllChannels();

    /// <summary>Says a line or, for "/who", asks who is there.</summary>
    /// <param name="automaticMarkAsRead">Marks the channel as read once the server has the line.</param>
    IStompMessagePromises Send(
        string channelName, string message, IReadOnlyDictionary<string, string>? customGameData, bool automaticMarkAsRead);

    IStompMessagePromises MarkAsRead(string channelName);

    IStompMessagePromises RequestChannelHistory(string channelName, int maxMessages, bool onlyUsersInHistory);

    IStompMessagePromises RequestUserMetadata(string channelName, long userId);

    /// <summary>Begins to listen, also after it was disposed.</summary>
    IStompMessagePromises Subscribe(long playerId);
}
