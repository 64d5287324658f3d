namespace Tessary.Client.Game.Social.Mail;

/// <summary>Who takes part, in one line.</summary>
public sealed class MessagesRecipientInfoMediator : Component
{
    [Wired] private readonly Text participantsText = null!;

    /// <param name="fellowship">Only for its own conversations.</param>
    public void Setup(List<string> participants, string? fellowship)
    {
        var count = participants.Count.ToString();
        var heading = fellowship is null ? this._("Conversation (%s):", count) : $"{fellowship} ({count}):";
        participantsText.Text = $"{heading} {string.Join(", ", participants)}";
    }
}
