namespace Tessary.World.Features;

/// <summary>An effect that an ancient wonder has on the city.</summary>
/// <param name="Wonder">The key of the wonder's design.</param>
/// <param name="Action">The client's name for what the effect does.</param>
/// <param name="PerStep">How much every second level adds to the effect.</param>
internal sealed record WonderEffect(string Wonder, string Action, double PerStep, string Icon, string Name, string Description)
{
    /// <summary>Whether the effect is a percentage and not a fixed number. The client expects 5 % as 1.05.</summary>
    public bool IsShare { get; init; }

    /// <summary>The role of the buildings that the effect works on; null if it works on the city as a whole.</summary>
    public Role? Target { get; init; }

    public double ValueAt(int level) => (IsShare ? 1 : 0) + (level + 1) / 2 * PerStep;
}

/// <summary>What wonders do besides their yield.</summary>
internal static class WonderEffects
{
    public const string People = "residential_population_boost", Admiration = "higher_culture_boost",
        Mana = "mana_per_spell_usage",
        Settlements = "portal_production_boost_increase", Seeds = "per_pickup_bonus",
        Sentient = "aw_random_boosted_sentient_good",
        Ascended = "aw_random_boosted_ascended_good", Arenas = "tournament_cooldown_reduction";

    private const int First = 400, FormerFame = 450;

    private const string Relics = "relics_per_mystical_object", Catalysts = "ch17_aw1_effect2_CoCaPerMyOb",
        Fame = "aw_ranking_points_bonus",
        FromChest = "Every time the chest is opened, the wonder lays something in.";

    private static readonly WonderEffect[] All =
    [
        new("Wonder1", Relics, 1, "res_relic_marble", "Relics from the workbench's chest:", FromChest),
        new("Wonder2", Catalysts, 1, "res_combiningcatalyst", "Catalysts from the workbench's chest:", FromChest),
        new(
            "Wonder4", Fame, 120, "ranking", "Extra ranking points:",
            "People come from far away to see it, and talk about your city at home."),
        new(
            "Wonder1", People, 0.02, "res_population", "People in residences:",
            "Whoever follows the light stays, and sends for the cousins.")
        {
            IsShare = true, Target = Role.Residence,
        },
        new("Wonder2", Admiration, 0.1, "res_culture", "Culture from neighbors' help:",
            "With music, polishing goes better.") { IsShare = true },
        new("Wonder3", Mana, 5, "res_mana", "Mana for each spell:", "When the stars are right, some of the magic comes back."),
        new(
            "Wonder3", Settlements, 0.05, "res_portal_production", "Settlement production:",
            "Your guests can tell the time at home by it.")
        {
            IsShare = true,
        },
        new("Wonder4", Seeds, 1, "res_seeds", "Seeds from the Trader:",
            "Something always comes up with the water.") { Target = Role.Trader },
        new(
            "Wonder3", Sentient, 20, "res_random", "Sentient goods with orcs:",
            "Whenever you collect orcs, they bring sentient goods that your relics boost. Nobody asks whose they were."),
        new(
            "Wonder4", Ascended, 20, "res_random", "Ascended goods with helping hands:",
            "Whenever you collect helping hands, they have found ascended goods that your relics boost."),
        new(
            "Wonder2", Arenas, -0.05, "clock", "Tournament provinces open after:",
            "The crowd comes back sooner where there is music."),
    ];

    /// <summary>Makes the client show the effect "Extra ranking points" instead of a wonder's old effect "Visitors".</summary>
    public static IEnumerable<NewAwEffectVO> Successors =>
    [
        new()
        {
            featureId = "aw_additional_ranking_points",
            oldEffectId = FormerFame,
            newEffectId = First + Array.FindIndex(All, effect => effect.Action == Fame),
        },
    ];

    public static IEnumerable<EffectConfigVO> Configs =>
    [
        .. All.Select((effect, index) => ConfigOf(First + index, effect)),
        ConfigOf(FormerFame, new WonderEffect("Wonder4", "aw_visitors", 10, "ranking", "Visitors:", "")),
    ];

    public static IEnumerable<EffectConfigMetadataTooltipVO> Explanations =>
        All.Select((effect, index) => new EffectConfigMetadataTooltipVO
        {
            effectConfigId = $"{First + index}",
            title = effect.Name.TrimEnd(':'),
            description = effect.Description,
            rows =
        [
            new() { title = effect.Name, iconId = effect.Icon, format = FormatOf(effect), calculator = CalculatorOf(effect) },
            .. effect.Action == Mana
                ? [new EffectConfigMetadataTooltipRowVO { title = "So far:", iconId = effect.Icon, format = "default",
                    calculator = "effect_counter" }]
                : Array.Empty<EffectConfigMetadataTooltipRowVO>(),
        ],
        });

    /// <summary>How much mana the player has received from a wonder for casting spells.</summary>
    public static List<EffectCounterVO> Counters(City city) =>
        [new() { effectId = First + Array.FindIndex(All, effect => effect.Action == Mana), counter = city.ManaFromSpells }];

    public static IEnumerable<EffectVO> Of(City city) =>
        from effect in All.Index()
        from building in city.Buildings.FindAll(building => IsWorking(building, effect.Item))
        select new EffectVO
        {
            confId = First + effect.Index,
            ownerId = $"{building.Id}",
            owner = building.Blueprint.Design.BaseName,
            level = building.Finished!.Level,
            permanent = true,
        };

    /// <summary>
    /// How much an effect adds: a number, or a share such as 0.05 for 5 %. The result is a float, to be rounded as in the client.
    /// </summary>
    public static float Of(City city, string action)
    {
        var effect = Array.Find(All, effect => effect.Action == action)!;
        return city.Buildings.Find(building => IsWorking(building, effect)) is { Finished: { } wonder }
            ? (float)effect.ValueAt(wonder.Level) - (effect.IsShare ? 1 : 0)
            : 0;
    }

    /// <summary>What wonders add to the chest that players get for crafting.</summary>
    public static IEnumerable<Reward> Gifts(City city)
    {
        if (Of(city, Relics) is > 0 and var relics
            && RelicBoost.Of(city).FirstOrDefault(boost => boost.IsActive(city)) is { } boost)
            yield return Reward.Of(boost.Good.Relic, (int)relics);
        if (Of(city, Catalysts) is > 0 and var catalysts)
            yield return Reward.Of(Resources.Catalyst, (int)catalysts);
    }

    /// <summary>What wonders add to the city's score.</summary>
    public static int PointsOf(City city) => (int)Of(city, Fame);

    /// <summary>What wonders add to a building's yield, for example more seeds from the trader.</summary>
    public static Amounts Finds(City city, Building building, string resource)
    {
        if (building.Blueprint.Role == Role.Trader)
            return new Amounts { [resource] = (int)Of(city, Seeds) };
        var (action, type) = resource == Resources.Orcs ? (Sentient, "sentient") : (Ascended, "ascended");
        RelicBoost[] boosts = resource is Resources.Orcs or Resources.Work
            ? [.. RelicBoost.Of(city).Where(boost => boost.Type == type && boost.IsActive(city))]
            : [];
        return boosts.Length > 0 && Of(city, action) is > 0 and var amount
            ? new Amounts { [boosts[new Random((int)building.Due + building.Id).Next(boosts.Length)].Resource] = (int)amount }
            : [];
    }

    private static EffectConfigVO ConfigOf(int id, WonderEffect effect) => new()
    {
        effectId = id,
        action = effect.Action,
        modifier = effect.IsShare ? "factor" : "value",
        type = "building",
        origins = [.. Features.People.Both.SelectMany(WonderDesigns.Of).Where(design => design.Key == effect.Wonder)
            .Select(design => design.BaseName).Distinct()],
        targets = effect.Target is { } role
            ? [.. Blueprints.NamesOf(role).Select(name => effect.Action == Seeds ? $"{name}::1" : name)]
            : [],
        values = Enumerable.Range(1, WonderDesigns.Levels).ToDictionary(level => level, effect.ValueAt),
        metadata = new EffectConfigMetadataVO
        {
            iconId = effect.Icon,
            name = effect.Name,
            format = FormatOf(effect),
            calculator = CalculatorOf(effect),
        },
    };

    private static string FormatOf(WonderEffect effect) =>
        effect.Action == Arenas ? "time" : effect.IsShare ? "sign_percentage" : "default";

    private static string CalculatorOf(WonderEffect effect) => effect.Action == Arenas ? "tournament_province_unlock_time_reduced"
        : effect.IsShare ? "original_extra_percentage" : "default";

    private static bool IsWorking(Building building, WonderEffect effect) =>
        building.Blueprint.Design.Key == effect.Wonder && building is { Finished: not null, IsConnected: true };
}
