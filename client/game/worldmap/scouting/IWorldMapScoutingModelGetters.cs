using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Scouting;

public interface IWorldMapScoutingModelGetters
{
    /// <summary>In the server's order.</summary>
    IReadOnlyList<IScoutableProvince> ScoutableProvinceList { get; }

    IScoutData? ScoutData { get; }

    bool IsScouting { get; }

    IScoutableProvince? GetProvinceAt(OffsetCoordinate cellPosition);
}
