namespace Tessary.Client.Game.Social.Mail;

public sealed class RequestMessagesOverviewCommand : Command<MessagesMailboxType>;

/// <summary>Loads that many conversations from a place in the mailbox on, as far as there is news of them.</summary>
public sealed class RequestMessagesCommand : Command<MessagesMailboxType, int, int>;

public sealed class RequestMessageMarkAsReadCommand : Command<MessagesMailboxType, IConversation>;

/// <summary>Asks the player first.</summary>
public sealed class RequestDeleteMessageCommand : Command<MessagesMailboxType, IConversation>;

/// <summary>Sends an answer. The action is called when that has ended, well or not.</summary>
public sealed class RequestAnswerConversationCommand : Command<IConversation, string, Action>;

/// <summary>Keeps an answer that was not sent.</summary>
public sealed class MessagesCacheConversationReplyCommand : Command<IConversation, string>;

public sealed class RequestSendMessageCommand : Command;

public sealed class MessageDraftSetConversationTypeCommand : Command<ConversationType>;

/// <summary>The subject and the body.</summary>
public sealed class MessageDraftSetTextsCommand : Command<string, string>;

/// <summary>Reports a post for a reason.</summary>
public sealed class MessageSendReportPlayerCommand : Command<IMessagePost, string>;

/// <summary>Begins a message to the player of that name.</summary>
public sealed class MessagesOpenCreateMessageWithRecipientCommand : Command<string>;

/// <summary>Asks whether somebody has that name.</summary>
public sealed class SearchPlayerByNameCommand : Command<string>;

/// <summary>The name as the player writes it.</summary>
public sealed class PlayerSearchSuccessSignal : Signal<PlayerSearchSuccessSignal, string>;

/// <summary>The name that nobody has.</summary>
public sealed class PlayerSearchFailedSignal : Signal<PlayerSearchFailedSignal, string>;
