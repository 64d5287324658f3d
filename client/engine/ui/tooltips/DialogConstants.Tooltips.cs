/*
 * Declares the non-modal dialogs of the description tooltips, which BaseTooltip stores by name and
 * looks up again when it opens.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog DescriptionImageTooltip = Dialog.CreateNonModal("DescriptionImageTooltip");
    public static readonly Dialog DescriptionTooltip = Dialog.CreateNonModal("DescriptionTooltip");
}
