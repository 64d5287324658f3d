namespace Tessary.Client.Game.Social.Chat;

/// <summary>Says something to the fellowship. "/who" asks who is there.</summary>
public sealed class ChatSendMessageCommand : Command<string>;

public sealed class ChatMarkAsReadCommand : Command;

public sealed class ChatUpdatedSignal : Signal<ChatUpdatedSignal>;
