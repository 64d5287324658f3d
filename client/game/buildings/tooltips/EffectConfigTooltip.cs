/*
 * Binds the dialog DialogConstants.EffectConfigTooltip to the parameter type
 * BuildingBonusRowTooltipParam and adds nothing to the base class.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class EffectConfigTooltip()
    : BaseTooltipWithParam<BuildingBonusRowTooltipParam>(DialogConstants.EffectConfigTooltip);
