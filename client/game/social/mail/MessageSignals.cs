namespace Tessary.Client.Game.Social.Mail;

/// <summary>A mailbox has changed: either its list of conversations, or one of the conversations.</summary>
public sealed class MailboxUpdatedSignal : Signal<MailboxUpdatedSignal, MessagesMailboxType>;

/// <summary>The posts of a conversation have been loaded or have changed. The number is the conversation's id.</summary>
public sealed class MailboxConversationUpdatedSignal : Signal<MailboxConversationUpdatedSignal, MessagesMailboxType, int>;

public sealed class MessageDraftModelUpdatedSignal : Signal<MessageDraftModelUpdatedSignal>;

public sealed class MessageCreateMessageSentSignal : Signal<MessageCreateMessageSentSignal>;

public sealed class MessageCreateMessageFailedSignal : Signal<MessageCreateMessageFailedSignal>;
