/*
 * Declares the non-modal dialog that TrophyTooltip passes to its base class.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog TrophyTooltip = Dialog.CreateNonModal("TrophyTooltip");
}
