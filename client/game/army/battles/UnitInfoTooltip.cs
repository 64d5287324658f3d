using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Army.Battles;

public sealed class UnitInfoTooltip() : BaseTooltipWithParam<IUnitConfig>(DialogConstants.UnitInfoTooltip);
