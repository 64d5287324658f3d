/*
 * Ties the character to a window by listening to the signals for opened and closed dialogs, until
 * the content's own window closes.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>Shows a character beside a window, and hides the character while another window is shown instead.</summary>
internal static class CharacterInWindow
{
    public static void Follow(
        AbstractContent content, DialogOpenedSignal opened, DialogClosedSignal closed, Action show, ICharacterView character,
        Action? onClosed = null)
    {
        content.Subscribe(opened, OnOpened);
        content.Subscribe(closed, OnClosed);

        void OnOpened(OpenedDialogData window)
        {
            // A modal dialog that opens leaves the character as it is; only another non-modal
            // window hides it.
            if (window == content.ParentMediator?.DialogData)
                show();
            else if (!window.Dialog.IsModal)
                character.HideCharacter();
        }

        void OnClosed(OpenedDialogData window)
        {
            if (window != content.ParentMediator?.DialogData)
                return;
            // There is a single character for all windows. If this handler stayed subscribed, the
            // next non-modal window to open would have its character hidden by a content that is
            // already closed.
            content.Unsubscribe(opened, OnOpened);
            character.HideCharacter();
            onClosed?.Invoke();
        }
    }
}
