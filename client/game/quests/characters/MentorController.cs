/*
 * Opens the mentor dialog with the given text and an optional action for its closing.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Quests.Characters;

public sealed class MentorController(OpenDialogCommand openDialog)
{
    public void Say(string text, Action? onClose) =>
        openDialog.Execute(DialogConstants.Mentor, MentorWindowParameter.Saying(text, onClose));
}
