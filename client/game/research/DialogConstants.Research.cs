/*
 * Adds two non-modal research tooltips to the shared dialog constants; only the focus marker's
 * tooltip is typed with a parameter.
 */
using Tessary.Client.Game.Research;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<IFocusMarkerTooltip> FocusMarkerTooltip =
        Dialog<IFocusMarkerTooltip>.CreateNonModal("FocusMarkerComponentTooltip");
    public static readonly Dialog TechTreeGateTooltip = Dialog.CreateNonModal("TechtreeGateTooltip");
}
