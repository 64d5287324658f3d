using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Treasures;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Land;
using Tessary.Client.Game.City.Views.Looks;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class CityLooksTests
{
    [Fact]
    public void Everything_in_the_catalogue_has_a_template_a_preview_and_a_site_in_both_resolutions()
    {
        using var mayor = new Mayor();
        var resolver = mayor.Get<ICityEntityTemplateResolver>();
        Assert.All(mayor.Get<ICityEntityConfigsModelDataProvider>().GetAllCityEntitiesConfigs(), config =>
        {
            Assert.False(
                resolver.GetStaticImageForCityEntity(config).Name.Contains("silhouette"),
                $"There is no picture content/sprites/city/buildings/{config.BaseEntityName}_1.");
            Assert.All(Enum.GetValues<AssetResolution>(), resolution =>
            {
                Assert.NotNull(resolver.GetTemplateForCityEntity(config, resolution));
                Assert.True(
                    config.Type.IsExpansion || resolver.GetConstructionTemplateForCityEntity(config, resolution) is not null);
            });
        });
        string[] ids =
        [
            "R_Elves_Residential_1", "R_Elves_Residential_2", "R_Elves_Residential_8", "Z_Elves_WorkerHut_4", "Y_Elves_Trader_2",
            "B_All_FairyGarden_3", "A_Elves_Fair_2", "W_All_Orrery_3",
        ];
        Assert.Equal(
            "12332322", string.Concat(ids.Select(id => resolver.GetStaticImageForCityEntity(mayor.Config(id)).Name[^1])));
        Assert.StartsWith("low/", CityPictures.Building(mayor.Config(ids[0]), AssetResolution.Lowest)!.Path);
    }

    [Fact]
    public void A_building_without_a_picture_gets_an_empty_view_and_is_asked_for()
    {
        using var mayor = new Mayor();
        var config =
            new CityEntityConfig(new() { id = "X_1", base_name = "X", type = "culture", level = 1, width = 2, length = 2 });
        var stranger = new FakeCityEntity(config, new GridPosition(20, 12));
        List<string> asked = [];
        mayor.Get<CityTemplateNotAvailableSignal>().Listen(asked.Add);

        mayor.Client.Find<CityMapView>().AddCityEntity(stranger);

        Assert.NotNull(mayor.Client.Find<CityMapView>().GetView(stranger)!.Node.Get<EmptyCityEntityView>());
        Assert.Equal(["X_1"], asked);
        Assert.Equal("building_silhouette", mayor.Get<ICityEntityTemplateResolver>().GetStaticImageForCityEntity(config).Name);
    }

    [Fact]
    public void In_a_large_city_no_building_looks_like_its_neighbour()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var map = mayor.Client.Find<CityMapView>();
        var buildings = mayor.Entities.Where(entity => !entity.IsStreet() && !entity.CityEntityConfig.Type.IsExpansion)
            .Select(entity => (entity.Position, entity.CityEntityConfig, Look: map.GetView(entity)!.Sprites[0].Sprite!.Path))
            .ToList();
        Assert.True(buildings.Count > 80);

        Assert.Empty(
            from first in buildings
            from second in buildings.TakeWhile(other => other != first)
            where first.Look == second.Look
                && IsNear(first.Position.X - second.Position.X, second.CityEntityConfig.Width, first.CityEntityConfig.Width)
                && IsNear(first.Position.Y - second.Position.Y, second.CityEntityConfig.Length, first.CityEntityConfig.Length)
            select $"{first.Look} at {first.Position} and {second.Position}");

        static bool IsNear(int distance, int before, int after) => distance <= before + 1 && -distance <= after + 1;
    }

    [Fact]
    public void The_first_of_a_kind_looks_as_in_the_build_menu_and_each_window_shows_its_own_building()
    {
        using var mayor = new Mayor();
        var (map, pictures) = (mayor.Client.Find<CityMapView>(), mayor.Get<ICityEntityTemplateResolver>());
        for (var x = 24; x < 27; x++)
        {
            mayor.Place("A_Humans_Statue_1", x, 5);
            mayor.AwaitAnswers();
            mayor.Wait(60);
        }

        var statues = mayor.Entities.Where(entity => entity.ConfigId == "A_Humans_Statue_1").OrderBy(entity => entity.Id)
            .ToList();
        var (first, others) = (statues[0], statues[1..]);
        Assert.Equal(pictures.GetStaticImageForCityEntity(first.CityEntityConfig).Path, Look(first));
        Assert.Contains(others, other => Look(other) != Look(first));
        Assert.All(
            others, other => Assert.Equal(pictures.GetStaticImageForCityEntity(other, other.CityEntityConfig).Path, Look(other)));

        string Look(ICityEntity entity) => map.GetView(entity)!.Sprites[0].Sprite!.Path;
    }

    [Fact]
    public void No_tree_hides_the_city_and_a_new_plot_leaves_the_distant_woods_as_they_were()
    {
        using var host = new Tessary.Platform.Hosting.HeadlessHost();
        var (city, grown, land) = (new GridRect(10, 10, 10, 15), new GridRect(10, 10, 15, 15), new Rect(-25, -25, 50, 25));
        var before = new Woods((x, y) => city.Contains(new GridPosition(x, y))).Grow(land);
        var after = new Woods((x, y) => grown.Contains(new GridPosition(x, y))).Grow(land);

        var trees = before.FindAll(plant => plant.Kind.StartsWith("tree"));
        Assert.True(trees.Count > 500);
        Assert.All(trees, tree =>
        {
            var crown = CityPictures.Load("scenery/" + tree.Kind, AssetResolution.Highest)!.Bounds.YMax * tree.Scale;
            for (var up = -0.25f; up < crown; up += 0.1f)
                Assert.False(city.Contains(SceneProjectionHelper.GetGridPosition(tree.Position + new Vector2(0, up))));
        });
        Assert.Equal(before.Where(IsFar).ToHashSet(), after.Where(IsFar).ToHashSet());

        static bool IsFar(Woods.Plant plant) => SceneProjectionHelper.GetGridPoint(plant.Position).X is < 13 or > 36;
    }

    [Fact]
    public void No_treasure_stands_on_a_treetop()
    {
        using var mayor = new Mayor();
        var trees = mayor.Client.Find<CityMapRenderer>().Plants.Where(plant => plant.Kind.StartsWith("tree")).ToList();
        var hunt = mayor.Client.Find<TreasureHuntCityMediator>().Node;
        var places = hunt.Children.Single(child => child.Name == "treasurePlaces").Children;

        Assert.True(trees.Count > 100 && places.Count > 5);
        Assert.All(places, place =>
        {
            var chest = Rect.FromMinMax(place.Position - new Vector2(0.4f), place.Position + new Vector2(0.4f));
            Assert.DoesNotContain(trees, tree => tree.Position.Y < chest.YMin && Crown(tree).Overlaps(chest));
        });

        static Rect Crown(Woods.Plant tree) => CityPictures.Load("scenery/" + tree.Kind, AssetResolution.Highest)!.Bounds
            .Transformed(Matrix3x2.CreateScale(tree.Scale) * Matrix3x2.CreateTranslation(tree.Position));
    }

    [Fact]
    public void From_far_away_bubbles_shrink_less_than_the_city_on_a_tip_that_stays()
    {
        using var mayor = new Mayor();
        var bubble = Stage.Current.Assets.Load<Template>("City/Views/Bubble")!.Instantiate<CityEntityBubble>();
        bubble.SetIconSprite(CityPictures.Load("markers/idle", AssetResolution.Highest), isDesaturated: false);
        var (tip, high, tooHigh) = (new Vector2(0, -0.45f), new Vector2(0, 0.75f), new Vector2(0, 1.2f));

        bubble.SeenFrom(4.5f);
        Assert.True(bubble.IsHit(tip) && !bubble.IsHit(high));
        bubble.SeenFrom(16);
        Assert.True(
            bubble.IsHit(tip) && bubble.IsHit(high) && !bubble.IsHit(tooHigh) && !bubble.IsHit(tip - new Vector2(0, 0.3f)));
    }
}
