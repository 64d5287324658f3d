/*
 * Connects the chat server to the chat model. Once the socket connects, a ChatService is
 * subscribed for the own player and reports the joined channels through OnChatConnected. Each
 * accepted channel gets a listener, a room in the model and a request for its history; from then
 * on its listener writes what arrives into the model. AddListeners and RemoveListeners keep
 * callbacks, listeners and rooms in step.
 */
using System.Globalization;
using Tessary.Client.Core.Communication.Chat;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Communication.Socket.Stomp;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>
/// Keeps a chat room for each channel that the player has joined on the server. The room holds the channel's messages.
/// </summary>
public sealed class CoreChatController(
    IChatModelSetter model, IChatModelDataProvider chat, IOwnPlayerModelDataProvider ownPlayer, IOwnGuildDataProvider ownGuild)
    : QuorController, IChatServiceCallbacks
{
    private const int RECEIVER_TOKEN_MIN_VALUE = 1, RECEIVER_TOKEN_MAX_VALUE = int.MaxValue, HistorySize = 50;

    /// <summary>
    /// Holds at most one listener per channel name, because AddListeners skips a name that is
    /// already here.
    /// </summary>
    private readonly List<CoreChatChannelListener> listeners = [];
    private int receiverToken = Random.Shared.Next(RECEIVER_TOKEN_MIN_VALUE, RECEIVER_TOKEN_MAX_VALUE);
    private ChatService? service;

    public void SendMessage(string message, string channelName)
    {
        var token = receiverToken.ToString(CultureInfo.InvariantCulture);
        // Gives the next message a different token. After int.MaxValue the count wraps to
        // int.MinValue instead of throwing.
        receiverToken = unchecked(receiverToken + 1);
        // A command gets no local copy, since nobody reads it. Any other line is shown at once
        // with an empty id, and CoreChatChannel finds it again by sender and token when the server
        // returns it.
        if (!chat.IsServerMessageCommand(message))
        {
            model.AddOutboundMessage(new CoreChatMessage(
                "", channelName, ownPlayer.Id, GameClock.UtcNow.ConvertToServerTimeStamp(), message, token));
        }

        service?.Send(
            channelName, message, new Dictionary<string, string> { [ChatConstants.RECEIVER_TOKEN_IDENTIFIER] = token },
            automaticMarkAsRead: true);
    }

    public void MarkRoomAsRead(string roomId)
    {
        model.MarkRoomAsRead(roomId);
        service?.MarkAsRead(roomId);
    }

    /// <summary>Creates all rooms anew, because the player may have joined or left channels while disconnected.</summary>
    public void OnChatConnected(IReadOnlyList<string> channelNames)
    {
        model.ClearChat();
        model.SetConnected(true);
        // ConvertAll copies the names first, because RemoveListeners shrinks the listeners while
        // it walks through the names it was given.
        RemoveListeners(listeners.ConvertAll(listener => listener.ChannelName));
        if (channelNames.Count == 0 && ownGuild.IsInGuild)
            ErrorTracking.RecordException("GuildChatNotFound", "Guild channel not found for user.");
        AddListeners(channelNames);
    }

    public void OnPlayerUpdated(IChatUser player) => model.AddPlayer(chat.CreatePlayerFromChatUser(player));

    public void OnChannelJoined(string channelName) => AddListeners([channelName]);

    public void OnChannelLeft(string channelName) => RemoveListeners([channelName]);

    protected override void Invalidate()
    {
        Disconnect();
        service?.UnsetCallbacks();
        service = null;
        listeners.Clear();
    }

    private void AddListeners(IReadOnlyList<string> channelNames)
    {
        foreach (var name in channelNames)
        {
            // Makes repeated calls harmless: with a listener for A, the names A and B add only B.
            // Rooms of foreign fellowships are skipped too.
            if (service is null || listeners.Exists(listener => listener.ChannelName == name) || !chat.IsValidRoom(name))
                continue;
            var listener = new CoreChatChannelListener(name, model, chat, ownPlayer);
            service.RegisterChannelCallback(name, listener);
            listeners.Add(listener);
            // The room has to exist before the history arrives, because the model ignores a
            // history for a room it does not have.
            model.AddNewRoom(new CoreChatChannel(name, chat.LastSeenTimeStamp, ownPlayer.Id));
            service.RequestChannelHistory(name, HistorySize, onlyUsersInHistory: false);
        }
    }

    private void RemoveListeners(IReadOnlyList<string> channelNames)
    {
        foreach (var name in channelNames)
        {
            service?.UnregisterChannelCallback(name);
            model.RemoveRoomById(name);
            listeners.RemoveAll(listener => listener.ChannelName == name);
        }
    }

    /// <summary>
    /// Leaves rooms and listeners in place, so the messages stay readable until OnChatConnected
    /// builds everything anew.
    /// </summary>
    private void Disconnect()
    {
        model.SetConnected(false);
        service?.Dispose();
    }

    [Inject]
    private void Listen(
        StompClientConnectedSignal connected, StompClientDisconnectedSignal disconnected, UserJoinedGuildSignal joined)
    {
        Subscribe(connected, OnStompClientConnected);
        Subscribe(disconnected, (_, _) => Disconnect());

        // Adds the fellowship's channel if the channel was announced before the client knew the player's new fellowship.
        Subscribe(joined, () => AddListeners(service?.GetAllChannels() ?? []));
    }

    /// <summary>
    /// Sets the callbacks before subscribing, so that whatever the subscription triggers finds this
    /// controller.
    /// </summary>
    private void OnStompClientConnected(ICoreStompSocketService socket)
    {
        if (service is null)
        {
            service = new ChatService(socket, ChatConstants.MAXIMUM_HISTORY_SIZE);
            service.SetCallbacks(this);
        }

        service.Subscribe(ownPlayer.Id);
    }
}
