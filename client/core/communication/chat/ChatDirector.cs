/*
 * Turns the chat server's decoded payloads into changes of the stored channels, and then into
 * events. A typical handler finds or creates the ChatChannel, changes it, and raises the event
 * through the callbacks proxy, which drops it if the channel has no listener. The state is changed
 * without locks, so calls must not overlap on several threads. RegisterPlayer has to run before
 * HandleConnectedResponse, because channels file their users by id.
 */
using System.Text.Json.Nodes;

namespace Tessary.Client.Core.Communication.Chat;

/// <summary>
/// The state of the chat: the player, the channels and their users. Reports changes to the channels' listeners.
/// </summary>
internal sealed class ChatDirector(ChatConfiguration configuration, ChatChannelCallbacksProxy callbacks)
{
    private readonly Dictionary<string, ChatChannel> channels = [];

    /// <summary>
    /// One object shared by all channels that the player is added to, so a new name or new metadata
    /// shows in each of them at once. The id is 0 until RegisterPlayer sets it.
    /// </summary>
    public ChatUserVO Player { get; } = new(0, "", []);

    public IReadOnlyList<string> GetAllChannelsNames() => [.. channels.Keys];

    public bool HasChannel(string channel) => channels.ContainsKey(channel);

    public ChatUserVO? TryGetChannelUser(string channel, long id) => channels.GetValueOrDefault(channel)?.TryGetUser(id);

    /// <summary>
    /// Changing the id later does not move the player within channels that already hold them under
    /// the old one.
    /// </summary>
    public void RegisterPlayer(long id)
    {
        Player.Id = id;
        Player.SetIsConnected(true);
    }

    /// <summary>Adds the player's channels. Channels that are already known keep their users and messages.</summary>
    public void HandleConnectedResponse(ConnectedMessagePayload payload)
    {
        Player.Name = payload.UserName;
        Player.Metadata = payload.UserMetadata;
        foreach (var channel in payload.Channels)
        {
            var handler = GetOrCreateChannelHandler(channel.Name);
            // Replaces the channel's whole record, including its metadata and last-seen time,
            // without raising an event.
            handler.SetChannel(channel);
            handler.AddUser(Player);
        }
    }

    public void HandleUpdateUserResponse(MetadataUpdatedMessagePayload payload) => Player.Metadata = payload.Metadata;

    /// <summary>
    /// Sets the local time only. The next history response overwrites it with the server's value.
    /// </summary>
    public void UpdateChannelLastSeen(string channel) => GetOrCreateChannelHandler(channel).ChannelVo.SetLastSeenToNow();

    public void HandleGetHistoryResponse(string channel, GetHistoryResponsePayload payload)
    {
        var handler = GetOrCreateChannelHandler(channel);
        handler.ChannelVo.LastSeen = payload.LastSeen;
        // Merges the users into the channel. Known users who are missing from the payload stay.
        foreach (var user in payload.Users)
            AddOrUpdateUserInChannel(handler, user);
        callbacks.Raise(channel, listener => listener.OnUserListUpdated(handler.UsersVo));
        // The list holds every message of the payload, even those that the channel has already
        // dropped again. With a limit of 50 and 80 new messages, the listener gets 80, but only
        // the last 50 can still be found by their uuid.
        var history = payload.Messages.ConvertAll(IChatMessage (message) => TakeFromHistory(handler, message));
        callbacks.Raise(channel, listener => listener.OnHistoryUpdated(history));
    }

    public void HandleSendMessageResponse(string channel, MessagePayload payload)
    {
        var message = new ChatMessageVO(payload);
        GetOrCreateChannelHandler(channel).AddMessage(message);
        callbacks.Raise(channel, listener => listener.OnMessageReceived(message));
    }

    public void HandleUpdateMessageResponse(string channel, MessageUpdatedMessagePayload payload)
    {
        // A message that the channel no longer keeps cannot be updated, and an unchanged text
        // raises no event.
        if (GetOrCreateChannelHandler(channel).TryGetMessage(payload.Uuid) is not { } message || message.Text == payload.Message)
            return;
        message.Text = payload.Message;
        callbacks.Raise(channel, listener => listener.OnMessageUpdated(message));
    }

    public void HandleUserJoinedResponse(string channel, UserJoinedPayload payload)
    {
        var handler = GetOrCreateChannelHandler(channel);
        foreach (var record in payload.Users)
        {
            // Someone already known, for example from the history, raises no OnUserJoined when
            // they come online, but is still marked as online below.
            var (user, isNew) = AddOrUpdateUserInChannel(handler, record);
            if (isNew)
                callbacks.Raise(channel, listener => listener.OnUserJoined(user));
            handler.MarkUserAsOnline(user);
        }

        callbacks.Raise(channel, listener => listener.OnUserListUpdated(handler.UsersVo));
    }

    /// <summary>
    /// The answer also counts as a sign that the user is online. The list event is raised only if
    /// the user was unknown.
    /// </summary>
    public ChatUserVO HandleGetUserMetadataResponse(string channel, GetUserMetadataResponsePayload payload)
    {
        var handler = GetOrCreateChannelHandler(channel);
        var (user, isNew) = AddOrUpdateUserInChannel(handler, payload.User);
        handler.MarkUserAsOnline(user);
        if (isNew)
            callbacks.Raise(channel, listener => listener.OnUserListUpdated(handler.UsersVo));
        return user;
    }

    /// <summary>Returns whether the player is one of the users who have left.</summary>
    public bool HandleUserLeftResponse(string channel, UserLeftPayload payload)
    {
        var handler = GetOrCreateChannelHandler(channel);
        var ids = payload.UserIds;
        foreach (var id in ids)
        {
            // An id that is unknown in this channel raises no OnUserLeft.
            if (handler.RemoveUser(id) is { } user)
                callbacks.Raise(channel, listener => listener.OnUserLeft(user));
        }

        callbacks.Raise(channel, listener => listener.OnUserListUpdated(handler.UsersVo));
        // The channel itself stays, even if the player has left. Only RemoveChannel or Clear drops
        // it.
        return ids.Contains(Player.Id);
    }

    public void HandleUpdateOtherUserResponse(string channel, OtherUserMetadataUpdatedMessagePayload payload)
    {
        // The payload does not create unknown users, unlike in AddOrUpdateUserInChannel.
        if (GetOrCreateChannelHandler(channel).TryGetUser(payload.User) is not { } user)
            return;
        user.Name = payload.Name;
        user.Metadata = payload.Metadata;
        callbacks.Raise(channel, listener => listener.OnUserUpdated(user));
    }

    public void HandleWhoCommandResponse(string channel, GetConnectedUsersResponsePayload payload)
    {
        var handler = GetOrCreateChannelHandler(channel);
        // Must come first, so that users missing from the answer count as offline. If 1 and 2 were
        // online and the answer is 2 and 9, with 9 unknown, only 2 is online afterwards.
        handler.ResetOnlineUsersList();
        foreach (var id in payload.UserIds)
        {
            if (handler.TryGetUser(id) is { } user)
                handler.MarkUserAsOnline(user);
        }

        if (handler.OnlineUsersVo is { Count: > 0 } present)
            callbacks.Raise(channel, listener => listener.OnWhoCommandReceived(present));
    }

    public void HandleUpdateChannelResponse(string channel, MetadataUpdatedMessagePayload payload) =>
        UpdateMetadata(GetOrCreateChannelHandler(channel), payload.Metadata);

    public void HandleJoinedChannelResponse(string channel, JoinedChannelPayload payload)
    {
        // Has to be asked before GetOrCreateChannelHandler, which would make the channel known. A
        // new channel gets its metadata directly, so it raises no OnChannelUpdated.
        if (HasChannel(channel))
            UpdateMetadata(GetOrCreateChannelHandler(channel), payload.ChannelMetadata);
        else
            GetOrCreateChannelHandler(channel).ChannelVo.Metadata = payload.ChannelMetadata;
    }

    public void RemoveChannel(string channel)
    {
        // The channel is gone before the event is raised, so HasChannel already returns false for
        // the listener.
        if (channels.Remove(channel))
            callbacks.Raise(channel, listener => listener.OnChannelDisposed(channel));
    }

    /// <summary>
    /// Raises no OnChannelDisposed, unlike RemoveChannel. The player and the registered listeners
    /// are kept.
    /// </summary>
    public void Clear() => channels.Clear();

    /// <summary>
    /// Compares the serialized texts, so the order of properties counts: {"a":1,"b":2} and
    /// {"b":2,"a":1} are different. That leads to an additional update event.
    /// </summary>
    private static bool IsSame(JsonObject one, JsonObject other) => one.ToJsonString() == other.ToJsonString();

    /// <summary>
    /// Never returns null: a payload for an unknown channel creates that channel, with empty
    /// metadata and no users.
    /// </summary>
    private ChatChannel GetOrCreateChannelHandler(string channel)
    {
        if (!channels.TryGetValue(channel, out var handler))
            channels[channel] = handler =
                new ChatChannel(new ChatChannelVO(channel), configuration.MaxAmountOfMessagesStoredInternally);
        return handler;
    }

    private void UpdateMetadata(ChatChannel handler, JsonObject metadata)
    {
        if (IsSame(handler.ChannelVo.Metadata, metadata))
            return;
        handler.ChannelVo.Metadata = metadata;
        callbacks.Raise(handler.ChannelVo.Name, listener => listener.OnChannelUpdated(handler.ChannelVo));
    }

    /// <summary>
    /// Raises OnUserUpdated for a known user whose metadata differs. A new user raises nothing
    /// here, because each caller uses IsNew to choose its own event.
    /// </summary>
    private (ChatUserVO User, bool IsNew) AddOrUpdateUserInChannel(ChatChannel handler, UserPayload record)
    {
        if (handler.TryGetUser(record.Id) is not { } user)
        {
            user = new ChatUserVO(record.Id, record.Name, record.Metadata);
            handler.AddUser(user);
            return (user, true);
        }

        if (!IsSame(user.Metadata, record.Metadata))
        {
            user.Metadata = record.Metadata;
            callbacks.Raise(handler.ChannelVo.Name, listener => listener.OnUserUpdated(user));
        }

        return (user, false);
    }

    /// <summary>
    /// Returns the stored object if the message is known, so that references held by listeners see
    /// later edits.
    /// </summary>
    private ChatMessageVO TakeFromHistory(ChatChannel handler, MessagePayload record)
    {
        if (handler.TryGetMessage(record.Uuid) is not { } message)
        {
            message = new ChatMessageVO(record);
            handler.AddMessage(message);
            return message;
        }

        // The history often repeats known messages. Only a real difference in text, edit time or
        // metadata may raise an event.
        if ((message.Text, message.LastEdited) == (record.Text, record.TimestampEdited)
            && IsSame(message.Metadata, record.CustomData))
            return message;
        message.Text = record.Text;
        message.LastEdited = record.TimestampEdited;
        message.Metadata = record.CustomData;
        callbacks.Raise(handler.ChannelVo.Name, listener => listener.OnMessageUpdated(message));
        return message;
    }
}
