namespace Tessary.Client.Game.Social.Chat;

/// <summary>Sends a message to a chat room. The parameters are the text and the room's name.</summary>
public sealed class CoreChatSendMessageCommand : Command<string, string>;

/// <summary>Marks all messages in a chat room as read. The parameter is the room's name.</summary>
public sealed class CoreChatMarkAsReadCommand : Command<string>;
