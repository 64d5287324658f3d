namespace Tessary.World.Features;

/// <summary>A potion effect that a brew may trigger. Each fully researched chapter unlocks the next effect.</summary>
/// <param name="Does">What the effect improves, in a few words for players.</param>
/// <param name="Action">The kind of the effect, by the name that the client uses.</param>
/// <param name="Feeds">The two ingredients that make the effect more likely.</param>
/// <param name="Spoils">The ingredient that makes the effect less likely.</param>
internal sealed record PotionKind(
    string Id, string Icon, string Name, string Does, string Description, string Action, (string Best, string Good) Feeds,
    string Spoils)
{
    public const string
        Yield = "resource_production_boost", Costs = "cauldron_ingredients_costs_reduction", Training = "training_speed_increase",
        Academy = "academy_production_time_reduction", Fragments = "craft_spell_fragments_bonus", Fee = "trading_fee_reduction",
        Storage = "storage_cap_boost", Decay = "resource_decay_reduction";

    public const int HighestLevel = 10;

    private const int FirstEffect = 700, Hour = 3600;

    public static readonly PotionKind[] All =
    [
        Of("coins", "res_money", "Golden Thumb", "Coins", "Whatever you touch is worth a little more. Do not touch your lunch.",
            ("goldleaf", "thunderhoney"), "rustmoss", Resources.Money),
        Of(
            "supplies", "res_supplies", "Busy Ladle", "Supplies",
            "Everyone has had two breakfasts and is looking for something to lift.",
            ("thunderhoney", "emberroot"), "bottledfog", Resources.Supplies),
        new(
            "training", "res_training_slot", "Double March",
            "Training speed", "The recruits are running already. Nobody told them to.",
            Training, ("emberroot", "dragonscales"), "moonpetals"),
        OfGood(
            "marble", "The Singing Quarry", "The blocks come loose by themselves, in four-part harmony.",
            ("starsalt", "rustmoss"), "cobwebs"),
        OfGood(
            "steel", "Hot Temper", "The furnaces are furious. Stand back and hold out a mold.", ("rustmoss", "emberroot"),
            "frostberries"),
        OfGood("planks", "The Helpful Woodworm", "It eats in straight lines only.", ("toadstools", "owlfeathers"), "emberroot"),
        new(
            "thrift", "res_cauldron_witchpoints", "Leftover Luck", "Cheaper ingredients",
            "There was more at the bottom of the jar than anyone thought.",
            Costs, ("bottledfog", "toadstools"), "goldleaf") { Strength = 0.05, Step = 0.02, IsReduction = true },
        OfGood(
            "crystal", "A Clear Note", "Hum it, and the crystals grow toward you.", ("frostberries", "starsalt"), "thunderhoney"),
        OfGood(
            "scrolls", "Eager Ink", "It has finished the sentence before you have.", ("owlfeathers", "bottledfog"),
            "frostberries"),
        OfGood("silk", "The Spider's Favor", "She owed you one.", ("cobwebs", "moonpetals"), "dragonscales"),
        new("crumbs", "res_craft_spell_fragments", "Every Last Crumb", "Spell fragments", "Sweep under the spell as well.",
            Fragments, ("starsalt", "owlfeathers"), "toadstools") { Strength = 0.05, Step = 0.02 },
        new(
            "spelling", "res_time_boost", "Hasty Spelling", "Enchantments in less time",
            "A few letters are left out. Nobody has noticed yet.",
            Academy, ("owlfeathers", "thunderhoney"), "cobwebs") { Strength = 0.1, Step = 0.03 },
        OfGood(
            "elixir", "The Long Summer", "It has been four in the afternoon since yesterday.", ("moonpetals", "frostberries"),
            "starsalt"),
        OfGood(
            "magic_dust", "The Grand Sneeze", "It goes everywhere. Bring every jar you have.", ("toadstools", "starsalt"),
            "thunderhoney"),
        OfGood(
            "gems", "The Magpie's Eye", "If it glitters, it is already in your pocket.", ("dragonscales", "goldleaf"),
            "bottledfog"),
        new(
            "honesty", "trader_fee_reduced", "An Honest Face", "Lower trader's fee",
            "The trader looks at you, sighs, and forgets the rest of the bill.",
            Fee, ("goldleaf", "cobwebs"), "owlfeathers") { Strength = 0.02, Step = 0.005, IsReduction = true },
        new("cellars", "res_money_boosted", "Elastic Cellars", "Storage", "There is always room behind the next barrel.",
            Storage, ("rustmoss", "cobwebs"), "moonpetals") { Strength = 0.05, Step = 0.02 },
        new("tide", "res_mana", "The Slow Tide", "Less mana fades", "The mana would like to leave, but cannot find its hat.",
            Decay, ("moonpetals", "bottledfog"), "emberroot") { Strength = 0.02, Step = 0.005, IsReduction = true },
        Sentient(1, "res_sentientmarble", "Stones in Conversation", "They work faster when they have something to talk about.",
            ("dragonscales", "rustmoss"), "frostberries"),
        Sentient(2, "res_sentientsilk", "Cloth with Opinions", "It would like to be a cloak, and it would like it today.",
            ("cobwebs", "frostberries"), "goldleaf"),
        Sentient(3, "res_sentientgems", "Wide-awake Jewels", "They no longer need polishing. They need bedtimes.",
            ("emberroot", "dragonscales"), "toadstools"),
    ];

    /// <summary>The resources of which the city produces more while the potion works.</summary>
    public IReadOnlyList<string> Yields { get; init; } = [];

    /// <summary>The strength at the first level, as a fraction.</summary>
    public double Strength { get; init; } = 0.1;

    public double Step { get; init; } = 0.02;

    /// <summary>Whether the client expects the strength of the effect as a negative number.</summary>
    public bool IsReduction { get; init; }

    private int EffectId => FirstEffect + Array.IndexOf(All, this);

    public static PotionKind Get(string id) => Array.Find(All, each => each.Id == id)!;

    /// <summary>The total strength of all active potions with this action, as a fraction.</summary>
    public static double StrengthOf(City city, string action) => StrengthOf(city, action, city.Now);

    /// <summary>The total strength of the potions with this action that were active at an earlier time.</summary>
    public static double StrengthOf(City city, string action, long time) =>
        city.Kettle.Potions.Where(each => each.Ends > time && Get(each.Effect).Action == action).Sum(each => each.Strength);

    public static IEnumerable<(string Resource, string Category, int Percent)> Boosts(City city) =>
        from potion in city.Kettle.Potions
        where potion.Ends > city.Now
        let kind = Get(potion.Effect)
        from resource in kind.Yields
        select (
            resource, kind.Yields.Count > 1 ? "potion_effect_manufactories" : "potion_effect",
            (int)Math.Round(potion.Strength * 100));

    public double StrengthAt(int level) => Strength + Step * (level - 1);

    public int SecondsAt(int level) => (10 + 2 * level) * Hour;

    /// <summary>How many witch points it takes to reach the level after this one.</summary>
    public int PriceAfter(int level) => 10 * (int)Math.Round(15 * Math.Pow(1.3, level - 1));

    public EffectConfigVO Describe() => new()
    {
        effectId = EffectId,
        action = Action,
        modifier = "factor",
        type = "cauldron",
        source = Id,
        origins = [],
        targets = Action switch
        {
            Yield => [.. Yields],
            Training => [.. Blueprints.NamesOf(Role.Barracks)],
            Storage => [.. Blueprints.NamesOf(Role.TownHall)],
            Decay => [Resources.Mana],
            _ => [],
        },
        values = new() { [1] = 1 },
        metadata = new EffectConfigMetadataVO
        {
            iconId = Icon,
            name = Name,
            format = "sign_percentage",
            calculator = "default",
            boosted = true
        },
    };

    public EffectVO Effect(int seconds) =>
        new() { confId = EffectId, ownerId = "", level = 1, remainingTime = seconds, type = "cauldron" };

    private static PotionKind Of(
        string id, string icon, string name, string does, string description, (string, string) feeds,
        string spoils, params string[] yields) =>
        new(id, icon, name, does, description, Yield, feeds, spoils) { Yields = yields };

    private static PotionKind OfGood(string good, string name, string description, (string, string) feeds, string spoils) =>
        Of(good, $"res_{good}", name, Array.Find(Good.All, each => each.Id == good)!.Name, description, feeds, spoils, good) with
        {
            Strength = 0.15,
            Step = 0.03,
        };

    private static PotionKind Sentient(int quality, string icon, string name, string description, (string, string) feeds,
        string spoils) =>
        Of(
            $"sentient_{quality}", icon, name, "Sentient goods", description, feeds, spoils,
            [.. Good.All.Where(good => good.Quality == quality).Select(good => $"sentient{good.Id}")]);
}
