using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>Gives some buildings an effect that adds a bonus to their own yield.</summary>
internal sealed class OwnYields : Feature
{
    private const int FirstEffect = 460;

    private static IEnumerable<Design> Designs =>
        Blueprints.All.Where(each => Part(each) is not null).Select(each => each.Design).DistinctBy(each => each.BaseName);

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", Designs.Select((design, index) => new EffectConfigVO
        {
            effectId = FirstEffect + index,
            action = design.Role == Role.Trader ? "building_production_boost" : "additive_building_production_boost",
            modifier = "value",
            type = "building",
            origins = [design.BaseName],
            targets = [.. Levels(design).Select(level => $"{design.BaseName}::{Part(level)!.Option}").Distinct()],
            values = Levels(design).ToDictionary(level => level.Level, level => (double)Part(level)!.ByItself),
        })),
    ];

    /// <summary>For each building that has an effect on its own yield, the amount that the effect adds.</summary>
    public static IEnumerable<(int BuildingId, string Resource, int Amount)> Of(City city) =>
        from building in city.Buildings
        let part = building.Finished is { } finished ? Part(finished) : null
        where part is not null
        select (building.Id, part.Resource, part.ByItself);

    public override IEnumerable<EffectVO> Effects(Turn turn)
    {
        Design[] designs = [.. Designs];
        return
            from building in turn.City.Buildings
            where building.Finished is { } finished && Part(finished) is not null
            select new EffectVO
            {
                confId = FirstEffect + Array.FindIndex(designs, design => design.BaseName == building.Blueprint.Design.BaseName),
                ownerId = $"{building.Id}",
                owner = building.Blueprint.Design.BaseName,
                level = building.Finished!.Level,
                permanent = true,
            };
    }

    private static IEnumerable<Blueprint> Levels(Design design) =>
        Blueprints.All.Where(each => each.Design.BaseName == design.BaseName && Part(each) is not null)
            .DistinctBy(each => each.Id);

    private static Product? Part(Blueprint blueprint) => Array.Find(blueprint.Products, product => product.ByItself > 0);
}
