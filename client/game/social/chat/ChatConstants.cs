namespace Tessary.Client.Game.Social.Chat;

public static class ChatConstants
{
    /// <summary>The beginning of the name of a fellowship's room. The fellowship's id follows.</summary>
    public const string GUILD_CHAT_ROOM_PREFIX = "guild.";

    public const string WHO_COMMAND_NAME_SEPARATOR = ", ", WHO_COMMAND_PREFIX_TEXT_FORMAT = "{0} Online: ";

    /// <summary>The sender of messages that the game itself writes.</summary>
    public const int SYSTEM_MESSAGE_USER_ID = -999;

    public const string PortraitIdJsonIdentifier = "public_portrait_id", RACE_JSON_IDENTIFIER = "public_race",
        NAME_JSON_IDENTIFIER = "public_name";

    /// <summary>The name of the field with a message's token. The token lets the client recognise its own messages.</summary>
    public const string RECEIVER_TOKEN_IDENTIFIER = "receiver_token";

    public const int MAXIMUM_HISTORY_SIZE = 100;
}
