namespace Tessary.World.Features;

/// <param name="Sets">The ids of the resource sets that contain the resource, separated by spaces.</param>
internal sealed record Resource(GoodConfigurationVO Record, string Sets);

/// <summary>All resources of a city, from coins to spells, and the sets into which the client groups resources.</summary>
internal static class Resources
{
    public const string Money = "money";
    public const string Supplies = "supplies";
    public const string Premium = "premium";
    public const string Knowledge = "knowledge_points";
    public const string Orcs = "orcs";
    public const string Mana = "mana";
    public const string Work = "work";
    public const string Population = "population";
    public const string Culture = "culture";
    public const string Catalyst = "combiningcatalyst";
    public const string Prestige = "prestige";
    public const string Restoration = "royalrestoration";

    /// <summary>A placeholder for one of the rewards in <see cref="Wishes"/>, which is chosen by chance.</summary>
    public const string Random = "random";
    public const string Fragments = "craft_spell_fragments";

    // Keep resources that seem unused, or the client may report errors.
    private static readonly Resource[] Rows =
    [
        Capped(Money, "Coins", "Collected from residences and spent on nearly everything.", ratio: 0.002),
        Capped(Supplies, "Supplies", "Food, tools and everyday things, made in workshops.", ratio: 0.02),
        Plain(Premium, "Diamonds", "Rare enough to hurry even a builder.", "basic_resources"),
        Plain(Knowledge, "Knowledge Points", "Your scholars gain one every hour. Spend them on research.", "basic_resources"),
        Plain(
            Population, "Population", "Lives in residences and works in all other buildings.",
            "basic_resources requirements_ch21"),
        Plain(Culture, "Culture", "Grander buildings demand it. What is left over speeds up your city.", "basic_resources"),
        .. Good.All.Select(good => OfGood(
            good, "common", "", "", "goods good_resources goods_all goods_purchasable_for_premium")),
        .. Good.All.Select(good => OfGood(
            good, "sentient", "sentient",
            "Sentient ", $"sentientgoods goods_all sentient_quality_{good.Quality} {Tier("sentient", good, "gr7", "gr8", "gr9")}")),
        .. Good.All.Select(good => OfGood(
            good, "ascended", "ascended",
            "Ascended ", $"ascendedgoods goods_all ascended_quality_{good.Quality} {Tier("ascended", good, "ch18", "ch19", "ch20")}")),
        .. Good.All.Select(good => new Resource(
            new GoodConfigurationVO
            {
                id = good.Relic, type = "common", name = $"{good.Name} Relic", quality = good.Quality, chain = good.Chain,
                ratio = 5,
                description = $"A keepsake of the old masters, who knew a better way to make {good.Name}.",
            },
            "relics goods_purchasable_for_premium")),
        .. People.Both.SelectMany(Units.Of).Distinct().Select(unit => Plain(unit.BaseName, unit.Name, unit.Description, "units")),
        .. Spells.All.Select(spell => Plain(spell.Id, spell.Name, spell.Description, "spells inventory")),
        Plain(Orcs, "Orcs", "Strong, willing and hungry. Armories know where to find them.", Discovered("orcs")),
        Plain(Mana, "Mana", "Raw magic. It fades if it is kept too long.", $"decay {Discovered("gr4")}"),
        Plain(Prestige, "Prestige", "What other cities think of yours.", "provisions"),
        Plain(Provisions.NeededOf(Prestige), "Prestige", "What your buildings need of it.", "required_provisions"),
        Plain(Work, "Community Work", "Many hands, lent for a day.", "requirements_ch21"),
        Plain("broken_shards", "Broken Shards", "Enough of them make a rune whole again.", "ancient_wonder_shards"),
        Plain(Random, "A Surprise", "Nobody knows what it is before it is there.", ""),
        Plain(Restoration, "Royal Restoration", "By order of the crown, it is as good as new.", "good_resources"),
        Plain("seeds", "Seeds", "Small, dry and full of plans.", $"good_resources {Discovered("gr7")}"),
        Plain("blueprint", "Blueprint", "A plan for doing it all again, but better.", "inventory hud_crafting_resources"),
        Plain(Fragments, "Spell Fragments", "Loose ends of old enchantments.", "hud_crafting_resources"),
        Plain(Catalyst, "Combining Catalyst", "Persuades ingredients to get along.", "hud_crafting_resources"),
        Plain("event_currency_1", "Festival Tokens", "Good for as long as the festival lasts.", "event_currency"),
        Plain("event_currency_2", "Festival Tools", "For digging up whatever the festival has hidden.", "event_currency"),
        Plain("adventure_badges", "Badges", "Earned on adventures with your fellowship.", "adventurer_items"),
        .. Feature.All.SelectMany(feature => feature.AddedResources),
    ];

    private static readonly Dictionary<string, double> Ratios = Rows.ToDictionary(row => row.Record.id, row => row.Record.ratio);

    public static IEnumerable<string> Ids => Ratios.Keys;

    /// <summary>The price of one unit in diamonds. 0 if the resource cannot be bought with diamonds.</summary>
    public static double RatioOf(string id) => Ratios.GetValueOrDefault(id);

    public static IEnumerable<GoodConfigurationVO> Records() => Rows.Select(row => row.Record);

    public static List<ResourceSetVO> Sets() =>
    [
        .. Rows.SelectMany(
            row =>
                $"resources {row.Sets}".Split(' ', StringSplitOptions.RemoveEmptyEntries)
                    .Select(set => (Set: set, Id: row.Record.id)))
            .GroupBy(member => member.Set, member => member.Id)
            .Select(set => new ResourceSetVO { id = set.Key, name = set.Key, resourceIds = [.. set] }),
    ];

    public static CityResourceVO Record(Amounts amounts)
    {
        var record = new CityResourceVO { resources = new Amounts(amounts.Count) };
        foreach (var (id, amount) in amounts)
            record.Put(id, amount);
        return record;
    }

    /// <summary>A record of the amounts; null if there are none, so that a table can leave it out.</summary>
    public static CityResourceVO? RecordIfAny(Amounts amounts) => amounts.Count > 0 ? Record(amounts) : null;

    /// <summary>Adds an amount to a record, unless it is 0.</summary>
    public static void Put(this CityResourceVO record, string id, int amount)
    {
        if (amount != 0)
            record.resources[id] = amount;
    }

    public static CityResourceVO Record(string id, int amount) => Record(new Amounts { [id] = amount });

    /// <param name="sets">The ids of the resource sets that contain the resource, separated by spaces.</param>
    public static Resource Plain(string id, string name, string description, string sets) =>
        new(new GoodConfigurationVO { id = id, name = name, description = description }, sets);

    // The resource sets that contain this good. Only sets of later chapters contain better goods.
    private static string Tier(string kind, Good good, params string[] guestRaces) =>
        string.Join(' ', guestRaces.Skip(good.Quality - 1).Select(race => $"{kind}_{race}"));

    // A resource that a guest race brings belongs to the resource sets of this race and of all later ones.
    private static string Discovered(string guestRace) => string.Join(' ',
        Chapter.All.Select(chapter => chapter.GuestRace).SkipWhile(race => race != guestRace).OfType<string>()
            .Select(race => $"later_resources_{race}"));

    private static Resource Capped(string id, string name, string description, double ratio) => new(
        new() { id = id, name = name, description = description, ratio = ratio, ratio2 = ratio, limitStorage = true },
        "money_supplies culture_boosted_resources goods_purchasable_for_premium");

    private static Resource OfGood(Good good, string type, string idPrefix, string namePrefix, string sets) => new(
        new GoodConfigurationVO
        {
            id = idPrefix + good.Id,
            type = type,
            name = namePrefix + good.Name,
            description = good.Description,
            tradeable = true,
            quality = good.Quality,
            chain = good.Chain,
            ratio = 0.5 * good.Quality,
            ratio2 = 0.5 * good.Quality,
        },
        sets);
}
