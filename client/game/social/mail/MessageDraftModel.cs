namespace Tessary.Client.Game.Social.Mail;

/// <summary>The drafts of the player's messages: one new message, and a reply for each conversation.</summary>
public interface IMessageDraftDataProvider
{
    IReadOnlyList<string> GetRecipients();

    bool CanAddMoreRecipients();

    string GetBody();

    string GetSubject();

    /// <summary>Whether recipients were added or removed since the player opened the window for choosing them.</summary>
    bool HasRecipientChanges();

    bool CanSendMessage();

    string GetReplyDraft(int conversationId);

    ConversationType GetConversationType();

    bool IsSendInTransit { get; }

    bool IsEmpty();
}

/// <summary>
/// Changes the drafts of new messages and replies. <see cref="MessageDraftModelUpdatedSignal"/> does not fire for replies.
/// </summary>
public interface IMessageDraftManipulator
{
    /// <summary>Ignores a name that is already in the list, and any name beyond the maximum number of recipients.</summary>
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

    /// <summary>Clears the draft of the new message.</summary>
    void InvalidateDraftMessage();
}

public sealed class MessageDraftModel(MessageDraftModelUpdatedSignal.Trigger updated)
    : InvalidatableModel, IMessageDraftDataProvider, IMessageDraftManipulator
{
    private readonly Dictionary<int, string> replyDrafts = [];
    private List<string> recipients = [];
    private List<string> recipientsBackup = [];
    private ConversationType conversationType;
    private string subject = "", body = "";
    private bool haveRecipientsChanged;

    public bool IsSendInTransit { get; private set; }

    public IReadOnlyList<string> GetRecipients() => recipients;

    public bool CanAddMoreRecipients() => recipients.Count < MessagesConstants.MAX_RECIPIENTS;

    public string GetBody() => body;

    public string GetSubject() => subject;

    public bool HasRecipientChanges() => haveRecipientsChanged;

    public bool CanSendMessage() =>
        !IsSendInTransit && !string.IsNullOrWhiteSpace(subject) && !string.IsNullOrWhiteSpace(body)
        && body.Length <= MessagesConstants.MAX_MESSAGE_LENGTH
        && (conversationType == ConversationType.FELLOWSHIP || recipients.Count > 0);

    public string GetReplyDraft(int conversationId) => replyDrafts.GetValueOrDefault(conversationId, "");

    public ConversationType GetConversationType() => conversationType;

    public bool IsEmpty() => body == "" && subject == "" && recipients.Count == 0;

    public void AddRecipient(string name)
    {
        if (!recipients.Contains(name) && CanAddMoreRecipients())
            ChangeRecipients([.. recipients, name]);
    }

    public void RemoveRecipient(string name) => ChangeRecipients([.. recipients.Where(each => each != name)]);

    public void RemoveAllRecipients() => ChangeRecipients([]);

    public void CreateRecipientsBackup()
    {
        recipientsBackup = recipients;
        haveRecipientsChanged = false;
    }

    public void ApplyRecipientChanges()
    {
        recipientsBackup = [];
        haveRecipientsChanged = false;
        updated.Fire();
    }

    public void DiscardRecipientChanges()
    {
        recipients = recipientsBackup;
        ApplyRecipientChanges();
    }

    public void SetConversationType(ConversationType type)
    {
        conversationType = type;
        updated.Fire();
    }

    public void SetTexts(string subject, string body)
    {
        this.subject = subject;
        this.body = body;
        updated.Fire();
    }

    public void SetReplyDraft(int conversationId, string text)
    {
        if (text == "")
            replyDrafts.Remove(conversationId);
        else
            replyDrafts[conversationId] = text;
    }

    public void SetSendInTransit(bool isInTransit)
    {
        IsSendInTransit = isInTransit;
        updated.Fire();
    }

    public void InvalidateDraftMessage()
    {
        Clear();
        updated.Fire();
    }

    public override void Invalidate()
    {
        Clear();
        IsSendInTransit = false;
        replyDrafts.Clear();
    }

    private void ChangeRecipients(List<string> changed)
    {
        recipients = changed;
        haveRecipientsChanged = true;
        updated.Fire();
    }

    private void Clear()
    {
        subject = "";
        body = "";
        conversationType = ConversationType.GROUP;
        recipients = [];
        recipientsBackup = [];
        haveRecipientsChanged = false;
    }
}
