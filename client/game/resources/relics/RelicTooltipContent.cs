/*
 * Connects the relic tooltip with its dialog and fills its content from one RelicBoost. Init
 * leaves the drawing to ProductionBoostView, so the boost looks as it does in the panels.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicTooltip() : BaseTooltipWithParam<RelicBoost>(DialogConstants.RelicTooltip);

/// <summary>Shows how much a relic boosts production, and how many of these relics the player has.</summary>
public sealed class RelicTooltipContent : TooltipContentWithParamMediator<RelicBoost>
{
    [Wired] private readonly Text title = null!;
    [Wired] private readonly ProductionBoostView productionBoost = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    public override void Init(RelicBoost relicBoost)
    {
        var relic = relicBoost.Relic;
        title.Text = resources.GetResourceNameForResourceType(relic.RelicResourceType);
        // No preceding relic is known here, so a locked boost is shown as upcoming, which also
        // displays its chapter. The view's own tooltip is off, because it already sits inside one.
        productionBoost.UpdateProductionBoosts(relicBoost, !relic.IsBoostingProduction, shouldDisplayTooltip: false);
        productionBoost.DisplayRelicsInfo(true, relic.RelicResourceType, relicBoost);
    }
}
