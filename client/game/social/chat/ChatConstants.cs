namespace Tessary.Client.Game.Social.Chat;

public static class ChatConstants
{
    /// <summary>What follows it in a room's name is the fellowship's id.</summary>
    public const string GUILD_CHAT_ROOM_PREFIX = "guild.";

    public const string WHO_COMMAND_NAME_SEPARATOR = ", ", WHO_COMMAND_PREFIX_TEXT_FORMAT = "{0} Online: ";

    /// <summary>The sender of what the game itself says.</summary>
    public const int SYSTEM_MESSAGE_USER_ID = -999;

    public const string PortraitIdJsonIdentifier = "public_portrait_id", RACE_JSON_IDENTIFIER = "public_race",
        NAME_JSON_IDENTIFIER = "public_name";

    /// <summary>By which the sender knows the own line again.</summary>
    public const string RECEIVER_TOKEN_IDENTIFIER = "receiver_token";

    public const int MAXIMUM_HISTORY_SIZE = 100;
}
