/*
 * Opens the set bonus dialog and passes the bonuses and adjacency count to its content.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Buildings;

public sealed class MultipleProductionSetBonusTooltip()
    : BaseTooltipWithParam<MultipleProductionSetBonusTooltipParam>(DialogConstants.MultipleProductionSetBonusTooltip);
