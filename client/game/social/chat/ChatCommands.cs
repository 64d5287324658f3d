namespace Tessary.Client.Game.Social.Chat;

/// <summary>Says a text in the room of that name. "/who" asks who is there.</summary>
public sealed class CoreChatSendMessageCommand : Command<string, string>;

/// <summary>With the room's name.</summary>
public sealed class CoreChatMarkAsReadCommand : Command<string>;
