/*
 * Defines two help windows, each as a modal and a non-modal dialog; the Help_generic pair takes a
 * string, the Help_generic_content pair takes nothing.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<string> HelpGenericModal = Dialog<string>.CreateModal("Help_generic");
    public static readonly Dialog<string> HelpGeneric = Dialog<string>.CreateNonModal("Help_generic");
    public static readonly Dialog HelpGenericModalContent = Dialog.CreateModal("Help_generic_content");
    public static readonly Dialog HelpGenericContent = Dialog.CreateNonModal("Help_generic_content");
}
