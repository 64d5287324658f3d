namespace Tessary.World.Features;

/// <summary>Makes the map records for the client. Their <c>r</c> is a cell's column, and their <c>q</c> is its row.</summary>
internal static class WorldMapRecords
{
    /// <summary>The width and the height of an area, in cells.</summary>
    public const int AreaSize = 4;

    public static WorldMapAreaVO AreaAt(Turn turn, int column, int row) => new()
    {
        id = $"{column},{row}",
        provinces =
        [
            .. from x in Enumerable.Range(column * AreaSize, AreaSize)
               from y in Enumerable.Range(row * AreaSize, AreaSize)
               let record = CellAt(turn, x, y)
               where record is not null
               select record,
        ],
    };

    /// <summary>The areas in which something changes when this province is scouted.</summary>
    public static List<WorldMapAreaVO> AreasAround(Turn turn, int column, int row) =>
        AreasWith(turn, Territory.Around(column, row).Append((column, row)));

    public static List<WorldMapAreaVO> AreasWith(Turn turn, IEnumerable<(int Column, int Row)> cells) =>
    [
        .. from area in cells.Select(cell => (Column: Floor(cell.Column), Row: Floor(cell.Row))).Distinct()
           select AreaAt(turn, area.Column, area.Row),
    ];

    public static List<ScoutProvinceVO> Frontier(City city) =>
    [
        .. Scouting.Frontier(city).Select(cell => new ScoutProvinceVO
        {
            location = new ProvinceLocationVO { r = cell.Column, q = cell.Row },
            state = Scouting.StateOf(city, cell.Column, cell.Row),
            costs = Scouting.CostOf(city, cell.Column, cell.Row),
            distance = Territory.Distance(cell.Column, cell.Row),
            difficulty = Encounters.DifficultyOf(city, cell.Column, cell.Row),
            totalTime = Scouting.SecondsTo(cell.Column, cell.Row),
        }),
    ];

    public static ScoutVO? Of(City city, Scout? scout) => scout is null ? null : new ScoutVO
    {
        destination = new ProvinceLocationVO { r = scout.Column, q = scout.Row },
        total_time = scout.Seconds,
        time_left = Timeline.HasCome(scout.Due, city.Now) ? 0 : (int)(scout.Due - city.Now),
        instant_costs = Scouting.PriceOfHurrying(scout.Due - city.Now),
        difficulty = Encounters.DifficultyOf(city, scout.Column, scout.Row),
    };

    public static GoodProvinceVO Of(City city, Province province) => new()
    {
        r = province.Column,
        q = province.Row,
        good_id = Territory.GoodOf(province.Column, province.Row).Id,
        player_encounters_amount = province.SolvedEncounters.Length,
        total_encounters_amount = Province.Encounters,
        difficulty = Encounters.DifficultyOf(city, province.Column, province.Row),
        distance = Territory.Distance(province.Column, province.Row),
    };

    public static GoldMineProvinceVO MineAt(City city, int column, int row) => new()
    {
        r = column,
        q = row,
        coolDown = Mines.SecondsLeft(city, column, row),
        rewards = Resources.Record(Mines.YieldOf(city, column, row)),
    };

    // Returns null if the cell holds a province or a gold mine that the player has not discovered yet.
    private static AbstractProvinceVO? CellAt(Turn turn, int column, int row)
    {
        var city = turn.City;
        if (!Territory.IsCity(column, row))
        {
            return Tournaments.Find(turn, column, row) is { } tournament ? TournamentRecords.Of(turn, tournament)
                : city.Provinces.Find(province => (province.Column, province.Row) == (column, row)) is { } known ? Of(city, known)
                : null;
        }

        var isKnown = Scouting.IsKnown(city, column, row);
        if (Mines.IsAt(turn, column, row))
            return isKnown ? MineAt(city, column, row) : null;
        var site = turn.Players.At(column, row) is { } owner
            ? new PlayerProvinceVO
            {
                player_id = owner.Id,
                name = owner.Name,
                race = owner.Race,
                avatar = owner.Portrait,
                technology_section = owner.Chapter,
                guild_info = PlayerRecords.FellowshipOf(turn, owner),
                hasAncientWonder = owner.HasWonder,
                cool_down = Helping.CooldownOf(turn, turn.PlayerId, owner.Id),
                help_back_count_down = Helping.ReturnTimeOf(turn, turn.PlayerId, owner.Id),
            }
            : new PlayerProvinceVO { race = "humans" };
        site.r = column;
        site.q = row;
        site.known = isKnown;
        return site;
    }

    private static int Floor(int cell) => (int)Math.Floor((double)cell / AreaSize);
}
