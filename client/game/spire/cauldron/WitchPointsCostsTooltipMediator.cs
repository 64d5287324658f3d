using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Shows the price of a recipe in witch points, with and without the discount from a potion.</summary>
public sealed class WitchPointsCostsTooltipMediator : TooltipContentWithParamMediator<CauldronRecipe>
{
    [Wired]
    private readonly Text headline = null!, description = null!, basicCosts = null!, ancientWonderPower = null!,
        reducedCosts = null!;

    private IResourceModelDataProvider resources = null!;
    private IEffectsModelDataProvider effects = null!;
    private ICauldronFormulaCalculator formulas = null!;

    public override void Init(CauldronRecipe param)
    {
        if (resources.GetResourceConfiguration(ResourceType.WITCH_POINTS) is not { } points)
            return;
        headline.Text = points.Name;
        description.Text = points.Description;
        basicCosts.Text = formulas.CalculateWitchPointCost(param, isCalculatingWithEffects: false).ToString();
        ancientWonderPower.Text =
            effects.GetFirstEffect(EffectActionName.CAULDRON_INGREDIENTS_COSTS_REDUCTION)?.Factor.AsFormattedPercentage();
        reducedCosts.Text = formulas.CalculateWitchPointCost(param, isCalculatingWithEffects: true).ToString();
    }

    [Inject]
    private void Initialize(
        IResourceModelDataProvider resourceModel, IEffectsModelDataProvider effectsModel,
        ICauldronFormulaCalculator calculator)
    {
        resources = resourceModel;
        effects = effectsModel;
        formulas = calculator;
    }
}
