namespace Tessary.Client.Game.Social.Mail;

/// <summary>Changes of the new message are announced; those of unsent answers are not.</summary>
public interface IMessageDraftManipulator
{
    /// <summary>Neither twice, nor more than fit.</summary>
    void AddRecipient(string name);

    void RemoveRecipient(string name);

    void RemoveAllRecipients();

    /// <summary>Remembers the recipients, for <see cref="DiscardRecipientChanges"/>.</summary>
    void CreateRecipientsBackup();

    void ApplyRecipientChanges();

    void DiscardRecipientChanges();

    void SetConversationType(ConversationType type);

    void SetTexts(string subject, string body);

    void SetReplyDraft(int conversationId, string text);

    void SetSendInTransit(bool isInTransit);

    /// <summary>Empties the new message.</summary>
    void InvalidateDraftMessage();
}
