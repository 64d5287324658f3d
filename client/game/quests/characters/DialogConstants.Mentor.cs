/*
 * Declares two non-modal dialogs that both take a MentorWindowParameter, the mentor window and its
 * content, each with its own name string.
 */
using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<MentorWindowParameter> Mentor =
        Dialog<MentorWindowParameter>.CreateNonModal("MentorWithBubble");
    public static readonly Dialog<MentorWindowParameter> MentorContent =
        Dialog<MentorWindowParameter>.CreateNonModal("MentorWithBubble_content");
}
