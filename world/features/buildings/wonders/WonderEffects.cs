namespace Tessary.World.Features;

/// <summary>What some wonders do besides: the workbench's chest holds more, or the city is talked about.</summary>
internal static class WonderEffects
{
    private const int First = 400, PointsPerStep = 120, FormerFame = 450;

    private const string Fame = "aw_ranking_points_bonus", FromChest = "Every time the chest is opened, the wonder lays something in.";

    private static readonly (string Wonder, string Action, string Icon, string Name, string Description, Func<City, int, Reward?> Gift)[] All =
    [
        ("Wonder1", "relics_per_mystical_object", "res_relic_marble", "Relics from the workbench's chest:", FromChest, (city, amount) =>
            RelicBoost.Of(city).FirstOrDefault(boost => boost.IsActive(city)) is { } boost ? Reward.Of(boost.Good.Relic, amount) : null),
        ("Wonder2", "ch17_aw1_effect2_CoCaPerMyOb", "res_combiningcatalyst", "Catalysts from the workbench's chest:", FromChest,
            (_, amount) => Reward.Of(Resources.Catalyst, amount)),
        ("Wonder4", Fame, "ranking", "Ranking points:", "People come from far away to see it, and talk about your city at home.", (_, _) => null),
    ];

    /// <summary>A client without the switch goes on showing the number of visitors.</summary>
    public static IEnumerable<NewAwEffectVO> Successors =>
    [
        new() { featureId = "aw_additional_ranking_points", oldEffectId = FormerFame, newEffectId = First + All.Length - 1 },
    ];

    public static IEnumerable<EffectConfigVO> Configs =>
    [
        .. All.Select((effect, index) => ConfigOf(First + index, effect.Wonder, effect.Action, effect.Icon, effect.Name, effect.Action == Fame ? PointsPerStep : 1)),
        ConfigOf(FormerFame, "Wonder4", "aw_visitors", "ranking", "Visitors:", 10),
    ];

    public static IEnumerable<EffectConfigMetadataTooltipVO> Explanations => All.Select((effect, index) => new EffectConfigMetadataTooltipVO
    {
        effectConfigId = $"{First + index}",
        title = effect.Name,
        description = effect.Description,
        rows = [new() { title = effect.Name, iconId = effect.Icon, format = "default", calculator = "default" }],
    });

    public static IEnumerable<EffectVO> Of(City city) => Working(city).Select(each => new EffectVO
    {
        confId = First + each.Index,
        ownerId = $"{each.Building.Id}",
        owner = each.Building.Blueprint.Design.BaseName,
        level = each.Building.Finished!.Level,
        permanent = true,
    });

    /// <summary>What they add to a chest.</summary>
    public static IEnumerable<Reward> Gifts(City city) =>
        Working(city).Select(each => All[each.Index].Gift(city, AmountAt(each.Building.Finished!.Level))).OfType<Reward>();

    /// <summary>What they add to the city's score.</summary>
    public static int PointsOf(City city) => PointsPerStep
        * Working(city).Where(each => All[each.Index].Action == Fame).Sum(each => AmountAt(each.Building.Finished!.Level));

    private static EffectConfigVO ConfigOf(int id, string wonder, string action, string icon, string name, int perStep) => new()
    {
        effectId = id,
        action = action,
        modifier = "value",
        type = "building",
        origins = [.. People.Both.SelectMany(WonderDesigns.Of).Where(design => design.Key == wonder).Select(design => design.BaseName).Distinct()],
        targets = [],
        values = Enumerable.Range(1, WonderDesigns.Levels).ToDictionary(level => level, level => (double)AmountAt(level) * perStep),
        metadata = new EffectConfigMetadataVO { iconId = icon, name = name, format = "default", calculator = "default" },
    };

    private static int AmountAt(int level) => (level + 1) / 2;

    private static IEnumerable<(int Index, Building Building)> Working(City city) =>
        from effect in All.Index()
        from building in city.Buildings
        where building.Blueprint.Design.Key == effect.Item.Wonder && building is { Finished: not null, IsConnected: true }
        select (effect.Index, building);
}
