/*
 * Receives the building config that the tooltip was given and passes it to the wired view, which
 * does the filling.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class CityEntityItemTooltipMediator : TooltipContentWithParamMediator<ICityEntityConfig>
{
    [Wired] private readonly CityEntityItemTooltipView buildingDetails = null!;

    public override void Init(ICityEntityConfig param) => buildingDetails.Init(param);
}
