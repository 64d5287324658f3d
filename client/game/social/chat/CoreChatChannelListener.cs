using System.Globalization;
using Tessary.Client.Core.Communication.Chat;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Chat;

/// <summary>Listens to one channel of the chat server, and updates the chat room of the same name.</summary>
public sealed class CoreChatChannelListener(
    string channelName, IChatModelSetter model, IChatModelDataProvider chat, IOwnPlayerModelDataProvider ownPlayer)
    : IChatChannelCallbacks
{
    public string ChannelName => channelName;

    public void OnUserLeft(IChatUser user)
    {
        model.RemovePlayerFromRoom(user.Id, channelName);
        if (user.Id == ownPlayer.Id)
            model.RemoveRoomById(channelName);
    }

    public void OnUserJoined(IChatUser user) => model.AddPlayerToRoom(chat.CreatePlayerFromChatUser(user), channelName);

    public void OnUserListUpdated(IReadOnlyList<IChatUser> users)
    {
        foreach (var user in users)
            OnUserJoined(user);
    }

    public void OnWhoCommandReceived(IReadOnlyList<IChatUser> users)
    {
        var heading = string.Format(CultureInfo.InvariantCulture, ChatConstants.WHO_COMMAND_PREFIX_TEXT_FORMAT, users.Count);
        var names = string.Join($"{ChatConstants.WHO_COMMAND_NAME_SEPARATOR}\n", users.Select(user => user.Name));
        model.AddMessage(new CoreChatMessage(
            "", channelName, ChatConstants.SYSTEM_MESSAGE_USER_ID, GameClock.UtcNow.ConvertToServerTimeStamp(),
            $"{heading}\n{names}"));
    }

    public void OnMessageReceived(IChatMessage message)
    {
        var received = new CoreChatMessage(message, channelName);
        if (chat.IsOutboundMessage(received))
            model.MarkOutboundMessageAsReceived(received);
        else
            model.AddMessage(received);
    }

    public void OnMessageUpdated(IChatMessage message) => model.ReplaceMessage(new CoreChatMessage(message, channelName));

    public void OnHistoryUpdated(IReadOnlyList<IChatMessage> messages)
    {
        model.SetRoomHistory(channelName, messages.Select(message => new CoreChatMessage(message, channelName)));
        model.MarkRoomAsRead(channelName);
    }

    public void OnUserUpdated(IChatUser user) => model.AddPlayer(chat.CreatePlayerFromChatUser(user));

    public void OnChannelUpdated(IChatChannel channel)
    {
        // Nothing to update: the game uses only the messages and the users of a channel.
    }

    public void OnChannelDisposed(string channelName)
    {
        // Nothing to do: the chat room is removed when the player leaves the channel, or when the chat connects again.
    }
}
