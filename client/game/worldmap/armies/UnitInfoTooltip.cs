/*
 * Ties the generic tooltip to its dialog, and takes the unit to show as an IUnitConfig.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Army;

namespace Tessary.Client.Game.WorldMap.Armies;

public sealed class UnitInfoTooltip() : BaseTooltipWithParam<IUnitConfig>(DialogConstants.UnitInfoTooltip);
