using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>Each change is announced.</summary>
public interface IMessagesDataManipulator
{
    /// <summary>Brings the mailbox to the conversations that the server names; known ones keep their content.</summary>
    void UpdateOverview(MessageMetadataVO overview);

    /// <summary>Takes the contents of conversations that are in the mailbox.</summary>
    void UpdateMessages(MessageListVO page);

    void UpdateConversation(MessagesMailboxType type, int conversationId, MessagePostVO post);

    void RemoveConversation(MessagesMailboxType type, int conversationId);

    void SetConversationsWaitingForResponse(MessagesMailboxType type, IEnumerable<int> conversationIds, bool isWaiting);

    void SetConversationStatus(MessagesMailboxType type, int conversationId, MessageStatus status);

    void AddConversation(MessagesMailboxType type, MessageVO vo);
}
