namespace Tessary.World.Features;

/// <summary>A kind of building at a certain level. The costs do not include those of lower levels.</summary>
internal sealed record Blueprint(string Id, People People, Design Design, int Level)
{
    public required Amounts Costs { get; init; }

    public required Amounts Capacity { get; init; }

    public required Product[] Products { get; init; }

    public int Seconds { get; init; }

    public int PopulationDemand { get; init; }

    public int CultureDemand { get; init; }

    public int Population { get; init; }

    public Role Role => Design.Role;

    public int Width => Design.Width + (IsGrown ? 1 : 0);

    public int Length => Design.Length + (IsGrown ? 1 : 0);

    private bool IsGrown => Design.GrowsAt > 0 && Level >= Design.GrowsAt;

    /// <summary>The client's id of the race or guest people that owns the building; "all" if humans and elves share it.</summary>
    public string Race => Design.GuestRace ?? (Design.IsForAll ? "all" : People.Id);

    /// <summary>How fast the building trains troops. Barracks of level 1 have a speed of 1.</summary>
    public int TrainingSpeed => Role == Role.Barracks ? Blueprints.TopTrainingSpeed * Level / Design.Levels : 0;

    /// <summary>
    /// The culture that the building provides. It grows with the level only for wonders and for buildings with stages.
    /// </summary>
    public int Culture => Role == Role.Wonder || Design.Stages > 0 ? Design.Culture * Level : Design.Culture;

    /// <summary>Whether the building produces again and again without being told to.</summary>
    public bool IsAutomatic => Role == Role.Residence || Design.Yield is not null || Design.Choices.Length > 0
        || (Role == Role.Trader && Products.Length > 0);

    public int Builders => Role is Role.Street or Role.WorkerHut ? 0 : 1;

    /// <summary>
    /// How many unfinished orders the building can have. The client says at each locked place that an upgrade opens it. So the
    /// top level opens all places.
    /// </summary>
    public int QueueSlots => !Design.HasQueue ? 0
        : Level == Design.Levels ? Blueprints.MaxQueueSlots
        : Math.Min(Blueprints.MaxQueueSlots, 2 + Level / 2);

    /// <summary>
    /// What the player gets for selling the building. It is a part of the former price, because older cities have paid that.
    /// </summary>
    public Amounts Resale => LatePrices.Before(this).Where(cost => cost.Key is Resources.Money or Resources.Supplies)
        .ToDictionary(cost => cost.Key, cost => cost.Value / 4);

    /// <summary>How many spell fragments the player gets for taking the building apart in the inventory.</summary>
    public int SpellFragments => Role == Role.Street ? 1 : 5 * Width * Length;

    public Blueprint? Next => Blueprints.Find(People, Design.Key, Level + 1);

    public Blueprint? Previous => Blueprints.Find(People, Design.Key, Level - 1);

    /// <summary>After how many seconds of work the player can collect what has been made so far.</summary>
    public int EarlyPickupOf(Product product) =>
        !IsAutomatic || Design.IsPartOfSet || product.Resource == Resources.Random ? product.Seconds

        // Wonders add a fixed amount to each pickup of these yields, so players must not collect them every few minutes.
        : Role == Role.Trader || product.Resource == Resources.Work ? product.Seconds / 2

        // Slow buildings, such as the Great Orrery, must have made at least one piece.
        : Math.Max(Blueprints.EarlyPickupSeconds, (product.Seconds + product.Amount - 1) / product.Amount);

    public int Provided(string provision) => Design.Provides.GetValueOrDefault(provision) * Level;

    public int Needed(string provision) => Design.Needs.GetValueOrDefault(provision) * Level;

    public Product? ProductOf(int option) => Array.Find(Products, product => product.Option == option);

    public override string ToString() => Id;
}

/// <summary>
/// All levels of all building designs, computed by formulas. The game's rules and the client's tables both use them.
/// </summary>
internal static class Blueprints
{
    public const int MaxQueueSlots = 5, TopTrainingSpeed = 15;

    /// <summary>
    /// How long a building that produces by itself, such as a residence, must work before its yield so far can be collected.
    /// </summary>
    public const int EarlyPickupSeconds = 300;

    private const int Minute = 60, Hour = 60 * Minute;

    private static readonly (string Name, int Seconds, int Amount)[] WorkshopOrders =
    [
        ("Beverages", 300, 4), ("Simple Tools", 900, 10), ("Fresh Bread", Hour, 30), ("Fine Tools", 3 * Hour, 70),
        ("Market Baskets", 9 * Hour, 160), ("Winter Stores", 24 * Hour, 320),
    ];

    /// <summary>A workshop that costs diamonds makes as much as an ordinary workshop of this level.</summary>
    private const int PremiumLevel = 7;

    // From this level on, an armory can invite orcs.
    private const int FirstOrcLevel = 8;

    // From this level on, a trader also yields seeds.
    private const int FirstSeedLevel = 4;

    private static readonly (string Name, int Seconds, int Amount)[] OrcOrders =
        [("Loud Invitation", 3 * Hour, 4), ("Free Lunch", 9 * Hour, 10), ("Great Feast", 24 * Hour, 22)];

    public static readonly Blueprint[] All =
    [
        .. from people in People.Both
           from design in DesignTable.Of(people).Concat(Feature.All.SelectMany(feature => feature.AddedDesigns(people)))
           from level in Enumerable.Range(1, design.Levels)
           select Draw(people, design, level),
    ];

    private static readonly Dictionary<string, Blueprint> ById = All.DistinctBy(blueprint => blueprint.Id)
        .ToDictionary(blueprint => blueprint.Id);

    private static readonly Dictionary<(string, string, int), Blueprint> ByLevel =
        All.ToDictionary(blueprint => (blueprint.People.Id, blueprint.Design.Key, blueprint.Level));

    public static Blueprint? Find(string? id) => id is null ? null : ById.GetValueOrDefault(id);

    public static Blueprint? Find(People people, string key, int level) => ByLevel.GetValueOrDefault((people.Id, key, level));

    /// <summary>The names of all buildings with this role, of humans and elves.</summary>
    public static IEnumerable<string> NamesOf(Role role) =>
        All.Where(each => each.Role == role).Select(each => each.Design.BaseName).Distinct();

    /// <exception cref="KeyNotFoundException">There is no such building, or it has no such level.</exception>
    public static Blueprint Get(People people, string key, int level = 1) => Find(people, key, level)
        ?? throw new KeyNotFoundException(
            $"{people.Id} have no building \"{key}\" of level {level}. What needs it names \"{key}\" in world/features.");

    /// <summary>The price without the goods of later chapters; see <see cref="LatePrices"/>.</summary>
    public static Amounts CostsOf(Design design, int level)
    {
        if (design.Diamonds > 0)
            return new Amounts { [Resources.Premium] = design.Diamonds };
        if (design.Role == Role.WorkerHut)
            return level == 1 ? [] : new Amounts { [Resources.Premium] = 50 * (level - 1) * (level - 1) };

        var costs = new Amounts { [Resources.Money] = Grow(design.Money, level, 2.3) };
        if (design.Supplies > 0)
            costs[Resources.Supplies] = Grow(design.Supplies, level, 2.3);
        foreach (var good in level > 1 ? design.UpgradeGoods : [])
            costs[good] = 15 * (level - 1);
        if (design.UpgradesTakeRestoration && level > 1)
            costs[Resources.Restoration] = 1;
        if (level >= 5)
            costs[Good.Of(level < 10 ? 1 : level < 13 ? 2 : 3, level + design.Width).Id] = Grow(design.Width, level - 2, 1.6);
        return costs;
    }

    /// <summary>Computes the rounded value for a level, such as a price, from the value for the first level.</summary>
    public static int Grow(int first, int level, double exponent)
    {
        var exact = first * Math.Pow(level, exponent);
        var step = exact < 100 ? 1 : Math.Pow(10, Math.Floor(Math.Log10(exact)) - 1);
        return (int)(Math.Round(exact / step) * step);
    }

    private static Blueprint Draw(People people, Design design, int level) =>
        new(design.Role == Role.Street ? design.BaseName : $"{design.BaseName}_{level}", people, design, level)
        {
            Costs = LatePrices.Of(design, level, CostsOf(design, level)),
            Seconds = design.Role == Role.WorkerHut || design.IsChapterBased
                ? design.Seconds : GrowTime(design.Seconds, level, 2.6),
            PopulationDemand = Grow(design.PopulationDemand, level, 1.35),
            CultureDemand = Grow(design.CultureDemand, level - 1, 1.5),
            Population = design is { Role: Role.Residence, Diamonds: 0 } ? Grow(20, level, 1.25) : design.Population * level,
            Capacity = design.Role == Role.TownHall
                ? new Amounts { [Resources.Money] = Grow(40_000, level, 1.6), [Resources.Supplies] = Grow(5000, level, 1.7) }
                : [],
            Products = [.. ProductsOf(people, design, level)],
        };

    private static IEnumerable<Product> ProductsOf(People people, Design design, int level) => design.Role switch
    {
        Role.Residence => [new Product(1, "Coins", Resources.Money, 2 * Hour, Resources.Money, Grow(240, level, 1.5), [])],
        Role.Workshop => WorkshopOrders.Select((order, index) => new Product(
            index + 1, order.Name, $"supplies_{index}", order.Seconds, Resources.Supplies,
            Grow(order.Amount, design.Diamonds > 0 ? PremiumLevel : level, 1.5), [])),
        Role.Manufactory => Manufactories.ProductsOf(design.Good!, level),
        Role.Trader when level >= FirstSeedLevel =>
        [
            new Product(1, "Seeds", "seeds", 8 * Hour, "seeds", 4 * (level - FirstSeedLevel + 1),
                []) { ByItself = 4 * (level - FirstSeedLevel + 1) },
        ],
        Role.Armory when level >= FirstOrcLevel => OrcOrders.Select((order, index) => new Product(
            index + 1, order.Name, Resources.Orcs, order.Seconds, Resources.Orcs,
            Grow(order.Amount, level - FirstOrcLevel + 1, 1.2),
            new Amounts { [Resources.Supplies] = 200 * order.Amount })),
        Role.Barracks => Units.Of(people).Where(unit => unit.Home == design.Key).Select((unit, index) => new Product(
            index + 1, unit.Name, unit.BaseName, unit.TrainingSeconds, unit.BaseName, 1, unit.Costs)),
        Role.Academy =>
        [
            .. Spells.All.Where(spell => spell.Relic is not null).Select((spell, index) => new Product(
                index + 1, spell.Name, spell.Id, (7 - level) * Hour, spell.Id, 1, new Amounts { [spell.Relic!] = 2 })),
            new Product(5, "Combining Catalyst", Resources.Catalyst, (7 - level) * 2 * Hour, Resources.Catalyst, 1,
                new Amounts { ["relic_crystal"] = 2 }),
        ],
        Role.Portal => design.Orders,
        _ => (design.Yield is { } gift ? [gift] : design.Choices.Concat(design.Orders))
            .Select(
                product => product with { Amount = product.Amount * (design.IsChapterBased ? Chapter.WorthOf(level) : level) }),
    };

    /// <summary>Computes the rounded time for a level from the time for the first level.</summary>
    private static int GrowTime(int first, int level, double exponent)
    {
        var exact = first * Math.Pow(level, exponent);
        var step = exact switch
        {
            < Minute => 5,
            < 5 * Minute => 30,
            < Hour / 2 => Minute,
            < Hour => 5 * Minute,
            < 6 * Hour => Hour / 4,
            _ => Hour,
        };
        return (int)Math.Round(exact / step) * step;
    }
}
