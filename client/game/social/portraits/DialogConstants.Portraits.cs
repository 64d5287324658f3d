/*
 * Adds the portrait dialogs to DialogConstants. The namespace is that of the dialogs because the
 * parts of a partial class must share one.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog PlayerPortraitSelection = Dialog.CreateNonModal("PlayerPortraitSelection");
    public static readonly Dialog PlayerPortraitSelectionContent = Dialog.CreateNonModal("PlayerPortraitSelection_content");
    public static readonly Dialog PortraitTooltip = Dialog.CreateNonModal("PortraitTooltip");
}
