/*
 * Fills the tooltip of one cauldron ingredient: CauldronIngredientTooltip ties the ingredient
 * parameter to its dialog, and the mediator's Init copies that ingredient into the wired texts.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronIngredientTooltip()
    : BaseTooltipWithParam<CauldronIngredient>(DialogConstants.CauldronIngredientTooltip);

public sealed class CauldronIngredientTooltipMediator : TooltipContentWithParamMediator<CauldronIngredient>
{
    [Wired] private readonly Text ingredientName = null!, description = null!, statusText = null!;

    public override void Init(CauldronIngredient ingredient)
    {
        base.Init(ingredient);
        ingredientName.Text = ingredient.Name;
        description.Text = ingredient.Description;
        // Costing premium currency is presented as scarcity: such an ingredient reads as not found
        // fresh this week, any other as found.
        statusText.Text = ingredient.IsPremium
            ? this._("CAULDRON|The Sorceress couldn't find fresh Ingredients of this kind this week.")
            : this._("CAULDRON|Luckily, the Sorceress could find fresh Ingredients of this kind this week.");
    }
}
