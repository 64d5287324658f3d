/*
 * Passes the ICityEntityConfig of the opened tooltip on to the wired pet building view.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Buildings;

public sealed class PetBuildingTooltipMediator : TooltipContentWithParamMediator<ICityEntityConfig>
{
    [Wired] private readonly PetBuildingTooltipView buildingDetails = null!;

    public override void Init(ICityEntityConfig param) => buildingDetails.Init(param);
}
