using System.Globalization;

namespace Tessary.World.Features;

internal static class WorldMapService
{
    private const int MaxAreas = 400;

    public static WorldMapStartUpVO FetchInitialWorldMapData(Turn turn, RequestWorldMapServiceFetchInitialWorldMapData _) => new()
    {
        world_map_area_height = WorldMapRecords.AreaSize,
        world_map_area_length = WorldMapRecords.AreaSize,
        player_world_map_area_vo = WorldMapRecords.AreaAt(turn, 0, 0),
        locations_to_scout = WorldMapRecords.Frontier(turn.City),
        scout = WorldMapRecords.Of(turn.City, turn.City.Scout),
    };

    public static List<WorldMapAreaVO> FetchAreas(Turn turn, RequestWorldMapServiceFetchAreas request)
    {
        if (request.areaIds is not { Count: <= MaxAreas } ids)
            throw NoSuchArea();
        return ids.ConvertAll(id => id?.Split(',') is [var column, var row]
            && int.TryParse(column, CultureInfo.InvariantCulture, out var x)
            && int.TryParse(row, CultureInfo.InvariantCulture, out var y)
            && Math.Max(Math.Abs((long)x), Math.Abs((long)y)) < int.MaxValue / (2 * WorldMapRecords.AreaSize)
                ? WorldMapRecords.AreaAt(turn, x, y)
                : throw NoSuchArea());
    }

    public static List<GoodProvinceVO> GetIncompleteProvinces(Turn turn, RequestWorldMapServiceGetIncompleteProvinces _) =>
        turn.City.Provinces.FindAll(province => !province.IsCleared)
            .ConvertAll(province => WorldMapRecords.Of(turn.City, province));

    public static ProvinceEncountersVO GetProvinceInformation(Turn turn, RequestWorldMapServiceGetProvinceInformation request)
    {
        if (Tournaments.Enter(turn, request.r, request.q, encounter: 0) is { } tournament)
            return TournamentRecords.EncounterOf(turn, tournament);
        var city = turn.City;
        var province = Encounters.Find(city, request.r, request.q);
        return new ProvinceEncountersVO
        {
            good_id = Territory.GoodOf(province.Column, province.Row).Id,
            encounters = [.. Enumerable.Range(0, Province.Encounters).Select(number => Encounters.Describe(
                city, number, province.SolvedEncounters.Contains(number) ? [] : Encounters.CostsOf(province, number),
                Encounters.SquadSizeOf(province, number), Encounters.EnemiesOf(province, number)))],
            encounterRewards = [.. Encounters.RewardsOf(province).Select(reward => reward.Record(city))],
            unitPremiumCosts = Recruits.Prices(city),
        };
    }

    private static RefusalException NoSuchArea() => new("Off the map", "No map shows that part of the world.");
}
