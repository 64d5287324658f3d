using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureWaypointConfigManipulator
{
    void SetConfigs(List<WaypointPositionVO> positions);
}
