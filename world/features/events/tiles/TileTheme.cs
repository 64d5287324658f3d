namespace Tessary.World.Features;

/// <summary>An event in which players clear the cells of a board to find hidden rewards.</summary>
/// <param name="Finds">The names of the three chests that cells may hide, the most common first.</param>
/// <param name="Tools">The names and descriptions of the three tools.</param>
/// <param name="Power">
/// The name and description of a power that marks all cells with hidden rewards; null if there is none.
/// </param>
internal sealed record TileTheme(
    string Id, string Name, string Greeting, string[] Instructions, (string Name, string Description) Currency,
    (string Name, string Description) Payback, string Shop, (string Title, string Headline, string[] Steps)[] Help,
    string[] Finds,
    (string Name, string Description)[] Tools, (string Name, string Description)? Power = null)
    : Theme(Id, Name, Greeting, Instructions, "", Currency, Payback, Shop, [], Help)
{
    public const string Charge = "tile_event_reveal_charge", PowerChest = "tile_event_reveal_action";
    public const int MostCharges = 8;

    public static readonly (int Price, int[] Tools)[] Packs = [(36, [3, 0, 0]), (68, [2, 2, 0]), (112, [2, 1, 2])];

    /// <summary>
    /// The chests that cells can hide: their shares in percent, and the indexes of their contents in
    /// <see cref="EventChest.Kinds"/>.
    /// </summary>
    private static readonly (int Share, int Kind)[] FoundChests = [(60, 0), (30, 2), (10, 4)];

    /// <summary>How often each of the covers appears. The first two are plain, the others show something on the ground.</summary>
    private static readonly int[] CoverShares = [2, 2, 1, 1, 1, 1];

    private static readonly (string Title, string Headline, string[] Steps) Exclusive = (
        "Daily Exclusive", "Something special each day",
        [
            "Each day has an exclusive reward of its own, which every chest may hold.",
            "You would rather have another? Exchange it: one charge for that comes with each new day.",
        ]);

    public static readonly TileTheme[] Boards =
    [
        new(
            "tile_amuni", "The Secrets of Amuni", "A City Under the Sand",
            [
                "The wind has bared the roofs of a city that nobody has seen for a thousand years. Clear the dust away and see what it left behind!",
                "Drag a tool onto the dust. What you lay bare is yours, and what you learn of Amuni wins you grand prizes.",
            ],
            ("Sun Discs", "The diggers' coin. It buys tools for the excavation."),
            ("Amuni Knowledge", "Collect it from the tiles to win the next grand prize."), "Sun Discs",
            [
                ("The Dig", "Lay the old city bare",
                [
                    "Tools clear the dust from tiles. Where a tile is free, you can reach those around it.",
                    "Click what you have laid bare to take it.",
                    "At the right edge the dig moves on. What lies free by then is collected for you; the rest stays in the sand.",
                ]),
                ("Tools", "Three tools for the job",
                [
                    "The shovel clears a single tile.",
                    "The pickaxe clears a whole column, up and down to the next wall.",
                    "The sunfire flask clears a tile and all that lie around it.",
                ]),
                ("Finds", "What the dust hides",
                [
                    "Amuni Knowledge brings the next grand prize closer.",
                    "Buried treasures hold rewards of every kind.",
                    "Other diggers have left their tools behind. You can use them!",
                ]),
                Exclusive,
                ("The Eye", "The Eye of Amuni",
                [
                    "Tiles that hide nothing charge the Eye of Amuni.",
                    "When it is full, you can open it.",
                    "It then marks all the tiles in the dark that hide something.",
                ]),
            ],
            ["Painted Urn", "Digger's Trunk", "Golden Coffer"],
            [
                ("Shovel", "Drag it onto the dust to clear a single tile."),
                ("Pickaxe", "Drag it onto the dust to clear a whole column, up and down to the next wall."),
                ("Sunfire Flask", "Drag it onto the dust to clear a tile and all that lie around it."),
            ],
            ("Eye of Amuni", "Tiles that hide nothing charge it. When it is full, it shows where things lie hidden."))
        {
            EvolvingBuilding = "Tortoise",
        },
        new(
            "tile_mistyforest", "The Misty Forest", "Lights in the Mist",
            [
                "Since the mist came, nobody finds the way through the old forest, and some of its friendly spirits have lost themselves. Bring light!",
                "Drag a tool onto the mist. Every spirit that you find brings you closer to a grand prize.",
            ],
            ("Moon Pearls", "The spirits like them. They buy tools against the mist."),
            ("Friendly Spirits", "Find them on the tiles to win the next grand prize."), "Moon Pearls",
            [
                ("The Mist", "Find a way through the forest",
                [
                    "Tools clear the mist from tiles. Where a tile is free, you can reach those around it.",
                    "Click what you have found to take it.",
                    "At the right edge the way goes on. What lies free by then is collected for you; the mist swallows the rest.",
                ]),
                ("Tools", "Three ways to clear the mist",
                [
                    "The lantern clears a single tile.",
                    "The horn clears a whole column, up and down to the next rock.",
                    "The bottled whirlwind clears a tile and all that lie around it.",
                ]),
                ("Finds", "What the mist hides",
                [
                    "Each friendly spirit brings the next grand prize closer.",
                    "Lost items hold rewards of every kind.",
                    "Other wanderers have left their tools behind. You can use them!",
                ]),
                Exclusive,
            ],
            ["Wanderer's Satchel", "Purple Pouch", "Keepsake Chest"],
            [
                ("Lantern", "Drag it onto the mist to clear a single tile."),
                ("Horn", "Drag it onto the mist to clear a whole column, up and down to the next rock."),
                ("Bottled Whirlwind", "Drag it onto the mist to clear a tile and all that lie around it."),
            ]),
    ];

    public bool HasPower => Power is not null;

    public override string ToolShop => "Tool Shop";

    public override IEnumerable<(string Id, string Name, string Description)> MoreCurrencies =>
    [
        .. TileTool.All.Zip(Tools, (tool, text) => (tool.Id, text.Name, text.Description)),
        .. Power is { } power ? [(Charge, power.Name, power.Description)] : Array.Empty<(string, string, string)>(),
    ];

    public override IEnumerable<Pool> Pools =>
        FoundChests.Select((each, index) => Pool.OfChest(FindId(index), EventChest.Kinds[each.Kind].Contents));

    public override IEnumerable<AbstractStaticDataComponentVO> Components =>
    [
        new TileEventToolsComponentVO { tools = [.. TileTool.All.Select(tool => tool.Record)] },
        .. EventFile.Describe(
        [
            .. Finds.Select((name, index) => (
                EventFile.Chest(this, "event_chest", FindId(index), name, index), new Amounts(), Array.Empty<RewardVO>())),
            .. Packs.Select((pack, index) => (
                EventFile.Chest(this, "tool_shop_option", PackId(index), ToolShop),
                new Amounts { [EventChest.Currency] = pack.Price },
                ContentsOf(pack.Tools).Select(EventFile.Record).ToArray())),
            .. HasPower
                ? [(EventFile.Chest(this, "", PowerChest, Name), new Amounts { [Charge] = MostCharges },
                    [new RewardVO { id = PowerChest, type = PowerChest, subType = "", amount = 1 }])]
                : Array.Empty<(ChestVO, Amounts, RewardVO[])>(),
        ]),
    ];

    public Pool PoolOf(string chest) => Pools.First(pool => pool.Id.EndsWith(chest, StringComparison.Ordinal));

    public override IEnumerable<Reward> LeftOnBoard(Turn turn) =>
        from cell in turn.City.TileBoard.Columns.SelectMany(column => column)
        where cell is { State: TileCell.Clear, IsActive: true }
        let lying = cell.Reward
        where lying is not null
        let found = lying.Type == Reward.OfChest ? PoolOf(lying.Id).Draw(turn.Chance) : lying
        where found.Id is not (EventChest.Payback or EventChest.Currency) && MoreCurrencies.All(own => own.Id != found.Id)
        select found.Type == EventChest.Exclusive ? EventPlayRules.ExclusiveOn(turn.City.EventPlay.LastDay, turn) : found;

    public override void Begin(Turn turn)
    {
        var city = turn.City;
        foreach (var tool in TileTool.All)
            city.Stock.Add(tool.Id, tool.Gift - city.Stock[tool.Id]);
        city.Stock.Add(Charge, -city.Stock[Charge]);
        city.TileBoard = TileBoard.Lay(this, turn.Chance);
    }

    public override List<RewardVO>? Open(Turn turn, string chest)
    {
        if (HasPower && chest == PowerChest)
        {
            TileEvents.Reveal(turn);
            return [];
        }

        var pack = Enumerable.Range(0, Packs.Length).FirstOrDefault(index => chest == PackId(index), -1);
        if (pack < 0)
            return null;
        Treasury.Pay(turn.City, EventChest.Currency, Packs[pack].Price);
        return turn.Give(ContentsOf(Packs[pack].Tools));
    }

    /// <summary>Makes a new column. At most one of its cells is blocked, so the player can always get through.</summary>
    public List<TileCell> NewColumn(bool isFirst, Random chance)
    {
        var column = Enumerable.Range(0, TileBoard.Height).Select(_ => new TileCell()).ToList();
        var free = column.OrderBy(_ => chance.Next()).ToList();
        if (!isFirst && chance.Next(100) < 45)
        {
            free[^1].State = TileCell.Blocked;
            free.RemoveAt(free.Count - 1);
        }

        free[0].Reward = Reward.Of(EventChest.Payback, chance.Next(100) < 20 ? 2 : 1);
        if (chance.Next(100) < 35)
            free[1].Reward = Reward.Chest(FindId(Pick(chance, [.. FoundChests.Select(each => each.Share)])));
        if (chance.Next(100) < 40)
            free[2].Reward = Reward.Of(TileTool.All[Pick(chance, [65, 20, 15])].Id, 1);
        // If players cannot reveal cells themselves, some cells are revealed from the start.
        foreach (var cell in free)
            cell.IsRevealed = !HasPower && cell.Reward is not null && chance.Next(100) < 30;
        foreach (var cell in column)
            cell.Cover = $"{TileCell.Clearable}_{Pick(chance, CoverShares) + 1}";
        return column;
    }

    private static int Pick(Random chance, int[] shares)
    {
        var lot = chance.Next(shares.Sum());
        return Enumerable.Range(0, shares.Length).First(index => (lot -= shares[index]) < 0);
    }

    private static IEnumerable<Reward> ContentsOf(int[] tools) =>
        TileTool.All.Zip(tools).Where(each => each.Second > 0).Select(each => Reward.Of(each.First.Id, each.Second));

    private string FindId(int index) => $"{Id}_find_{index}";

    private string PackId(int index) => $"{Id}_tools_{index}";
}
