namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<object> FocusMarkerTooltip =
        Dialog<object>.CreateNonModal("FocusMarkerComponentTooltip"); // IFocusMarkerTooltip
    public static readonly Dialog TechTreeGateTooltip = Dialog.CreateNonModal("TechtreeGateTooltip");
}
