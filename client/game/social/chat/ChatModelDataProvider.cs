using System.Globalization;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication.Chat;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Chat;

public interface IChatModelDataProvider
{
    /// <summary>Whether the chat is connected and has at least one room.</summary>
    bool IsConnected { get; }

    IBasePlayer? GetPlayer(int id);

    /// <inheritdoc cref="IChatModelGetter.IsOutboundMessage"/>
    bool IsOutboundMessage(CoreChatMessage message);

    /// <summary>The chat room of the player's fellowship. Null if there is none, or if it is not loaded yet.</summary>
    ICoreChatChannel? GetGuildChatRoom();

    /// <summary>Returns false for the chat room of a fellowship to which the player does not belong.</summary>
    bool IsValidRoom(string name);

    IBasePlayer CreatePlayerFromChatUser(IChatUser user);

    /// <summary>Whether the text is a command to the server. Other players don't see such a text.</summary>
    bool IsServerMessageCommand(string message);

    /// <inheritdoc cref="IChatModelGetter.LastSeenTimeStamp"/>
    long LastSeenTimeStamp { get; }
}

public sealed class ChatModelDataProvider(
    IChatModelGetter model, IOwnPlayerModelDataProvider ownPlayer, IOwnGuildDataProvider ownGuild)
    : IChatModelDataProvider
{
    public bool IsConnected => model.IsConnected && model.HasReceivedChannelsList;

    public long LastSeenTimeStamp => model.LastSeenTimeStamp;

    public IBasePlayer? GetPlayer(int id) => id == ChatConstants.SYSTEM_MESSAGE_USER_ID
        ? new BasePlayer(
            id, this._("System"), ownPlayer.Race, ownPlayer.Race == Race.Humans ? "portrait_id_humans" : "portrait_id_queen")
        : model.GetPlayer(id);

    public bool IsOutboundMessage(CoreChatMessage message) => model.IsOutboundMessage(message);

    public ICoreChatChannel? GetGuildChatRoom()
    {
        if (!IsConnected || !ownGuild.IsInGuild)
            return null;
        var room = model.GetRoomByPrefix(ChatConstants.GUILD_CHAT_ROOM_PREFIX);
        if (room is null)
            ErrorTracking.RecordException("UnableToFindGuildChatRoom", "Unable to resolve guild chat room.");
        return room;
    }

    public bool IsValidRoom(string name)
    {
        if (!name.StartsWith(ChatConstants.GUILD_CHAT_ROOM_PREFIX, StringComparison.Ordinal))
            return true;
        if (int.TryParse(
            name.AsSpan(ChatConstants.GUILD_CHAT_ROOM_PREFIX.Length), NumberStyles.None, CultureInfo.InvariantCulture,
            out var id))
            return ownGuild.IsOwnGuild(id);
        ErrorTracking.RecordException("UnableToParseGuildId", $"Unable to parse guild id from channel name {name}");
        return false;
    }

    public IBasePlayer CreatePlayerFromChatUser(IChatUser user)
    {
        string? Read(string member) => user.Metadata[member]?.ToString();
        var portrait = Read(ChatConstants.PortraitIdJsonIdentifier);
        var race = Read(ChatConstants.RACE_JSON_IDENTIFIER);
        var name = Read(ChatConstants.NAME_JSON_IDENTIFIER);
        if (portrait is null || race is null || name is null)
        {
            ErrorTracking.Log(
                $"ChatUserHasNoMetaData user: `{user.Id}´ `{user.Name}´ `{user.Metadata.ToJsonString()}´, portraitId: `{portrait}´, race: `{race}´, name: `{name}´");
        }

        return new BasePlayer((int)user.Id, name, Race.RaceForString(race), portrait);
    }

    public bool IsServerMessageCommand(string message) => ChatService.IsWhoCommand(message);
}
