/*
 * Reads the map's model by cell, side, player or area. The lookups for a player's province can
 * return null, so callers must check them.
 */
namespace Tessary.Client.Game.WorldMap;

[Unbuilt]
public interface IWorldMapModelGetter
{
    IPlayerProvince? PlayerProvince { get; }
    IWorldMapProvince[] GetProvinces();
    IWorldMapProvince GetProvinceAt(OffsetCoordinate cell);
    IPlayerProvince? GetPlayerProvince(int playerId);
    IWorldMapArea GetWorldAreaAt(OffsetCoordinate areaPosition);
    IWorldMapProvince[] GetProvincesForAreaAt(OffsetCoordinate areaPosition);
    IWorldMapProvince GetProvinceAtSide(IWorldMapProvince province, ProvinceSide side);
}
