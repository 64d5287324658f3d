/*
 * Binds the relic dialog to the RelicBoost that RelicTooltipContent displays.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Relics;

namespace Tessary.Client.Game.Hud.Tooltips.Resources;

public sealed class RelicTooltip() : BaseTooltipWithParam<RelicBoost>(DialogConstants.RelicTooltip);
