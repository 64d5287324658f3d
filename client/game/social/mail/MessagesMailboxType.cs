namespace Tessary.Client.Game.Social.Mail;

/// <summary>A folder of the server. The game shows the combined one.</summary>
public sealed class MessagesMailboxType
{
    public static readonly MessagesMailboxType INBOX = new("inbox"), OUTBOX = new("outbox"), COMBINED = new("combined");

    private MessagesMailboxType(string folder) => Folder = folder;

    public string Folder { get; }

    /// <summary>An unknown folder is reported and taken for the inbox.</summary>
    public static MessagesMailboxType GetMailboxType(string? folder)
    {
        if (Array.Find([INBOX, OUTBOX, COMBINED], type => type.Folder == folder) is { } known)
            return known;
        ErrorTracking.RecordException("NotRecognizedMailBoxType", folder ?? "");
        return INBOX;
    }

    public override string ToString() => "Folder: " + Folder;
}
