/*
 * Adds the dialogs for changing an email address and for creating a password and a username, each
 * paired with a content dialog. All are non-modal, and only ChangeEmail passes a base layer.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog ChangeEmail = Dialog.CreateNonModal("ChangeEmail", baseLayer: 4800);
    public static readonly Dialog ChangeEmailContent = Dialog.CreateNonModal("ChangeEmail_content");
    public static readonly Dialog CreatePassword = Dialog.CreateNonModal("CreatePassword");
    public static readonly Dialog CreatePasswordContent = Dialog.CreateNonModal("CreatePassword_content");
    public static readonly Dialog CreateUsername = Dialog.CreateNonModal("CreateUsername");
    public static readonly Dialog CreateUsernameContent = Dialog.CreateNonModal("CreateUsername_content");
}
