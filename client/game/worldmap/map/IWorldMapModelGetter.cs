using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public interface IWorldMapModelGetter
{
    /// <summary>None until its area has been received.</summary>
    IPlayerProvince? PlayerProvince { get; }

    /// <summary>All that were received, in that order.</summary>
    IWorldMapProvince[] GetProvinces();

    /// <summary>An empty province for a cell that was not received.</summary>
    IWorldMapProvince GetProvinceAt(OffsetCoordinate cellPosition);

    IPlayerProvince? GetPlayerProvince(int playerId);

    /// <summary>A virtual area in place of one that was not received.</summary>
    IWorldMapArea GetWorldAreaAt(OffsetCoordinate cellPosition);

    IWorldMapProvince[] GetProvincesForAreaAt(OffsetCoordinate cellPosition);

    IWorldMapProvince GetProvinceAtSide(IWorldMapProvince province, ProvinceSide side);
}
