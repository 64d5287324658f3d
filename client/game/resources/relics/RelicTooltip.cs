/*
 * Connects a tooltip that takes a RelicBoost with the relic tooltip dialog.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicTooltip() : BaseTooltipWithParam<RelicBoost>(DialogConstants.RelicTooltip);
