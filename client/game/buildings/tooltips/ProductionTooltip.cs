/*
 * Binds the dialog DialogConstants.ProductionTooltip to the parameter type ProductionTooltipParam
 * and adds nothing to the base class.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class ProductionTooltip() : BaseTooltipWithParam<ProductionTooltipParam>(DialogConstants.ProductionTooltip);
