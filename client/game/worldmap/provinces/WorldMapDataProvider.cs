using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap.Provinces;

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
