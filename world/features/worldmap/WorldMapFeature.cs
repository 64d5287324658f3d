using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class WorldMapFeature : Feature
{
    /// <summary>Players are told of changes to the cities of other real players within this many cells of their own.</summary>
    private const int Sight = 8;

    private static readonly (string Title, string Description, string Province, uint Color)[] Difficulties =
    [
        ("Very Easy", "Hardly worth sharpening a sword for.", "These few will run as soon as they see your banner.", 0x9be04c),
        (
            "Easy", "A good day's work for your troops.", "Choose your troops with some care, and you will be home by supper.",
            0xd8e04c),
        (
            "Medium", "Your troops should know what they are doing.",
            "They know how to fight. Send those who are strong against them.", 0xffc83c),
        (
            "Hard", "Many will come back with bandages, some not at all.", "Only a well chosen army will get through here.",
            0xff8a3c),
        (
            "Very Hard", "Songs are sung of those who tried.", "Study for another chapter, or bring a great many friends.",
            0xff5a4c),
    ];

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("world_map.ProvinceDifficulties", Difficulties.Select((difficulty, index) => new ProvinceDifficultyVO
        {
            id = $"{index + 1}",
            title = difficulty.Title,
            description = difficulty.Description,
            province_description = difficulty.Province,
            color = difficulty.Color,
        })),
        StaticTables.Of(
            "world_map.Encounters",
            from type in (string[])["normal", "tournament"]
            from good in Good.All
            from number in Enumerable.Range(0, Province.Encounters)
            select new EncounterConfigVO { type = type, theme = good.Id, number = number, x = number % 4, y = number / 4 }),
    ];

    /// <summary>Records how the neighbours' cities look, so that <see cref="Gains"/> can find those that have changed.</summary>
    public override void CatchUp(Turn turn)
    {
        if (!Locals.IsLocal(turn.PlayerId) && turn.Player.Id != 0)
            turn.City.NeighboursSeen = turn.Players.PeopleWithin(Sight).ToDictionary(player => player.Id, LookOf);
    }

    public override IEnumerable<ServerResponse> Gains(Turn turn)
    {
        var cells = turn.City.NeighboursSeen.Except(turn.Before.City.NeighboursSeen)
            .Select(seen => turn.Players.CellOf(turn.Players.Find(seen.Key)!)).ToList();
        return cells.Count == 0 ? []
            : [new ResponseWorldMapServiceUpdateMapArea { ResponseData = WorldMapRecords.AreasWith(turn, cells) }];
    }

    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not ProvinceTargetVO { r: var column, q: var row } || item.SecondsSaved == 0
            || turn.City.Scout is not { } scout || (scout.Column, scout.Row) != (column, row)
            || Timeline.HasCome(scout.Due, turn.Now))
            return false;
        turn.City.Scout = scout with { Due = Math.Max(turn.Now, scout.Due - item.SecondsSaved) };
        turn.Responses.Add(new ResponseWorldMapScoutServiceUpdateScout
        {
            ResponseData = WorldMapRecords.Of(turn.City, turn.City.Scout),
        });
        return true;
    }

    /// <summary>
    /// The provinces next to the explored land, and whether the player can scout them now. Scouting or clearing a province may
    /// change that.
    /// </summary>
    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        [new ResponseWorldMapScoutServiceFindProvincesToScout { ResponseData = WorldMapRecords.Frontier(turn.City) }];

    private static string LookOf(Player player) =>
        $"{player.Name}, {player.Race}, {player.Portrait}, {player.Chapter}, {player.Fellowship}, {player.HasWonder}";
}
