using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Chat;

public interface IChatModelGetter
{
    bool IsConnected { get; }

    bool HasReceivedChannelsList { get; }

    /// <summary>The time of the newest message that the player has seen in any room, in seconds since 1970.</summary>
    long LastSeenTimeStamp { get; }

    ICoreChatChannel? GetRoomById(string name);

    ICoreChatChannel? GetRoomByPrefix(string prefix);

    IBasePlayer? GetPlayer(int id);

    /// <summary>Whether the player has sent the message, but the server has not confirmed it yet.</summary>
    bool IsOutboundMessage(CoreChatMessage message);
}

/// <summary>Changes the stored chat data. Changes to an unknown room are ignored.</summary>
public interface IChatModelSetter
{
    void SetConnected(bool isConnected);

    void AddNewRoom(CoreChatChannel room);

    void RemoveRoomById(string name);

    void SetRoomHistory(string name, IEnumerable<CoreChatMessage> messages);

    void AddMessage(CoreChatMessage message);

    void AddOutboundMessage(CoreChatMessage message);

    /// <summary>Replaces a message that the player has sent with the version that the server has returned.</summary>
    void MarkOutboundMessageAsReceived(CoreChatMessage message);

    /// <summary>Replaces the old version of a message that has changed.</summary>
    void ReplaceMessage(CoreChatMessage message);

    void MarkRoomAsRead(string name);

    void AddPlayer(IBasePlayer player);

    void AddPlayerToRoom(IBasePlayer player, string name);

    void RemovePlayerFromRoom(long id, string name);

    /// <summary>Removes all rooms and players. Keeps the connection state and the time of the newest message seen.</summary>
    void ClearChat();
}

public sealed class ChatModel(
    ChatConnectionChangedSignal.Trigger connectionChanged, ChatRoomsUpdatedSignal.Trigger roomsUpdated,
    ChatNewMessagePushedSignal.Trigger messagePushed, ChatRoomHistorySetSignal.Trigger historySet,
    ChatMarkRoomAsReadSignal.Trigger roomRead, OwnChatPlayerWasChangedSignal.Trigger ownPlayerChanged,
    IOwnPlayerModelDataProvider ownPlayer)
    : InvalidatableModel, IChatModelGetter, IChatModelSetter
{
    private readonly OrderedDictionary<string, CoreChatChannel> rooms = [];
    private readonly Dictionary<int, IBasePlayer> players = [];

    public bool IsConnected { get; private set; }

    public bool HasReceivedChannelsList => rooms.Count > 0;

    public long LastSeenTimeStamp { get; private set; }

    public ICoreChatChannel? GetRoomById(string name) => rooms.GetValueOrDefault(name);

    public ICoreChatChannel? GetRoomByPrefix(string prefix) =>
        rooms.Values.FirstOrDefault(room => room.ChannelName.StartsWith(prefix, StringComparison.Ordinal));

    public IBasePlayer? GetPlayer(int id) => players.GetValueOrDefault(id);

    public bool IsOutboundMessage(CoreChatMessage message) =>
        rooms.TryGetValue(message.ChannelName, out var room) && room.IsOutboundMessage(message);

    public void SetConnected(bool isConnected)
    {
        if (IsConnected == isConnected)
            return;
        IsConnected = isConnected;
        connectionChanged.Fire();
    }

    public void AddNewRoom(CoreChatChannel room)
    {
        if (rooms.TryAdd(room.ChannelName, room))
            roomsUpdated.Fire();
    }

    public void RemoveRoomById(string name)
    {
        if (rooms.Remove(name))
            roomsUpdated.Fire();
    }

    public void SetRoomHistory(string name, IEnumerable<CoreChatMessage> messages) => In(name, room =>
    {
        room.SetHistory(messages);
        historySet.Fire();
    });

    public void AddMessage(CoreChatMessage message) => In(message.ChannelName, room =>
    {
        room.PushMessage(message);
        messagePushed.Fire(message);
    });

    public void AddOutboundMessage(CoreChatMessage message) => In(message.ChannelName, room =>
    {
        room.PushOutboundMessage(message);
        messagePushed.Fire(message);
    });

    public void MarkOutboundMessageAsReceived(CoreChatMessage message) => In(message.ChannelName, room =>
    {
        room.OutboundMessageReceived(message);
        roomsUpdated.Fire();
    });

    public void ReplaceMessage(CoreChatMessage message) => In(message.ChannelName, room =>
    {
        if (room.GetMessage(message.Id) is { } current && room.ReplaceMessage(current, message))
            historySet.Fire();
    });

    public void MarkRoomAsRead(string name) => In(name, room =>
    {
        if (room.NewestChatMessage is not { } newest)
            return;
        LastSeenTimeStamp = room.LastSeenTimestamp =
            Math.Max(newest.Timestamp, Math.Max(LastSeenTimeStamp, room.LastSeenTimestamp));
        roomRead.Fire(room);
    });

    public void AddPlayer(IBasePlayer player)
    {
        var before = players.GetValueOrDefault(player.Id);
        players[player.Id] = player;
        if ((before?.Name, before?.Avatar) == (player.Name, player.Avatar))
            return;
        if (player.Id == ownPlayer.Id)
            ownPlayerChanged.Fire();
        else if (before is not null)
            roomsUpdated.Fire();
    }

    public void AddPlayerToRoom(IBasePlayer player, string name)
    {
        AddPlayer(player);
        In(name, room => room.AddPlayer(player.Id));
    }

    public void RemovePlayerFromRoom(long id, string name) => In(name, room => room.RemovePlayer(id));

    public void ClearChat() => Invalidate();

    public override void Invalidate()
    {
        rooms.Clear();
        players.Clear();
    }

    private void In(string name, Action<CoreChatChannel> change)
    {
        if (rooms.TryGetValue(name, out var room))
            change(room);
    }
}
