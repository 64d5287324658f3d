/*
 * Passes the building config that it receives as tooltip parameter on to PetBuildingTooltipView,
 * which fills in the content.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class PetBuildingTooltipMediator : TooltipContentWithParamMediator<ICityEntityConfig>
{
    [Wired] private readonly PetBuildingTooltipView buildingDetails = null!;

    public override void Init(ICityEntityConfig param) => buildingDetails.Init(param);
}
