namespace Tessary.Client.Core.Communication.Chat;

/// <summary>The users and the latest messages of a chat channel.</summary>
internal sealed class ChatChannel(ChatChannelVO channel, uint maxMessages)
{
    private readonly HashSet<ChatUserVO> online = [];
    private readonly Dictionary<long, ChatUserVO> users = [];
    private readonly Dictionary<string, ChatMessageVO> messages = [];
    private readonly Queue<ChatMessageVO> history = new();

    public ChatChannelVO ChannelVo { get; private set; } = channel;

    /// <summary>A copy, which does not change when users join or leave.</summary>
    public IReadOnlyList<IChatUser> UsersVo => [.. users.Values];

    /// <inheritdoc cref="UsersVo"/>
    public IReadOnlyList<IChatUser> OnlineUsersVo => [.. online];

    public void SetChannel(ChatChannelVO newChannel) => ChannelVo = newChannel;

    public void AddUser(ChatUserVO user) => users[user.Id] = user;

    public ChatUserVO? RemoveUser(long id)
    {
        if (!users.Remove(id, out var user))
            return null;
        user.SetIsConnected(false);
        online.Remove(user);
        return user;
    }

    public ChatUserVO? TryGetUser(long id) => users.GetValueOrDefault(id);

    public void MarkUserAsOnline(ChatUserVO user)
    {
        user.SetIsConnected(true);
        online.Add(user);
    }

    public void ResetOnlineUsersList()
    {
        foreach (var user in online)
            user.SetIsConnected(false);
        online.Clear();
    }

    public ChatMessageVO? TryGetMessage(string uuid) => messages.GetValueOrDefault(uuid);

    /// <summary>Adds a message. If there are too many messages, the oldest one is removed.</summary>
    public void AddMessage(ChatMessageVO message)
    {
        if (maxMessages == 0)
            return;
        if (history.Count >= maxMessages)
            messages.Remove(history.Dequeue().Uuid);
        messages[message.Uuid] = message;
        history.Enqueue(message);
    }
}
