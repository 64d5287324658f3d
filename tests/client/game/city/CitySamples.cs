/*
 * Provides the resources and small parameter objects that city windows need when they are shown on
 * their own. Storage fills the client's resource models, while the other methods each return one
 * object. Buildings get handmade configurations, so they need no loaded content; only the unit is
 * taken from the client's own configurations.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class CitySamples
{
    private static readonly string[] Goods =
        ["marble", "steel", "planks", "crystal", "scrolls", "silk", "elixir", "magic_dust", "gems"];

    [Sample]
    public static void Storage(TestClient client)
    {
        // A client that is already in the city keeps the caps, configurations and sets it has.
        if (client.State == GameStateId.City)
            return;
        var resources = client.Get<IResourcesModelSetters>();
        resources.UpdateResourceCaps(new() { resources = new() { ["money"] = 100, ["supplies"] = 100 } }, []);
        // Besides the goods, "season_xp" needs a configuration, because the sets below refer to
        // it.
        client.Get<IResourceConfigurationModelSetters>()
            .UpdateResourceConfigurations(
                [.. Goods.Append("season_xp").Select(good => new GoodConfigurationVO { id = good, name = good })]);

        // Once there are sets, a window that asks for a missing one reports it.
        var sets = typeof(ResourceSetId).GetFields().Select(field => field.GetValue(null)).OfType<ResourceSetId>();
        // The sets are read by reflection from the fields of ResourceSetId, so a newly declared
        // one is covered without a change here. The two sets of goods receive all nine goods, each
        // other set just "season_xp", so that none is empty.
        resources.SetResourceSets([.. sets.Select(set => new ResourceSetVO
        {
            id = set.SetId,
            resourceIds = set == ResourceSetId.GOOD_RESOURCES || set == ResourceSetId.BASIC_GOODS ? [.. Goods] : ["season_xp"],
        })]);
    }

    [Sample]
    public static FakeCityEntity Residence() => Building("R_Humans_Residential", "residential");

    [Sample("City_building_portal")]
    public static ICityEntity Portal() => Building("Portal", "portal");

    [Sample]
    public static BuildingHint Hint() => new(Residence().CityEntityConfig, IsMissingPopulation: true);

    [Sample]
    public static GridPosition Expansion() => new(5, 5);

    [Sample]
    public static BoostedGoodInfoPopupParameter Good() => new(ResourceType.SUPPLIES);

    [Sample]
    public static IUnitConfig Unit(TestClient client) => client.Get<IUnitConfigDataProvider>().GetUnitConfigIterator().First();

    /// <summary>
    /// The suffix of the id and the level must agree: "Portal" becomes "Portal_1" at level 1.
    /// </summary>
    private static FakeCityEntity Building(string name, string type) =>
        new(new CityEntityConfig(new() { id = $"{name}_1", base_name = name, type = type, race = "humans", level = 1 }), new(0, 0));
}
