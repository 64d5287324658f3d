using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.WorldMap.Scouting;

public interface IWorldMapScoutingModelSetters
{
    /// <summary>None when no scout is on its way. One with the same goal stays the same object.</summary>
    void UpdateScoutData(ScoutVO? vo);

    void UpdateScoutableProvinces(List<ScoutProvinceVO> provinces);
}
