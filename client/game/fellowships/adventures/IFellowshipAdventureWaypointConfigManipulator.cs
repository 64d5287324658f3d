/*
 * Takes waypoint positions into the model that keeps their configs.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Adventures;

[Unbuilt]
public interface IFellowshipAdventureWaypointConfigManipulator
{
    void SetConfigs(List<WaypointPositionVO> positions);
}
