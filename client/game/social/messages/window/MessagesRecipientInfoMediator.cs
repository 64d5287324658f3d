/*
 * Joins the number of participants and their comma-separated names into one text, so two names
 * give a count of 2 followed by both.
 */
namespace Tessary.Client.Game.Social.Messages.Window;

/// <summary>Who takes part, in one line.</summary>
public sealed class MessagesRecipientInfoMediator : Component
{
    [Wired] private readonly Text participantsText = null!;

    public void Setup(List<string> participants) =>
        participantsText.Text = this._("Conversation (%s):", participants.Count.ToString()) + " " + string.Join(", ", participants);
}
