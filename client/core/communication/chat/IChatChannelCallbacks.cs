namespace Tessary.Client.Core.Communication.Chat;

/// <summary>Hears what happens in one channel.</summary>
public interface IChatChannelCallbacks
{
    void OnUserLeft(IChatUser user);

    void OnUserJoined(IChatUser user);

    void OnUserListUpdated(IReadOnlyList<IChatUser> users);

    /// <summary>The answer to "/who": the users who are in the channel now. The list is never empty.</summary>
    void OnWhoCommandReceived(IReadOnlyList<IChatUser> users);

    void OnMessageReceived(IChatMessage message);

    void OnMessageUpdated(IChatMessage message);

    /// <summary>The oldest first.</summary>
    void OnHistoryUpdated(IReadOnlyList<IChatMessage> messages);

    void OnChannelUpdated(IChatChannel channel);

    void OnUserUpdated(IChatUser user);

    void OnChannelDisposed(string channelName);
}
