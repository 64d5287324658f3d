namespace Tessary.Client.Game.Social.Chat;

/// <summary>A room of the chat.</summary>
public interface ICoreChatChannel
{
    string ChannelName { get; }

    IReadOnlyList<long> ClientIds { get; }

    /// <summary>The messages in the room, oldest first.</summary>
    IReadOnlyList<CoreChatMessage> History { get; }

    CoreChatMessage? NewestChatMessage { get; }

    /// <summary>The time of the newest message that the player has seen, in seconds since 1970.</summary>
    long LastSeenTimestamp { get; }

    /// <summary>The number of messages from other players that are newer than <see cref="LastSeenTimestamp"/>.</summary>
    int NumUnreadMessages { get; }

    bool HasUnreadMessages { get; }
}

public sealed class CoreChatChannel(string channelName, long lastSeen, int ownPlayerId) : ICoreChatChannel
{
    private readonly List<long> clientIds = [];
    private readonly List<CoreChatMessage> history = [];

    /// <summary>Messages that the player has sent and the server has not returned yet.</summary>
    private readonly List<CoreChatMessage> outboundMessages = [];

    public string ChannelName => channelName;

    public IReadOnlyList<long> ClientIds => clientIds;

    public IReadOnlyList<CoreChatMessage> History => history;

    public CoreChatMessage? NewestChatMessage => history.LastOrDefault();

    public long LastSeenTimestamp { get; set; } = lastSeen;

    public int NumUnreadMessages =>
        history.Count(message => message.SenderId != ownPlayerId && message.Timestamp > LastSeenTimestamp);

    public bool HasUnreadMessages => NumUnreadMessages > 0;

    public void SetHistory(IEnumerable<CoreChatMessage> messages)
    {
        history.Clear();
        history.AddRange(messages);
    }

    public void PushMessage(CoreChatMessage message)
    {
        history.Add(message);
        if (history.Count > ChatConstants.MAXIMUM_HISTORY_SIZE)
            history.RemoveAt(0);
    }

    public void PushOutboundMessage(CoreChatMessage message)
    {
        See(message);
        PushMessage(message);
        outboundMessages.Add(message);
    }

    public bool IsOutboundMessage(CoreChatMessage message) => FindOutboundMessage(message) is not null;

    /// <summary>Replaces a message that the player has sent with the version that the server has returned.</summary>
    public void OutboundMessageReceived(CoreChatMessage message)
    {
        if (FindOutboundMessage(message) is not { } waiting)
            return;
        See(message);
        ReplaceMessage(waiting, message);
        outboundMessages.Remove(waiting);
    }

    public void AddPlayer(long id)
    {
        if (!clientIds.Contains(id))
            clientIds.Add(id);
    }

    public void RemovePlayer(long id) => clientIds.Remove(id);

    public CoreChatMessage? GetMessage(string id) => history.Find(message => message.Id == id);

    public bool ReplaceMessage(CoreChatMessage current, CoreChatMessage replacement)
    {
        if (history.IndexOf(current) is not (>= 0 and var place))
            return false;
        history[place] = replacement;
        return true;
    }

    private CoreChatMessage? FindOutboundMessage(CoreChatMessage message) => outboundMessages.Find(
        each => (each.SenderId, each.ReceiverToken) == (message.SenderId, message.ReceiverToken));

    private void See(CoreChatMessage message) => LastSeenTimestamp = Math.Max(LastSeenTimestamp, message.Timestamp);
}
