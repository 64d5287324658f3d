namespace Tessary.World.Features;

/// <summary>A kind of troop. A city's stock contains the number of these troops, under their <see cref="BaseName"/>.</summary>
/// <param name="Weight">How much room one soldier takes in a squad or in training.</param>
/// <param name="Level">From 1 to 3. Higher levels are stronger.</param>
internal sealed record Unit(string BaseName, string Name, string Class, int Weight, string Description, int Level = 1)
{
    private const int PercentPerDrill = 7;

    public string Id => $"{BaseName}_{Level + Drills}";

    /// <summary>How often research has improved these troops.</summary>
    public int Drills { get; init; }

    /// <summary>The building that trains these troops, by the key of its design.</summary>
    public string Home { get; init; } = Units.OwnHome;

    /// <summary>The strength in percent, compared with the troops that the barracks train.</summary>
    public int Strength { get; init; } = 100;

    /// <summary>
    /// The name by which rewards refer to these troops. Troops of the barracks have the same name for humans and elves.
    /// </summary>
    public string Template => Home == Units.OwnHome ? $"unit_{Class}" : BaseName;

    public int HitPoints => Strengthen(Units.HitPointsPerWeight * Weight * (Level + 2) / 3, Strength + PercentPerDrill * Drills);

    public int Damage => Strengthen(Units.DamagePerWeight * Weight * (Level + 2) / 3, Strength + PercentPerDrill * Drills);

    public int TrainingSeconds => 20 * Weight;

    public Amounts Costs => new() { [Resources.Supplies] = Strengthen(5 * Weight, Strength) };

    private static int Strengthen(int amount, int percent) => (amount * percent + 50) / 100;
}

internal static class Units
{
    /// <summary>The largest total weight of the troops in one training order, for a city without armories.</summary>
    public const int BaseTrainingSize = 24;

    /// <summary>How much each level of an armory adds to the largest weight of a training order.</summary>
    public const int TrainingSizePerLevel = 6;

    /// <summary>The id of the armories' effect in the client's tables. Lower ids belong to spells.</summary>
    public const int ArmoryEffectId = 100;

    public const int HitPointsPerWeight = 20;
    public const int DamagePerWeight = 6;
    public const int MaxWeight = 6;

    /// <summary>The only building in which humans and elves train different troops.</summary>
    public const string OwnHome = "Barracks";

    // Each class is strong against the next, and the last against the first.
    private static readonly (string Id, string Name, string Key, int Weight, int Range)[] Classes =
    [
        ("light_melee", "Light Melee", "lm", 1, 1), ("light_ranged", "Light Ranged", "lr", 1, 4), ("mage", "Mage", "ma", 3, 5),
        ("heavy_melee", "Heavy Melee", "hm", MaxWeight, 1), ("heavy_ranged", "Heavy Ranged", "hr", 4, 6),
    ];

    private static readonly Unit[] Humans = Muster(
        "hb", OwnHome, 100,
        ("Militia", "Bakers and carters who would rather be home by supper, and fight accordingly."),
        ("Huntress", "Has practiced every feast day since she could stand."),
        ("Hedge Wizard", "Self-taught, singed, and surprisingly effective."),
        ("Shield Knight", "Arrives last and leaves last."),
        ("Crossbowman", "Takes his time, and only ever needs it once."));

    private static readonly Unit[] Elves = Muster(
        "eb", OwnHome, 100,
        ("Glade Runner", "Is there before the grass has noticed."),
        ("Leaf Archer", "Apologizes to the tree for every arrow, and wastes none."),
        ("Star Singer", "Knows the note at which armor comes apart."),
        ("Oak Warden", "Slow to anger, and slower to fall."),
        ("Thorn Thrower", "Plants a hedge wherever the enemy meant to stand."));

    private static readonly Unit[] Guests =
    [
        .. Muster(
            "mc", "MercenaryCamp", 115,
            ("Sellsword", "Her sword is for hire. The scar comes free."),
            ("Caravan Archer", "Guards caravans from bandits, and bandits from boredom."),
            ("Orc Shaman", "Reads the future in the stew, and then eats the evidence."),
            ("Ironbelly", "Signed up for the food. Nothing gets past him, least of all the food."),
            ("Dwarven Marksman", "Measures the wind, the distance and his beard, and never misses.")),
        .. Muster(
            "tg", "TrainingGrounds", 125,
            ("Bellflower Fencer", "You hear a small bell, and then you are lying down."),
            ("Acorn Archer", "Flies backwards while shooting, to be polite."),
            ("Dew Enchantress", "One drop, and a whole regiment remembers a lovely picnic."),
            ("Toadstool Guard", "Has stood on the same spot since spring, and has taken root."),
            ("Sunflower Sniper", "Turns with the sun, and shoots when it is in your eyes.")),
    ];

    /// <summary>How far a unit can strike. A range of 1 means close combat.</summary>
    public static int RangeOf(Unit unit) => Array.Find(Classes, kind => kind.Id == unit.Class).Range;

    /// <summary>Whether the class of a unit is strong against the class of another unit.</summary>
    public static bool IsStrongAgainst(Unit unit, Unit other)
    {
        var order = Array.FindIndex(Classes, kind => kind.Id == unit.Class);
        return Classes[(order + 1) % Classes.Length].Id == other.Class;
    }

    /// <summary>All troops that humans or elves can train: first their own, and then the troops that both can train.</summary>
    public static Unit[] Of(People people) => [.. people.Pick(Humans, Elves), .. Guests];

    /// <summary>All troops that a city can train, with the strength that its research has given them.</summary>
    public static Unit[] Of(City city) =>
        [.. Of(city.People).Select(
            unit => unit with { Drills = DrillsOf(unit).Count(technology => city.Researched.Contains(technology.Key)) })];

    /// <summary>The troops that a technology improves, with the strength that they have once it is researched.</summary>
    public static Unit ImprovedBy(Technology technology, People people)
    {
        var unit = Array.Find(Of(people), unit => unit.Class == technology.Drill)!;
        return unit with { Drills = Array.IndexOf(DrillsOf(unit), technology) + 1 };
    }

    /// <summary>Finds troops by their present id, or by one that they had before they were improved.</summary>
    public static Unit Find(City city, string? id) =>
        Array.Find(Of(city), unit => Enumerable.Range(0, unit.Drills + 1).Any(drills => (unit with { Drills = drills }).Id == id))
        ?? throw new RefusalException("Unknown troops", "Your barracks train no such troops.");

    public static IEnumerable<BattleUnitTypeVO> Records() =>
    [
        .. from people in People.Both
           from unit in Of(people)
           group Blueprints.Get(people, unit.Home) by unit into homes
           from drills in Enumerable.Range(0, DrillsOf(homes.Key).Length + 1)
           select ToRecord(homes.Key with { Drills = drills }, homes.First().Race, homes.First().Design.BaseName),
        .. Outlaws.All.Select(unit => ToRecord(unit, "neutral", origin: null)),
    ];

    /// <summary>Lists which troops humans and elves get from a reward that names only a class, such as mages.</summary>
    public static IEnumerable<RaceSpecificResourceVO> Templates() =>
        from people in People.Both
        from unit in Of(people)
        where unit.Home == OwnHome
        select new RaceSpecificResourceVO { race = people.Id, template = unit.Template, resourceId = unit.BaseName };

    /// <summary>Tells the client how much each level of an armory adds to the size of a training order.</summary>
    public static EffectConfigVO ArmoryEffect() => new()
    {
        effectId = ArmoryEffectId,
        action = "armory_training_slot_increase",
        modifier = "value",
        origins = [.. People.Both.Select(people => Blueprints.Get(people, "Armory").Design.BaseName)],
        targets = [],
        values = Enumerable.Range(1, Blueprints.Get(People.Both[0], "Armory").Design.Levels)
            .ToDictionary(level => level, level => (double)level * TrainingSizePerLevel),
    };

    private static Technology[] DrillsOf(Unit unit) =>
        unit.Home == OwnHome ? [.. Technologies.All.Where(technology => technology.Drill == unit.Class)] : [];

    private static Unit[] Muster(string prefix, string home, int strength, params (string Name, string Description)[] texts) =>
    [
        .. Classes.Zip(texts, (kind, text) => new Unit($"{prefix}_{kind.Key}", text.Name, kind.Id, kind.Weight, text.Description)
        {
            Home = home, Strength = strength,
        }),
    ];

    private static BattleUnitTypeVO ToRecord(Unit unit, string race, string? origin)
    {
        var order = Array.FindIndex(Classes, each => each.Id == unit.Class);
        var kind = Classes[order];
        var prey = Classes[(order + 1) % Classes.Length].Id;
        return new BattleUnitTypeVO
        {
            unitTypeId = unit.Id,
            upgradedFromTypeId = unit.Drills > 0 ? (unit with { Drills = unit.Drills - 1 }).Id : null,
            baseName = unit.BaseName,
            unitAssetName = unit.BaseName,
            name = unit.Name,
            description = unit.Description,
            unitClass = kind.Id,
            unitClassName = kind.Name,
            race = race,
            origin = origin,
            order = order,
            unitWeight = unit.Weight,
            points = unit.Weight,
            hitpoints = unit.HitPoints,
            baseDamage = unit.Damage,
            damageRange = 0.1,
            range = kind.Range,
            initiative = 20 - 2 * unit.Weight,
            movementPoints = unit.Weight > 1 ? 2 : 4,
            retaliation = kind.Range == 1 ? 1 : 0,
            trainingTime = unit.TrainingSeconds,
            requirements = Resources.Record(unit.Costs),
            attackBonus = new Amounts { [prey] = 50 },
            defenseBonus = new Amounts { [prey] = 25 },
            strengths = new Amounts { [prey] = 1 },
            specialAbilities = [],
        };
    }
}
