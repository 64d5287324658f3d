namespace Tessary.Client.Game.Social.Mail;

/// <summary>Its list, or a conversation in it, has changed.</summary>
public sealed class MailboxUpdatedSignal : Signal<MailboxUpdatedSignal, MessagesMailboxType>;

/// <summary>The conversation of that id has a new post.</summary>
public sealed class MailboxConversationUpdatedSignal : Signal<MailboxConversationUpdatedSignal, MessagesMailboxType, int>;

public sealed class MessageDraftModelUpdatedSignal : Signal<MessageDraftModelUpdatedSignal>;

public sealed class MessageCreateMessageSentSignal : Signal<MessageCreateMessageSentSignal>;

public sealed class MessageCreateMessageFailedSignal : Signal<MessageCreateMessageFailedSignal>;
