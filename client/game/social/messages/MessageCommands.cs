namespace Tessary.Client.Game.Social.Messages;

/// <summary>Begins a message to the player of that name.</summary>
[Unbuilt]
public sealed class MessagesOpenCreateMessageWithRecipientCommand : Command<string>;
