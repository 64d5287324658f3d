namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog FellowshipContextTooltip = Dialog.CreateNonModal("FellowshipContextTooltip");
    public static readonly Dialog PlayerContextTooltip = Dialog.CreateNonModal("PlayerContextTooltip");
}
