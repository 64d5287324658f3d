namespace Tessary.Client.Game.Social.Mail;

/// <summary>A mail folder on the server. The game shows only the combined folder.</summary>
public sealed class MessagesMailboxType
{
    public static readonly MessagesMailboxType INBOX = new("inbox"), OUTBOX = new("outbox"), COMBINED = new("combined");

    private MessagesMailboxType(string folder) => Folder = folder;

    public string Folder { get; }

    /// <summary>Returns the mailbox for a folder's name. For an unknown name, reports an error and returns the inbox.</summary>
    public static MessagesMailboxType GetMailboxType(string? folder)
    {
        if (Array.Find([INBOX, OUTBOX, COMBINED], type => type.Folder == folder) is { } known)
            return known;
        ErrorTracking.RecordException("NotRecognizedMailBoxType", folder ?? "");
        return INBOX;
    }

    public override string ToString() => "Folder: " + Folder;
}
