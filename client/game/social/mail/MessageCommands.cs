namespace Tessary.Client.Game.Social.Mail;

public sealed class RequestMessagesOverviewCommand : Command<MessagesMailboxType>;

/// <summary>Loads conversations of a mailbox. The numbers are the index of the first conversation and the count.</summary>
public sealed class RequestMessagesCommand : Command<MessagesMailboxType, int, int>;

public sealed class RequestMessageMarkAsReadCommand : Command<MessagesMailboxType, IConversation>;

/// <summary>Deletes a conversation if the player confirms it.</summary>
public sealed class RequestDeleteMessageCommand : Command<MessagesMailboxType, IConversation>;

/// <summary>Sends an answer. The action is called afterwards, whether sending has succeeded or failed.</summary>
public sealed class RequestAnswerConversationCommand : Command<IConversation, string, Action>;

/// <summary>Keeps an unsent answer as a draft.</summary>
public sealed class MessagesCacheConversationReplyCommand : Command<IConversation, string>;

public sealed class RequestSendMessageCommand : Command;

public sealed class MessageDraftSetConversationTypeCommand : Command<ConversationType>;

/// <summary>Changes the draft of the new message. The parameters are the subject and the body.</summary>
public sealed class MessageDraftSetTextsCommand : Command<string, string>;

/// <summary>Reports a post. The text is the reason.</summary>
public sealed class MessageSendReportPlayerCommand : Command<IMessagePost, string>;

/// <summary>Opens the window for a new message to the player with the given name.</summary>
public sealed class MessagesOpenCreateMessageWithRecipientCommand : Command<string>;

/// <summary>Finds out whether a player with the given name exists. One of the two signals below is the answer.</summary>
public sealed class SearchPlayerByNameCommand : Command<string>;

/// <summary>The search has found a player. The text is the player's name, possibly in a different case.</summary>
public sealed class PlayerSearchSuccessSignal : Signal<PlayerSearchSuccessSignal, string>;

/// <summary>The search has found no player. The text is the name that was searched for.</summary>
public sealed class PlayerSearchFailedSignal : Signal<PlayerSearchFailedSignal, string>;
