namespace Tessary.Client.Game.Social.Mail;

/// <summary>The new message that the player is writing, and answers that were not sent.</summary>
public interface IMessageDraftDataProvider
{
    IReadOnlyList<string> GetRecipients();

    bool CanAddMoreRecipients();

    string GetBody();

    string GetSubject();

    /// <summary>Since they were last applied or discarded.</summary>
    bool HasRecipientChanges();

    bool CanSendMessage();

    string GetReplyDraft(int conversationId);

    ConversationType GetConversationType();

    bool IsSendInTransit { get; }

    bool IsEmpty();
}
