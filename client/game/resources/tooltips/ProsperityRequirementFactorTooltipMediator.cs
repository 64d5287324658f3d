/*
 * Fills five tooltip rows from the param's effects and the resource model. The rows for the wonder
 * and the potion appear only if the param has an effect of that type, while the other three are
 * filled in each case. Init does this in one pass and subscribes to nothing, so the rows keep the
 * values from the time of the call.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Shows how prosperity, ancient wonders and potions affect the production of a guest race's buildings.</summary>
public sealed class ProsperityRequirementFactorTooltipMediator
    : TooltipContentWithParamMediator<ProsperityRequirementFactorTooltipParam>
{
    [Wired]
    private readonly TooltipInfoRowView baseProsperityAmount = null!, requiredProsperityAmount = null!, prosperityFactor = null!;

    [Wired] private readonly TooltipInfoRowView ancientWonderBonusRow = null!, potionEffectBonusRow = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    public override void Init(ProsperityRequirementFactorTooltipParam param)
    {
        // If several effects have this type, the last one counts. Without one, the row is hidden
        // and its value is set to null.
        var wonder = param.PortalBoostIncreaseEffects.LastOrDefault(effect => effect.Type == "ancient_wonder");
        ancientWonderBonusRow.Node.SetActive(wonder is not null);
        ancientWonderBonusRow.SetValue(wonder?.FactorByLevelAndStage.AsFormattedSignedBoostPercentage());
        var potion = param.PortalBoostIncreaseEffects.LastOrDefault(effect => effect.Type == "cauldron");
        potionEffectBonusRow.Node.SetActive(potion is not null);
        potionEffectBonusRow.SetValue(potion?.Factor.AsSignedPercentageAmount());

        var config = param.ProsperityRequirementFactorEffect.Config;
        baseProsperityAmount.SetValue(config.GetOriginalValue(config.MaxFactorLevel).AsFormattedAmount());
        // SourceFactor is relative to 1, so a factor of -0.25 is formatted as 0.75.
        prosperityFactor.SetValue((config.SourceFactor + 1).AsFormattedPercentage());
        requiredProsperityAmount.SetValue(resources.GetResourceByType(ResourceType.REQUIRED_PROSPERITY).AsFormattedAmount());
    }
}
