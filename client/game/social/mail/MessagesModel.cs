/*
 * Keeps one mailbox of conversations per mailbox type in memory and applies the server's data to
 * it. An overview decides which conversations a mailbox lists and in what order, and message pages
 * then fill in only those that are already listed. Writers use the manipulator interface and
 * readers the provider interface, both served by the same model. A change is made before its
 * signal is fired, so a listener that reads the model in response sees the new state.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>Changes the mailboxes, and tells subscribers by signals.</summary>
public interface IMessagesDataManipulator
{
    /// <summary>
    /// Replaces the list of conversations with the server's list. Conversations that are already known keep their content.
    /// </summary>
    void UpdateOverview(MessageMetadataVO overview);

    /// <summary>Updates the contents of conversations. Conversations that are not in the mailbox's list are ignored.</summary>
    void UpdateMessages(MessageListVO page);

    /// <summary>
    /// Adds one post to a listed conversation. For an unknown id nothing changes and no signal is
    /// fired.
    /// </summary>
    void UpdateConversation(MessagesMailboxType type, int conversationId, MessagePostVO post);

    void RemoveConversation(MessagesMailboxType type, int conversationId);

    void SetConversationsWaitingForResponse(MessagesMailboxType type, IEnumerable<int> conversationIds, bool isWaiting);

    void SetConversationStatus(MessagesMailboxType type, int conversationId, MessageStatus status);

    void AddConversation(MessagesMailboxType type, MessageVO vo);
}

public interface IMessagesDataProvider
{
    MessagesMailbox GetMailBox(MessagesMailboxType type);

    /// <summary>False for posts by the player or the game itself, and for posts that are ignored or already reported.</summary>
    bool CanMessageBeReported(IMessagePost post);
}

public sealed class MessagesModel(
    IOwnPlayerModelDataProvider ownPlayer, MailboxUpdatedSignal.Trigger mailboxUpdated,
    MailboxConversationUpdatedSignal.Trigger conversationUpdated)
    : InvalidatableModel, IMessagesDataProvider, IMessagesDataManipulator
{
    /// <summary>
    /// Keys are compared by reference, which works because the private constructor of the mailbox
    /// type leaves only its three static instances.
    /// </summary>
    private readonly Dictionary<MessagesMailboxType, MessagesMailbox> mailboxes = [];

    public MessagesMailbox GetMailBox(MessagesMailboxType type)
    {
        // The first request for a type creates an empty mailbox, so callers need no null check and
        // share one instance until Invalidate.
        if (!mailboxes.TryGetValue(type, out var mailbox))
            mailboxes[type] = mailbox = new MessagesMailbox();
        return mailbox;
    }

    public bool CanMessageBeReported(IMessagePost post) =>
        !post.IsIgnored && !post.IsReported && post.Author.Id != MessagesConstants.MESSAGES_SUPPORT_USER_ID
        && post.Author.Id != ownPlayer.Id;

    public void UpdateOverview(MessageMetadataVO overview)
    {
        var type = MessagesMailboxType.GetMailboxType(overview.folder);
        var mailbox = GetMailBox(type);
        mailbox.SetConversations((overview.metadata ?? [])
            .Select(entry =>
            {
                // Reusing the known object keeps its posts. The query runs only when it is
                // enumerated, so SetConversations must read it while the old list is still in
                // place, or this lookup would find nothing to reuse.
                var conversation = mailbox.GetConversation(entry.Key) ?? new Conversation(entry.Key);
                conversation.ServerTimestamp = entry.Value.ConvertFromServerTimeStamp();
                return conversation;
            })
            .OrderByDescending(conversation => conversation.ServerTimestamp));
        mailboxUpdated.Fire(type);
    }

    public void UpdateMessages(MessageListVO page)
    {
        var type = MessagesMailboxType.GetMailboxType(page.folder);
        var hasChanged = false;
        var updated = new List<int>();
        foreach (var vo in page.messages ?? [])
        {
            if (GetMailBox(type).GetConversation(vo.id) is not { } conversation)
                continue;
            // An answer ends the wait even if it brings nothing newer, and that alone counts as a
            // change of the mailbox.
            hasChanged |= conversation.IsWaitingForResponse;
            conversation.IsWaitingForResponse = false;
            // Content is replaced only by a strictly newer version: with 500 stored, a record from
            // 500 is skipped and one from 501 is applied.
            if (conversation.UpdatedTimestamp >= vo.updatedAt.ConvertFromServerTimeStamp())
                continue;
            conversation.UpdateFromServer(vo, ownPlayer);
            hasChanged = true;
            updated.Add(vo.id);
        }

        // Signals wait until the whole page is applied, so no listener sees half of it, and the
        // mailbox signal is fired once instead of once per conversation.
        updated.ForEach(id => conversationUpdated.Fire(type, id));
        if (hasChanged)
            mailboxUpdated.Fire(type);
    }

    public void UpdateConversation(MessagesMailboxType type, int conversationId, MessagePostVO post)
    {
        if (GetMailBox(type).GetConversation(conversationId) is not { } conversation)
            return;
        conversation.AddPost(post);
        conversationUpdated.Fire(type, conversationId);
        mailboxUpdated.Fire(type);
    }

    public void RemoveConversation(MessagesMailboxType type, int conversationId)
    {
        GetMailBox(type).RemoveConversation(conversationId);
        mailboxUpdated.Fire(type);
    }

    public void SetConversationsWaitingForResponse(MessagesMailboxType type, IEnumerable<int> conversationIds, bool isWaiting)
    {
        foreach (var id in conversationIds)
            GetMailBox(type).GetConversation(id)?.IsWaitingForResponse = isWaiting;

        // After a failed request, this signal would make the mailbox window send it again, without end.
        if (isWaiting)
            mailboxUpdated.Fire(type);
    }

    public void SetConversationStatus(MessagesMailboxType type, int conversationId, MessageStatus status)
    {
        // An unknown id is passed over, but the mailbox signal is fired all the same.
        GetMailBox(type).GetConversation(conversationId)?.Status = status;
        mailboxUpdated.Fire(type);
    }

    public void AddConversation(MessagesMailboxType type, MessageVO vo)
    {
        var conversation = new Conversation(vo.id);
        conversation.UpdateFromServer(vo, ownPlayer);
        GetMailBox(type).AddConversation(conversation);
        mailboxUpdated.Fire(type);
    }

    /// <summary>
    /// Fires no signal. A mailbox handed out earlier is cut off from later updates, because the
    /// next request creates a new one.
    /// </summary>
    public override void Invalidate() => mailboxes.Clear();
}
