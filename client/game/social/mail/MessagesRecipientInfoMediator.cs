namespace Tessary.Client.Game.Social.Mail;

/// <summary>Lists the participants of a conversation in one line.</summary>
public sealed class MessagesRecipientInfoMediator : Component
{
    [Wired] private readonly Text participantsText = null!;

    /// <param name="fellowship">The fellowship's name, or null if the conversation does not belong to a fellowship.</param>
    public void Setup(List<string> participants, string? fellowship)
    {
        var count = participants.Count.ToString();
        var heading = fellowship is null ? this._("Conversation (%s):", count) : $"{fellowship} ({count}):";
        participantsText.Text = $"{heading} {string.Join(", ", participants)}";
    }
}
