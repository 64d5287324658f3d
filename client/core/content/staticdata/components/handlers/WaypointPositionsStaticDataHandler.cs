/*
 * Passes the component's waypoint positions unchanged to the config model of fellowship
 * adventures, in one call per handled component.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Fellowships.Adventures;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class WaypointPositionsStaticDataHandler(IFellowshipAdventureWaypointConfigManipulator model)
    : StaticDataHandler<WaypointPositionsComponentVO>
{
    protected override void Handle(WaypointPositionsComponentVO component) => model.SetConfigs(component.positions);
}
