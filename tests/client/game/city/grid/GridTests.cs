using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Tests.Game;

public sealed class GridTests : CityTest
{
    [Fact]
    public void No_cell_is_not_the_first_cell()
    {
        Assert.NotEqual(new GridPosition(0, 0), GridPosition.UnsetPosition);
        Assert.True((GridPosition.UnsetPosition + GridPosition.UnsetPosition).IsSet);
        GridPosition[] cells = [default, new(3, 4), new(2, 2), new(0, -7)];
        Assert.Equal("0,0 0,0 1,1 0,-1", string.Join(' ', cells.Select(cell => cell.Normalize())));
    }

    [Fact]
    public void Moving_one_side_of_a_rectangle_keeps_the_other()
    {
        var rect = new GridRect(2, 3, 4, 5) { Min = new(0, 1) };
        Assert.Equal(new GridRect(0, 1, 6, 7), rect);
        Assert.True(rect.Contains(new(5, 7)) && !rect.Contains(new(6, 7)));
        Assert.True(rect.Overlaps(new(5, 7, 2, 2)) && !rect.Overlaps(new(6, 1, 2, 2)));
    }

    [Theory]
    [InlineData(10, 0, true)]
    [InlineData(3, -5, true)]
    [InlineData(10, 7, false)]
    [InlineData(10, 10, false)]
    [InlineData(11, 0, false)]
    public void A_block_borders_on_an_area_only_with_a_whole_side(int x, int y, bool borders) =>
        Assert.Equal(borders, new GridArea(0, 0, 10, 10).SharesEdge(new GridArea(x, y, 5, 5)));

    [Theory]
    [InlineData(57, 1, 57)]
    [InlineData(56, 1, 1)]
    [InlineData(0, 58, 58)]
    public void A_building_at_the_far_edge_does_not_jump_to_the_near_one(int from, int to, int expected)
    {
        Client.Get<ICityMapSizeModelSetter>().SetSize(new() { width = 60, height = 60 });
        var hut = Build(Define("Hut", with: vo => vo.width = 3), from, 20);

        Assert.Equal(expected, CityGridUtils.PreventCoordinateWrapping(hut, new(to, 20), Client.Get<ICityMapSizeModel>()).X);
    }

    [Fact]
    public void A_building_s_centre_projects_back_onto_its_middle_cell()
    {
        var hut = Build(Define("Hut", with: vo => (vo.width, vo.length) = (3, 5)), 10, 5);

        Assert.True(
            Vector2.Distance(new(2.58094f, -3.87141f), CityGridProjectionHelper.GetBuildingWorldPositionForEntity(hut)) < 1e-4);
        var centre = CityGridProjectionHelper.GetWorldPositionOfEntityCenter(hut);
        Assert.Equal(new(11, 7), CityGridProjectionHelper.GetCellIndexAtPosition(centre));
    }

    [Theory]
    [InlineData(3.5f, "3,7", true)]
    [InlineData(-0.5f, "0,7", false)]
    [InlineData(12.5f, "12,7", false)]
    public void A_touch_finds_a_cell_only_on_the_map(float x, string cell, bool isOnMap)
    {
        Client.Get<ICityMapSizeModelSetter>().SetSize(new() { width = 10, height = 10 });
        Camera[] cameras = [new Node("camera").Add<Camera>()];
        var touch = cameras[0].WorldToScreen(SceneProjectionHelper.GetWorldPosition(x, 7.5f));

        var onPlane = CityGridProjectionHelper.GetGridPositionForMousePositionOnPlane(touch, cameras);
        var onMap = CityGridProjectionHelper.GetGridPositionForMousePosition(touch, cameras, Client.Get<ICityMapSizeModel>());
        Assert.Equal((cell, isOnMap ? onPlane : GridPosition.UnsetPosition), (onPlane.ToString(), onMap));
    }

    [Theory]
    [InlineData(20, 2, "12,2")]
    [InlineData(-3, -4, "0,0")]
    [InlineData(4, 30, "4,7")]
    [InlineData(31, 31, "10,0")]
    public void A_building_outside_the_land_is_brought_inside(int x, int y, string expected)
    {
        Unlock((0, 0, 10, 10), (10, 0, 5, 5), (30, 30, 1, 1));
        var hut = new FakeCityEntity(Define("Hut", with: vo => vo.width = vo.length = 3), new(x, y));

        Assert.Equal(expected, City.FindClosestPositionInUnlockedArea(hut).ToString());
    }

    [Fact]
    public void A_new_building_takes_the_first_free_place_and_an_upgrade_needs_its_whole_footprint()
    {
        Unlock((10, 10, 5, 5));
        var street = Define("Trail", "street", with: vo => vo.width = vo.length = 1);
        var (small, large) = (Define("Hut"), Define("Hut", level: 2, with: vo => vo.width = 3));
        Build(street, 10, 10);
        Assert.Equal(new(10, 11), City.GetFreePlacePositionForEntity(small));

        var (hut, atTheEdge) = (Build(small, 10, 11), Build(small, 13, 13));
        Assert.True(City.IsUpgradeEntityPlaceable(hut, large));
        Assert.False(City.IsUpgradeEntityPlaceable(atTheEdge, large));
        Build(street, 12, 12);
        Assert.False(City.IsUpgradeEntityPlaceable(hut, large));
    }

    [Fact]
    public void A_camera_move_reports_its_arrival_but_not_its_replacement()
    {
        var host = Client.Host;
        var (mover, arrivals) = (new Node("camera").Add<CameraMoverController>(), 0);
        mover.FinishedMoving += () => arrivals++;

        mover.MoveTo(new Vector2(9, 9));
        host.RunFor(0.5);
        mover.MoveTo(new Vector2(1, 2));
        host.RunFor(0.9);
        Assert.Equal((true, 0), (mover.IsMoving, arrivals));
        host.RunFor(0.2);
        Assert.Equal((false, 1, new Vector2(1, 2)), (mover.IsMoving, arrivals, mover.Node.Position));
    }
}
