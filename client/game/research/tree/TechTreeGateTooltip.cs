/*
 * Binds the gate tooltip's dialog to a technology as its parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeGateTooltip() : BaseTooltipWithParam<ITechTreeTechnology>(DialogConstants.TechTreeGateTooltip);
