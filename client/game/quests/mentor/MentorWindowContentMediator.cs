/*
 * Shows the mentor's text and keeps an optional action that runs when the window around this
 * content closes.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Quests.Mentor;

/// <summary>The mentor with a speech bubble; a tap anywhere closes the window.</summary>
public sealed class MentorWindowContentMediator : AbstractContent<MentorWindowParameter>
{
    [Wired]
    private readonly Text speech = null!;

    private Action? onClose;

    protected override void UpdateUIWithData(MentorWindowParameter data) => (speech.Text, onClose) = (data.Text, data.OnClose);

    [Inject]
    private void Initialize(DialogClosedSignal closed) => Subscribe(closed, window =>
    {
        // Compares the closed window with this content's own, so the closing of another window
        // does not run the action.
        if (window == ParentMediator?.DialogData)
            onClose?.Invoke();
    });
}
