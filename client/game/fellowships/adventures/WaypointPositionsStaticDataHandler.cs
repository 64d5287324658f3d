/*
 * Passes the waypoint positions from the static data to the model, which replaces the ones it
 * held.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class WaypointPositionsStaticDataHandler(IFellowshipAdventureWaypointConfigManipulator model)
    : StaticDataHandler<WaypointPositionsComponentVO>
{
    protected override void Handle(WaypointPositionsComponentVO component) => model.SetConfigs(component.positions);
}
