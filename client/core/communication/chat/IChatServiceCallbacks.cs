namespace Tessary.Client.Core.Communication.Chat;

public interface IChatServiceCallbacks
{
    /// <summary>The chat is ready, for the first time or again after a reconnection.</summary>
    void OnChatConnected(IReadOnlyList<string> channelNames);

    void OnPlayerUpdated(IChatUser player);

    void OnChannelJoined(string channelName);

    void OnChannelLeft(string channelName);
}
