namespace Tessary.Client.Core.Communication.Chat;

/// <summary>Receives the events of one chat channel.</summary>
public interface IChatChannelCallbacks
{
    void OnUserLeft(IChatUser user);

    void OnUserJoined(IChatUser user);

    void OnUserListUpdated(IReadOnlyList<IChatUser> users);

    /// <summary>The answer to "/who": the users who are in the channel now. The list is never empty.</summary>
    void OnWhoCommandReceived(IReadOnlyList<IChatUser> users);

    void OnMessageReceived(IChatMessage message);

    void OnMessageUpdated(IChatMessage message);

    /// <summary>Called with old messages, sorted from the oldest to the newest.</summary>
    void OnHistoryUpdated(IReadOnlyList<IChatMessage> messages);

    void OnChannelUpdated(IChatChannel channel);

    void OnUserUpdated(IChatUser user);

    void OnChannelDisposed(string channelName);
}
