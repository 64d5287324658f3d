/*
 * Plays a city through Mayor and checks what the scene then shows: views and their drawing order,
 * bubbles, planned streets, the flat view, the grid, walkers and weather. Every test builds its
 * own Mayor, reaches views through the CityMapView that MapOf finds, and changes things by
 * commands, signals or direct calls. Animations and timers move on only when the test runs frames
 * or lets time pass, so the runs between the steps and the assertions are part of what is tested.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.City.Views.Inhabitants;
using Tessary.Client.Game.City.Weather;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Tutorial;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>The real scene over the real world.</summary>
public sealed class CitySceneTests
{
    [Fact]
    public void The_advanced_city_shows_whole_with_joined_streets_and_nothing_drawn_over_what_stands_before_it()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.Client.Host.RunFrames(2);
        var views = mayor.Entities.Select(MapOf(mayor).GetView).OfType<CityEntityView>().ToList();

        Assert.Equal(mayor.Entities.Count, views.Count);
        // The expected name joins the street's config id and its sprite index in two digits, so
        // index 5 ends in "_05". The index comes from the street provider, which ties the picture
        // to the way the street is joined to others.
        Assert.All(views.Where(view => view.CityEntity.IsStreet()), street => Assert.Equal(
            $"{street.CityEntity.ConfigId}_{mayor.Get<IOwnStreetDataProvider>().GetSpriteIndex(street.CityEntity):00}",
            street.Sprites[0].Sprite!.Name));
        var buildings = views.Where(view => !view.CityEntity.IsStreet() && !view.CityEntity.IsExpansion()).ToList();
        // Compares every building with every other one and keeps the pairs where the rear one has
        // the higher sorting order and its centre lies within the bounds of the front one's
        // sprite. Without the bounds condition, pairs that do not overlap on the screen would be
        // reported too.
        var wrong =
            from back in buildings
            from front in buildings
            where StandsBehind(back.CityEntity.GridRect, front.CityEntity.GridRect)
            where back.GetSortingOrder() > front.GetSortingOrder()
            where front.Sprites[0].Bounds.Contains(back.Center)
            select $"{back.CityEntity.Position} over {front.CityEntity.Position}";
        Assert.Empty(wrong.ToList());
        Assert.Empty(mayor.Client.Problems);

        // A rectangle is behind when it ends before the other begins on one axis and starts before
        // the other's end on the second. With a covering x 0 to 2 and y 0 to 2, and b covering x 2
        // to 4 and y 1 to 3, the first half holds: 2 <= 2 and 0 < 3.
        static bool StandsBehind(GridRect a, GridRect b) => (a.XMax <= b.X && a.Y < b.YMax) || (a.YMax <= b.Y && a.X < b.XMax);
    }

    [Fact]
    public void A_view_follows_its_building_from_the_site_to_the_sale()
    {
        using var mayor = new Mayor();
        var map = MapOf(mayor);
        var home = mayor.Place("R_Humans_Residential_1", 18, 12);
        mayor.AwaitAnswers();
        Assert.Equal("city/construction/2x2", map.GetView(home)!.Sprites[0].Sprite!.Path);

        // Set while the site is still showing, so that the 0.3 asserted below proves that the
        // transparency outlives the change to the finished picture.
        map.SetEntityAlpha(home, enabled: true, selected: false);
        mayor.Wait(home.CityEntityConfig.ConstructionTime + 2);
        // Passing the construction time does not by itself prove that the entity has changed its
        // state, so the client runs on until the entity says so.
        mayor.Client.RunUntil(() => !home.IsInConstructionOrUpgrading());
        var view = map.GetView(home)!;
        Assert.StartsWith("R_Humans_Residential_1", view.Sprites[0].Sprite!.Name);
        Assert.Equal(0.3f, view.GetAlpha());

        // The same entity at another level needs another picture.
        home.FakeUpgradeEntity(mayor.Config("R_Humans_Residential_10"), fakeConstructionState: false);
        // The state is reported as unchanged, so the new picture has to come from the changed
        // config alone.
        map.UpdateCityEntity(home, isStateChanged: false);
        Assert.StartsWith("R_Humans_Residential_3", map.GetView(home)!.Sprites[0].Sprite!.Name);

        mayor.Get<CityRemoveBuildingCommand>().Execute(home, false);
        mayor.Client.Host.RunFor(3);
        Assert.Null(map.GetView(home));
        // A null from GetView shows that the map has let go of the entity; this shows that the
        // view object itself is gone as well.
        Assert.True(view.IsDestroyed);
        Assert.Empty(mayor.Client.Find<EffectManager>().Node.Children);
    }

    [Fact]
    public void A_lifted_building_stays_on_top_until_it_is_deselected()
    {
        using var mayor = new Mayor();
        var (map, hall) = (MapOf(mayor), mayor.City.GetMainHall()!);
        var view = map.GetView(hall)!;
        var resting = view.Sprites[0].Bounds;

        map.SelectEntity(hall);
        map.SetFloating(hall, true);
        // Changes the map while the hall is in the air, so that the top position is checked after
        // another entity has joined the scene.
        mayor.Place("S_Humans_Trail", 27, 12);
        mayor.Client.Host.RunFor(1);
        Assert.Equal(short.MaxValue, view.GetSortingOrder());
        // The lift is measured from the bounds taken before the selection, and a range is accepted
        // instead of one exact height.
        Assert.InRange(view.Sprites[0].Bounds.Center.Y - resting.Center.Y, 0.25f, 0.55f);
        Assert.NotNull(view.Node.GetInChildren<SelectionGlow>());

        map.DeselectEntity(hall);
        map.StartWobbling(hall);
        mayor.Client.Host.RunFor(1);
        // The hall has to rank below the worker hut again, which shows that its place among the
        // buildings has replaced the top position it held while lifted.
        Assert.True(view.GetSortingOrder() < map.GetView(mayor.City.GetWorkerHut()!)!.GetSortingOrder());
        Assert.Equal(resting.YMax, view.Sprites[0].Bounds.YMax, 0.001f);
        Assert.Null(view.Node.GetInChildren<SelectionGlow>());
    }

    [Fact]
    public void A_point_of_the_screen_finds_the_building_under_it_and_only_a_bubble_that_can_be_tapped()
    {
        using var mayor = new Mayor();
        mayor.Client.Host.RunFor(1);
        var (map, hut) = (MapOf(mayor), mayor.City.GetWorkerHut()!);
        var (view, camera) = (map.GetView(hut)!, mayor.Get<ICityMapCameraController>().GetCamera()!);
        var (bubble, icon) = (view.Bubble!, view.Sprites[0].Sprite);
        // Turns the centre of the view into a screen point and lets the mediator find the way back
        // to the entity.
        Assert.Same(hut, mayor.Client.Find<OwnCityMapMediator>().GetEntityAtMousePosition(camera.WorldToScreen(view.Center)));

        (Action Show, bool IsHit)[] looks =
        [
            (() => { }, false),
            (() => bubble.SetIconSprite(icon, false), true),
            (() => bubble.SetPendingActive(true), false),
            (() => bubble.SetIconSprite(icon, true, false), true),
            (() => bubble.SetIconSprite(icon, false, true), false),
            (bubble.ShowIdleIcon, false),
            (() => bubble.SetIconSprite(icon, false), true),
            (bubble.ClearBubble, false),
        ];
        // The looks act on one bubble in turn, so their order matters: the fourth must be hit
        // again although the third made the bubble pending. Comparing with the bubble itself
        // counts both null and some other bubble as a miss.
        Assert.All(looks, look =>
        {
            look.Show();
            Assert.Equal(look.IsHit, map.GetBubbleAt(camera.WorldToScreen(bubble.Node.Position)) == bubble);
        });
    }

    [Fact]
    public void A_planned_street_hides_the_one_below_until_it_is_dropped()
    {
        using var mayor = new Mayor();
        var (map, trail) = (MapOf(mayor), mayor.First(CityEntityType.STREET));
        // The plan shares the trail's position but is a separate entity with a view of its own.
        // The trail's view is merely inactive meanwhile, which is why GetView still finds it and
        // dropping the plan can show it again.
        var plan = new FakeCityEntity(mayor.Config("S_Humans_Cobbled"), trail.Position);

        mayor.Get<ScheduledStreetAddedSignal.Trigger>().Fire(plan);
        Assert.False(map.GetView(trail)!.Node.ActiveSelf);
        Assert.StartsWith("S_Humans_Cobbled", map.GetView(plan)!.Sprites[0].Sprite!.Name);

        mayor.Get<ScheduledStreetRemovedSignal.Trigger>().Fire(plan);
        Assert.True(map.GetView(trail)!.Node.ActiveSelf);
        Assert.Null(map.GetView(plan));
    }

    [Fact]
    public void The_first_toggle_gives_every_building_a_flat_view_which_stays_red_while_it_is_cut_off()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (map, hall) = (MapOf(mayor), mayor.City.GetMainHall()!);
        var (view, visuals) = (map.GetView(hall)!, mayor.Get<IFlatViewVisualsDataProvider>());
        var overRoof = view.Bubble!.Node.Position;
        // No flat view exists before the first toggle, so asking for one here must leave the
        // normal sprite visible.
        view.ShowFlat(true);
        Assert.True(view.Sprites[0].IsActiveAndEnabled);

        mayor.Get<ToggleFlatViewCommand>().Execute();
        Assert.False(mayor.Get<ICityDisplayModelDataProvider>().IsInFullView());
        // Streets and expansions are the exceptions: for them FlatView has to stay null, for all
        // other entities it must exist.
        Assert.All(
            mayor.Entities, each => Assert.Equal(each.IsStreet() || each.IsExpansion(), map.GetView(each)!.FlatView is null));
        Assert.Equal(FlatViewDisplayType.Military_Barracks, visuals.GetDisplayTypeForEntity(mayor.City.GetBarracks()!));

        view.ShowFlat(true);
        view.SetFlatViewIsDisconnected();
        // A state update after the building was marked as disconnected must not paint the plane in
        // its usual colour again.
        map.UpdateCityEntity(hall, isStateChanged: true);
        Assert.False(view.Sprites[0].IsActiveAndEnabled);
        Assert.Equal(visuals.GetDisconnectedColor(), view.FlatView!.PlaneColor);

        view.ShowFlat(false);
        // Compared with the position taken before the toggle: the bubble has to return to its old
        // place over the roof.
        Assert.Equal(overRoof, view.Bubble.Node.Position);
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void The_grid_turns_round_in_mid_fade_and_brings_the_second_mark_back()
    {
        using var mayor = new Mayor();
        var grid = mayor.Client.Find<CityGrid>();
        var overlay = grid.Node.GetInChildren<GridOverlay>(includeInactive: true)!;
        // Each switch comes 0.1 seconds after the one before. The last one turns the grid on, and
        // after 0.1 + 0.3 = 0.4 seconds it must be enabled and fully opaque, whatever the
        // reversals left behind.
        foreach (var on in new[] { true, false, true })
        {
            grid.ToggleGrid(on);
            mayor.Client.Host.RunFor(0.1);
        }

        mayor.Client.Host.RunFor(0.3);
        Assert.Equal((true, 1), (overlay.Enabled, overlay.Color.A));

        grid.SetSecondHighlightArea(4, 5, 2, 2);
        // Clearing sets the width of all marks to 0, yet the second area has to be remembered,
        // because the next highlight shows it again.
        grid.ClearGridHighlighting();
        Assert.All(overlay.Marks, mark => Assert.Equal(0, mark.Area.Width));
        grid.HighlightEntity(mayor.City.GetMainHall()!, isOccupied: true, Color.White, Color.White);
        // With isOccupied set, the grid's own occupied colours win over the two whites passed in.
        Assert.Equal(new GridMark(overlay.Marks[0].Area, grid.OccupiedAreaColor, grid.OccupiedBorderColor), overlay.Marks[0]);
        // The area starts at (4, 5) and is 2 by 2, so its centre is (5, 6). It is rounded, which
        // allows small differences in the drawn area.
        Assert.Equal((new Vector2(5, 6), null), (Vector2.Round(overlay.Marks[1].Area.Center), overlay.Marks[1].Color));

        grid.ToggleGrid(false);
        mayor.Client.Host.RunFor(0.4);
        Assert.False(overlay.Enabled);
    }

    [Fact]
    public void The_people_of_the_city_keep_to_its_streets_and_leave_when_it_is_hidden()
    {
        using var mayor = new Mayor();
        var (manager, streets) = (mayor.Client.Find<StreetNPCManager>(), mayor.Get<IOwnStreetDataProvider>());
        // The cast drops the fraction, so this is the greatest whole number of walkers the streets
        // allow at one time.
        var most = (int)(streets.GetStreetCount() * manager.InhabitantsPerStreet);
        HashSet<SpawnedStreetNPC> seen = [];
        for (var second = 0; second < 90; second++)
        {
            mayor.Client.Host.RunFor(1);
            seen.UnionWith(manager.Walkers);
            Assert.InRange(manager.Walkers.Count, 1, most);
            // Every figure's position is turned back into a grid position, where a placed street
            // has to be found.
            Assert.All(manager.Node.GetAllInChildren<SpriteRenderer>(), figure => Assert.NotNull(
                streets.GetPlacedStreetAtPosition(SceneProjectionHelper.GetGridPosition(figure.Node.Position))));
        }

        // No more than this many walk at once, so a larger number of different walkers proves that
        // some left and others took their place.
        Assert.True(seen.Count > most);
        Assert.All(seen, npc => Assert.StartsWith("humans_", npc.TemplateName));
        mayor.Get<CityHiddenSignal.Trigger>().Fire();
        mayor.Client.Host.RunFor(5);
        Assert.Empty(manager.Node.GetAllInChildren<SpriteRenderer>());
    }

    [Fact]
    public void Weather_takes_turns_with_a_clear_sky_and_gives_way_to_the_setting_and_the_tutorial()
    {
        using var mayor = new Mayor();
        var node = mayor.Client.Find<WeatherMediator>().Node;
        // Switching the weather on repeatedly must not multiply its turns: the count below expects
        // a single change after 29 + 32 = 61 seconds.
        for (var i = 0; i < 5; i++)
            mayor.Get<InGameWeatherEffectActiveCommand>().Execute(true);
        var turns = 0;
        mayor.Get<WeatherInGameChangedSignal>().Listen(() => turns++);
        mayor.Wait(29);
        Assert.True(node.GetInChildren<WeatherView>()!.ShowsWeather);
        mayor.Wait(32);
        Assert.Equal((1, false), (turns, node.GetInChildren<WeatherView>()!.ShowsWeather));

        mayor.Get<TutorialStartedSignal.Trigger>().Fire();
        Assert.Empty(node.Children);
        // The setting brings the weather back even after the start of the tutorial has emptied the
        // node. The camera's grading comes with it, and must go as soon as the setting is switched
        // off.
        mayor.Get<WeatherSettingChangedSignal.Trigger>().Fire(true);
        mayor.Client.Host.RunFrames(2);
        Assert.True(node.GetInChildren<WeatherView>()!.ShowsWeather);
        Assert.NotNull(mayor.Get<ICityMapCameraController>().GetCamera()!.Grading);
        mayor.Get<WeatherSettingChangedSignal.Trigger>().Fire(false);
        Assert.Null(mayor.Get<ICityMapCameraController>().GetCamera()!.Grading);
    }

    private static CityMapView MapOf(Mayor mayor) => mayor.Client.Find<CityMapView>();
}
