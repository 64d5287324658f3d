/*
 * Picks the province class by the record's runtime type; the first match wins, so a record type
 * must stand before any type it derives from.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Provinces;

public static class ProvinceFactory
{
    /// <summary>Returns null if the record does not describe a province.</summary>
    public static WorldMapProvince? CreateProvince(AbstractProvinceVO? vo) => vo switch
    {
        GoldMineProvinceVO mine => new GoldMineProvince(mine),
        PlayerProvinceVO city => new PlayerProvince(city),
        TournamentProvinceVO tournament => new TournamentProvince(tournament),
        GoodProvinceVO good => new GoodProvince(good),
        _ => null,
    };
}
