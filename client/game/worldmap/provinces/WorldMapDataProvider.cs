using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>Gives other features information about the world map.</summary>
public interface IWorldMapDataProvider
{
    /// <summary>Null while the map is not loaded.</summary>
    IPlayerProvince? OwnPlayerProvince { get; }

    IWorldMapProvince[] GetProvinces();

    /// <summary>The scouted provinces that the player has not completed yet, without tournament provinces.</summary>
    IWorldMapProvince[] GetIncompletedProvinces();

    IPlayerProvince? GetPlayerProvince(int playerId);

    /// <summary>Returns an empty province as a placeholder if the server has not sent this cell.</summary>
    IWorldMapProvince GetProvinceAt(OffsetCoordinate cell);

    /// <summary>Returns a <see cref="VirtualWorldMapArea"/> as a placeholder if the area has not been loaded.</summary>
    IWorldMapArea GetWorldAreaAt(OffsetCoordinate areaPosition);

    IWorldMapArea GetWorldAreaForProvince(OffsetCoordinate cell);
    IWorldMapProvince[] GetProvincesForAreaAt(OffsetCoordinate areaPosition);

    /// <summary>Returns the neighbours in the south-west, the south and the south-east.</summary>
    IWorldMapProvince[] GetSouthernNeighbourProvinces(IWorldMapProvince province);

    /// <summary>Returns the tournament province with the lowest number that the player can enter now.</summary>
    ITournamentProvince? GetNextTournamentProvince();
}

public sealed class WorldMapDataProvider(IWorldMapModelGetter worldMap, WorldMapAreaFactory areas) : IWorldMapDataProvider
{
    public IPlayerProvince? OwnPlayerProvince => worldMap.PlayerProvince;

    public IWorldMapProvince[] GetProvinces() => worldMap.GetProvinces();

    public IWorldMapProvince[] GetIncompletedProvinces() => Array.FindAll(
        GetProvinces(),
        province => province is IGoodProvince { IsScouted: true, Group: ProvinceGroup.GOODS, IsCompleted: false });

    public IPlayerProvince? GetPlayerProvince(int playerId) => worldMap.GetPlayerProvince(playerId);

    public IWorldMapProvince GetProvinceAt(OffsetCoordinate cell) => worldMap.GetProvinceAt(cell);

    public IWorldMapArea GetWorldAreaAt(OffsetCoordinate areaPosition) => worldMap.GetWorldAreaAt(areaPosition);

    public IWorldMapArea GetWorldAreaForProvince(OffsetCoordinate cell) => GetWorldAreaAt(areas.GetAreaPosition(cell));

    public IWorldMapProvince[] GetProvincesForAreaAt(OffsetCoordinate areaPosition) =>
        worldMap.GetProvincesForAreaAt(areaPosition);

    public IWorldMapProvince[] GetSouthernNeighbourProvinces(IWorldMapProvince province) =>
    [
        worldMap.GetProvinceAtSide(province, ProvinceSide.SOUTHWEST),
        worldMap.GetProvinceAtSide(province, ProvinceSide.SOUTH),
        worldMap.GetProvinceAtSide(province, ProvinceSide.SOUTHEAST),
    ];

    public ITournamentProvince? GetNextTournamentProvince() => GetProvinces()
        .OfType<ITournamentProvince>()
        .Where(province => province is { Group: ProvinceGroup.TOURNAMENTS, IsFinishedAtMaxLevel: false }
            && province.RemainingTime.GetRemainingWholeSeconds() < 1)
        .MinBy(province => province.Number);
}
