/*
 * Fills the production tooltip by writing the headline from its parameter and handing the building
 * info rows to a BuildingStatsView, which displays them.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class ProductionTooltipContentMediator : TooltipContentWithParamMediator<ProductionTooltipParam>
{
    [Wired] private readonly Text headlineText = null!;
    [Wired] private readonly BuildingStatsView buildingStatsView = null!;

    public override void Init(ProductionTooltipParam param)
    {
        headlineText.Text = param.HeadlineText;
        buildingStatsView.SetBuildingInfos(param.BuildingInfoRows);
    }
}
