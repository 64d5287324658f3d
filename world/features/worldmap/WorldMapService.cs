namespace Tessary.World.Features;

/// <summary>On the wire <c>r</c> is a province's column and <c>q</c> its row.</summary>
internal static class WorldMapService
{
    private static readonly (int Column, int Row)[] Neighbours = [(-1, -1), (-1, 0), (1, -1), (1, 0), (0, -1), (0, 1)];

    public static WorldMapStartUpVO FetchInitialWorldMapData(Turn turn, RequestWorldMapServiceFetchInitialWorldMapData _)
    {
        var city = turn.City;
        var unscouted = Neighbours.Except(city.Provinces.Select(province => (province.Column, province.Row)));
        var home = new PlayerProvinceVO
        {
            player_id = turn.PlayerId,
            name = turn.Account.Name,
            race = city.Race,
            avatar = Portraits.Of(city.People),
            technology_section = Research.ChapterOf(city),
            known = true,
        };
        return new WorldMapStartUpVO
        {
            world_map_area_height = 3,
            world_map_area_length = 3,
            player_world_map_area_vo = new WorldMapAreaVO { id = "0,0", provinces = [home] },
            locations_to_scout =
            [
                .. unscouted.Select(cell => new ScoutProvinceVO
                {
                    location = new ProvinceLocationVO { r = cell.Column, q = cell.Row },
                    state = "UNLOCKED",
                    costs = 100 * (city.Provinces.Count + 1),
                    distance = 1,
                    difficulty = 1,
                    totalTime = 60,
                }),
            ],
        };
    }
}
