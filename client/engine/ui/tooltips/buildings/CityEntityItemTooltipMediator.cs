/*
 * Passes the ICityEntityConfig of the opened tooltip on to the wired view, which does the
 * displaying.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Buildings;

public sealed class CityEntityItemTooltipMediator : TooltipContentWithParamMediator<ICityEntityConfig>
{
    [Wired] private readonly CityEntityItemTooltipView buildingDetails = null!;

    public override void Init(ICityEntityConfig param) => buildingDetails.Init(param);
}
