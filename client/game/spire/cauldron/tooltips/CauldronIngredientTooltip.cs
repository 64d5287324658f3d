/*
 * Ties the ingredient dialog constant to a tooltip that takes a CauldronIngredient.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Spire.Cauldron.Tooltips;

public sealed class CauldronIngredientTooltip() : BaseTooltipWithParam<CauldronIngredient>(DialogConstants.CauldronIngredientTooltip);
