/*
 * Shows the form for reporting a message and passes the post with the typed reason to the report
 * command, then closes. Each edit refreshes the number of characters left and the send button,
 * which is active only while the reason is long enough.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Social.Mail;

public sealed class MessagesReportPlayerContent : AbstractContent<IMessagePost>
{
    [Wired] private readonly InputField reasonInput = null!;
    [Wired] private readonly ButtonComponent sendButton = null!;
    [Wired] private readonly Text remainingCharactersText = null!, informationText = null!;

    [Inject] private readonly MessageSendReportPlayerCommand report = null!;

    /// <summary>
    /// Spaces at either end do not count towards the minimum, though they do use up the remaining
    /// characters.
    /// </summary>
    private bool IsSendAvailable => reasonInput.Text.Trim().Length >= MessagesConstants.MIN_REPORT_PLAYER_LENGTH;

    protected override void UpdateUIWithData(IMessagePost data)
    {
        informationText.Text = this._(
            "Are you sure you want to report this message from %s? The message will be checked by our support team. In addition, the player will be put on your ignore list.",
            data.Author.Name ?? "");
        reasonInput.CharacterLimit = MessagesConstants.MAX_REPORT_PLAYER_LENGTH;
        reasonInput.ValueChanged += _ => Refresh();
        sendButton.OverwriteOnClickListener(() =>
        {
            report.Execute(data, reasonInput.Text);
            Close();
        });
        // Sets the counter and the button before the first edit, since only edits trigger the
        // listener above.
        Refresh();
    }

    private void Refresh()
    {
        remainingCharactersText.Text =
            (MessagesConstants.MAX_REPORT_PLAYER_LENGTH - reasonInput.Text.Length).ToString(StringFormat.CultureInfo);
        sendButton.SetButtonActive(IsSendAvailable);
    }
}
