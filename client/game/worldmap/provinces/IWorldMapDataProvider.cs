using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>What other features may ask about the world map.</summary>
public interface IWorldMapDataProvider
{
    /// <summary>None until the map has been loaded.</summary>
    IPlayerProvince? OwnPlayerProvince { get; }

    IWorldMapProvince[] GetProvinces();

    /// <summary>The scouted goods provinces that are not completed yet.</summary>
    IWorldMapProvince[] GetIncompletedProvinces();

    IPlayerProvince? GetPlayerProvince(int playerId);

    /// <summary>An empty province for a cell that is not known.</summary>
    IWorldMapProvince GetProvinceAt(OffsetCoordinate cell);

    /// <summary>A virtual area for one that is not loaded.</summary>
    IWorldMapArea GetWorldAreaAt(OffsetCoordinate areaPosition);

    IWorldMapArea GetWorldAreaForProvince(OffsetCoordinate cell);
    IWorldMapProvince[] GetProvincesForAreaAt(OffsetCoordinate areaPosition);

    /// <summary>South-west, south and south-east.</summary>
    IWorldMapProvince[] GetSouthernNeighbourProvinces(IWorldMapProvince province);

    /// <summary>The one with the lowest number among those that can be played now.</summary>
    ITournamentProvince? GetNextTournamentProvince();
}
