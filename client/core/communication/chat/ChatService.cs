using System.Text.Json.Nodes;
using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Core.Communication.Chat;

/// <summary>Sends and receives chat messages. Messages that are sent while there is no connection are lost.</summary>
public interface IChatService : IDisposable
{
    void SetCallbacks(IChatServiceCallbacks callbacks);

    void UnsetCallbacks();

    /// <summary>Registers the listener of a channel. Replaces the channel's earlier listener.</summary>
    void RegisterChannelCallback(string channelName, IChatChannelCallbacks callbacks);

    void UnregisterChannelCallback(string channelName);

    /// <summary>The names of the channels that the player is in.</summary>
    IReadOnlyList<string> GetAllChannels();

    /// <summary>Sends a message or, for "/who", asks who is in the channel.</summary>
    /// <param name="automaticMarkAsRead">Whether to mark the channel as read once the server has the message.</param>
    IStompMessagePromises Send(
        string channelName, string message, IReadOnlyDictionary<string, string>? customGameData, bool automaticMarkAsRead);

    IStompMessagePromises MarkAsRead(string channelName);

    IStompMessagePromises RequestChannelHistory(string channelName, int maxMessages, bool onlyUsersInHistory);

    IStompMessagePromises RequestUserMetadata(string channelName, long userId);

    /// <summary>Starts receiving messages. After <c>Dispose</c>, this method starts the service again.</summary>
    IStompMessagePromises Subscribe(long playerId);
}

public sealed class ChatService : IChatService, IStompSocketServiceMessageCallback
{
    private const string WhoCommand = "/who";

    private static readonly string[] Plugins = ["chat", "chat/rpc"];

    private readonly ICoreStompSocketService socket;
    private readonly ChatChannelCallbacksProxy channelCallbacks = new();
    private readonly ChatDirector director;
    private readonly StompChatMessageReceiver receiver;
    private long playerId;

    public ChatService(ICoreStompSocketService socket, uint maxMessages)
    {
        this.socket = socket;
        director = new ChatDirector(new ChatConfiguration(maxMessages), channelCallbacks);
        receiver = new StompChatMessageReceiver(this, director);
    }

    internal IChatServiceCallbacks? Callbacks { get; private set; }

    /// <summary>Whether the text is the command "/who", which asks the server who is in the channel.</summary>
    public static bool IsWhoCommand(string message) => message.Trim().Equals(WhoCommand, StringComparison.OrdinalIgnoreCase);

    public void SetCallbacks(IChatServiceCallbacks callbacks) => Callbacks = callbacks;

    public void UnsetCallbacks() => Callbacks = null;

    public void RegisterChannelCallback(string channelName, IChatChannelCallbacks callbacks) =>
        channelCallbacks.RegisterChannelCallback(channelName, callbacks);

    public void UnregisterChannelCallback(string channelName) => channelCallbacks.UnregisterChannelCallback(channelName);

    public IReadOnlyList<string> GetAllChannels() => director.GetAllChannelsNames();

    public IStompMessagePromises Send(
        string channelName, string message, IReadOnlyDictionary<string, string>? customGameData, bool automaticMarkAsRead)
    {
        if (IsWhoCommand(message))
            return socket.SendMessage(new StompMessageWho(playerId, channelName));
        var data = new JsonObject((customGameData ?? new Dictionary<string, string>())
            .Select(entry => KeyValuePair.Create<string, JsonNode?>(entry.Key, entry.Value)));
        var sent = socket.SendMessage(new StompMessageSend(playerId, channelName, message, data));
        return automaticMarkAsRead ? sent.OnSuccess(_ => MarkAsRead(channelName)) : sent;
    }

    public IStompMessagePromises MarkAsRead(string channelName)
    {
        director.UpdateChannelLastSeen(channelName);
        return socket.SendMessage(new StompMessageUpdate(playerId, channelName));
    }

    public IStompMessagePromises RequestChannelHistory(string channelName, int maxMessages, bool onlyUsersInHistory) =>
        socket.SendMessage(new StompMessageGetHistory(playerId, channelName, maxMessages, onlyUsersInHistory));

    public IStompMessagePromises RequestUserMetadata(string channelName, long userId) =>
        socket.SendMessage(new StompMessageGetUserMetadata(playerId, channelName, userId));

    public IStompMessagePromises Subscribe(long playerId)
    {
        this.playerId = playerId;
        director.RegisterPlayer(playerId);
        foreach (var plugin in Plugins)
            socket.RegisterPluginMessageCallback(plugin, this);
        return socket.SubscribeToQueue();
    }

    public void OnStompFrameReceived(IStompMessage frame)
    {
        if (frame.Command == "MESSAGE" && !string.IsNullOrEmpty(frame.Body))
            receiver.ParseMessage(frame);
    }

    /// <summary>Stops receiving messages and forgets the channels. Callbacks for channels stay registered.</summary>
    public void Dispose()
    {
        receiver.Clear();
        director.Clear();
        foreach (var plugin in Plugins)
            socket.UnregisterPluginMessageCallback(plugin);
    }
}
