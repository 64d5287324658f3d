using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Social.Chat;

public sealed class ChatModel(IOwnPlayerModelDataProvider ownPlayer, ChatUpdatedSignal.Trigger updated)
    : InvalidatableModel, IChatDataProvider, IChatManipulator
{
    public const int MAXIMUM_HISTORY_SIZE = 100;

    private readonly List<ChatMessage> messages = [];
    private readonly Dictionary<int, IBasePlayer> players = [];
    private string? room;
    private bool isOnline;
    private DateTime lastSeen;

    public bool IsConnected => isOnline && room is not null;

    public bool HasUnreadMessages => messages.Exists(message => message.SenderId != ownPlayer.Id && message.SentAt > lastSeen);

    public IReadOnlyList<ChatMessage> GetMessages() => messages;

    public IBasePlayer? GetPlayer(int id) => id == ChatMessage.SYSTEM_MESSAGE_USER_ID
        ? new BasePlayer(id, this._("System"), ownPlayer.Race, ownPlayer.Race == Race.Humans ? "portrait_id_humans" : "portrait_id_queen")
        : players.GetValueOrDefault(id);

    public void SetRoom(string? name)
    {
        room = name;
        messages.Clear();
        updated.Fire();
    }

    public void SetConnected(bool isConnected)
    {
        isOnline = isConnected;
        updated.Fire();
    }

    public void SetHistory(IEnumerable<ChatMessage> newMessages)
    {
        messages.Clear();
        messages.AddRange(newMessages.TakeLast(MAXIMUM_HISTORY_SIZE));
        updated.Fire();
    }

    public void AddMessage(ChatMessage message)
    {
        var waiting = message.ReceiverToken is null ? -1 : messages.FindIndex(
            each => each.IsOutbound && each.SenderId == message.SenderId && each.ReceiverToken == message.ReceiverToken);
        if (waiting >= 0)
            messages[waiting] = message;
        else
            messages.Add(message);
        if (messages.Count > MAXIMUM_HISTORY_SIZE)
            messages.RemoveAt(0);
        updated.Fire();
    }

    public void ChangeMessage(string id, string text)
    {
        if (messages.FindIndex(message => message.Id == id) is not (>= 0 and var index))
            return;
        messages[index] = messages[index] with { Text = text };
        updated.Fire();
    }

    public void SetPlayer(IBasePlayer player) => players[player.Id] = player;

    public void MarkAsRead()
    {
        if (!HasUnreadMessages)
            return;
        lastSeen = messages.Max(message => message.SentAt);
        updated.Fire();
    }

    public override void Invalidate()
    {
        messages.Clear();
        players.Clear();
        (room, isOnline, lastSeen) = (null, false, default);
    }
}
