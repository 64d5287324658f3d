/*
 * Fills the participant tooltip with the initiator, the number of participants and their names.
 * The names are spread evenly over as few text columns as the limit per column allows, and unused
 * columns are hidden.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Mail;

public sealed class MessagesRecipientInfoTooltipContentMediator : TooltipContentWithParamMediator<IConversation>
{
    public const int MAX_PARTICIPANT_NUMBER_PER_COLUMN = 17;

    [Wired] private readonly Text memberText = null!, initiatorText = null!;
    [Wired] private readonly Text[] columns = null!;

    public override void Init(IConversation param)
    {
        var names = param.GetConversationParticipants();
        initiatorText.Text = this._("Started by:") + " " + param.Initiator?.Name;
        memberText.Text = this._("Conversation (%s):", names.Count.ToString());
        // Rounds up: 17 names need one column, 18 need two. Once the wired columns run out, each
        // takes more than the limit.
        var used = Math.Min(columns.Length, (names.Count - 1) / MAX_PARTICIPANT_NUMBER_PER_COLUMN + 1);
        var start = 0;
        for (var column = 0; column < columns.Length; column++)
        {
            // If the names cannot be divided evenly, each of the first columns gets one more name.
            var count = column < used ? (names.Count + used - 1 - column) / used : 0;
            // For example, 35 names in three columns are split into 12, 12 and 11.
            columns[column].Text = string.Join(",\n", names.Skip(start).Take(count));
            columns[column].Node.SetActive(count > 0);
            start += count;
        }
    }
}
