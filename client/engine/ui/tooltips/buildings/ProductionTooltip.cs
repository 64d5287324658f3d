/*
 * Opens the ProductionTooltip dialog and passes a ProductionTooltipParam to its content.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Engine.Ui.Tooltips.Buildings;

public sealed class ProductionTooltip() : BaseTooltipWithParam<ProductionTooltipParam>(DialogConstants.ProductionTooltip);
