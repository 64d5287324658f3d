using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Tests.Game;

public sealed class MoveJourneyTests : TouchTest
{
    private const string Move = "CityMapService.moveBuilding";

    [Fact]
    public void A_long_press_picks_a_building_up_by_the_cell_under_the_finger()
    {
        var before = Camera.Node.Position;
        Hold((16, 10));
        Host.RunFor(0.4);
        Assert.Equal(CityActionState.DEFAULT, Mode);
        Photograph("holding");
        Host.RunFor(0.8);
        Assert.Equal((CityActionState.MOVE_ENTITY, House), (Mode, Selected));

        Host.Move(At(27, 9));
        Photograph("moving");
        Host.Release();
        Mayor.AwaitAnswers();
        Assert.Equal((new GridPosition(26, 8), null, false), (House.Position, Selected, House.IsConnected));
        Assert.Equal(before, Camera.Node.Position);

        Host.PressKey(Key.Escape);
        Assert.Equal((CityActionState.DEFAULT, null), (Mode, Mayor.Player.Window));
        Assert.NotNull(View(House)!.Bubble!.Icon);
        Photograph("unconnected");
        Mayor.ExpectTheWorldToAgree();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_building_dropped_on_another_hovers_until_it_is_put_back(bool byEscape)
    {
        Enter(CityActionState.MOVE_ENTITY);
        Drag((15, 9), (18, 8));
        Assert.True(View(House)!.IsFloating);
        Assert.True(View(Workshop)!.GetAlpha() < 1);
        Photograph("blocked");

        if (byEscape)
            Host.PressKey(Key.Escape);
        else
            Tap(26, 8);
        Assert.Equal((new GridPosition(15, 9), null, 0), (House.Position, Selected, Sent(Move)));
        Assert.All(
            [House, Workshop], building => Assert.Equal((1, false), (View(building)!.GetAlpha(), View(building)!.IsFloating)));
    }

    [Fact]
    public void A_building_dragged_by_its_roof_spares_the_street_behind_it()
    {
        Enter(CityActionState.MOVE_ENTITY);
        var (street, roof) = StreetBehindWorkshop();
        var place = street.Position;

        Host.Drag(roof, roof + At(25, 7) - At(18, 7));
        Mayor.AwaitAnswers();

        Assert.Equal((new GridPosition(25, 7), place), (Workshop.Position, street.Position));
    }

    [Fact]
    public void While_a_street_is_selected_a_street_behind_a_building_can_be_chosen()
    {
        Enter(CityActionState.MOVE_ENTITY);
        var (street, roof) = StreetBehindWorkshop();
        Tap(22, 10);
        Host.Tap(roof);
        Assert.Equal(street, Selected);
    }

    [Fact]
    public void A_building_stops_at_the_edge_of_the_land_and_stays_there_while_its_move_is_on_the_way()
    {
        var held = Mayor.Faults.Hold(Move);
        Enter(CityActionState.MOVE_ENTITY);
        Drag((15, 9), (26, 9), (31, 9));
        Assert.Equal(new GridPosition(28, 9), House.Position);

        Hold((28, 9), (26, 11));
        Host.PressKey(Key.Escape);
        Host.Release();
        Assert.Equal(new GridPosition(28, 9), House.Position);
        held.Release();
        Mayor.AwaitAnswers();
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_building_in_the_hand_stays_there_when_the_world_describes_the_city()
    {
        Enter(CityActionState.MOVE_ENTITY);
        Hold((15, 9), (26, 9));
        Mayor.Get<RefreshCityCommand>().Execute();
        Mayor.Client.RunUntil(() => Sent("CityMapService.update") > 0);
        Host.RunFor(1);
        Assert.Equal(new GridPosition(26, 9), House.Position);

        Host.Release();
        Mayor.AwaitAnswers();
        Assert.Equal((1, new GridPosition(26, 9)), (Sent(Move), House.Position));
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_building_stays_in_the_hand_when_its_builders_finish()
    {
        var site = Mayor.Place("R_Humans_Residential_1", 18, 10);
        Mayor.AwaitAnswers();
        Enter(CityActionState.MOVE_ENTITY);
        Hold((18, 10), (26, 9));
        Mayor.Wait(3600);
        Host.RunFor(1);
        Photograph("finished-in-the-hand");
        Assert.Equal((false, true), (site.IsInConstructionOrUpgrading(), View(site)!.IsFloating));

        Host.Release();
        Mayor.AwaitAnswers();
        Photograph("finished-and-put-down");
        Assert.Equal((false, 1, new GridPosition(26, 9)), (View(site)!.IsFloating, View(site)!.GetAlpha(), site.Position));
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_street_dragged_over_others_leaves_them_as_they_were()
    {
        var streets = Mayor.Get<IOwnStreetDataProvider>();
        var (count, street) = (streets.GetStreetCount(), On(24, 10));
        Enter(CityActionState.MOVE_ENTITY);
        Drag((24, 10), (21, 10));
        Mayor.AwaitAnswers();

        Assert.Equal(count, streets.GetStreetCount());
        Assert.Same(street, streets.GetPlacedStreetAtPosition(new GridPosition(21, 10)));
        Assert.All(streets.GetPlacedStreets(), each => Assert.Equal(each.Position, each.Entity.Position));
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void The_flat_view_spares_the_selected_building_and_ends_with_the_mode()
    {
        Mayor.Player.Click("moveButton");
        Mayor.Get<ToggleFlatViewCommand>().Execute();
        Tap(15, 9);
        Assert.Equal((false, true), (IsFlat(House), IsFlat(Workshop)));
        Photograph("flat");
        Tap(18, 7);
        Assert.Equal((true, false), (IsFlat(House), IsFlat(Workshop)));
        Mayor.Player.Click("doneButton");
        Assert.False(IsFlat(House));

        bool IsFlat(ICityEntity building) => !View(building)!.Sprites[0].IsActiveAndEnabled;
    }

    [Fact]
    public void A_chosen_site_still_shines_when_its_builders_finish()
    {
        var site = Mayor.Place("R_Humans_Residential_1", 18, 10);
        Mayor.AwaitAnswers();
        Enter(CityActionState.MOVE_ENTITY);
        Tap(18, 10);
        Mayor.Wait(3600);
        Host.RunFor(1);
        Assert.Equal((site, false), (Selected, site.IsInConstructionOrUpgrading()));
        Assert.True(View(site)!.Node.GetInChildren<SelectionGlow>() is { IsActiveAndEnabled: true });
    }

    [Fact]
    public void A_building_does_not_return_beside_its_preview_when_its_production_ends()
    {
        Enter(CityActionState.UPGRADE_AND_MOVE, "R_Humans_Residential_2", House);
        var state = House.State;
        Mayor.Wait(3600);
        Host.RunFor(1);
        Photograph("upgrading-elsewhere");
        Assert.NotEqual(state, House.State);
        Assert.Null(View(House));

        Host.PressKey(Key.Escape);
        Assert.NotNull(View(House));
    }

    [Fact]
    public void Upgrading_elsewhere_can_be_called_off_or_approved()
    {
        foreach (var key in new[] { Key.Escape, Key.Enter })
        {
            Assert.Equal((new GridPosition(18, 7), 1), (Workshop.Position, Workshop.CityEntityConfig.Level));
            Enter(CityActionState.UPGRADE_AND_MOVE, "P_Humans_Workshop_2", Workshop);
            Assert.Equal((null, true), (View(Workshop), CanAccept));
            Drag((18, 7), (18, 11));
            Host.PressKey(key);
            Assert.NotNull(View(Workshop));
        }

        Mayor.AwaitAnswers();
        Assert.Equal((new GridPosition(18, 11), CityEntityState.UPGRADING), (Workshop.Position, Workshop.State));

        Enter(CityActionState.UPGRADE_AND_MOVE, "P_Humans_Workshop_1", Workshop);
        Drag((18, 11), (20, 11));
        Host.PressKey(Key.Enter);
        Mayor.AwaitAnswers();
        Assert.Equal((new GridPosition(20, 11), 1), (Workshop.Position, Workshop.CityEntityConfig.Level));
        Mayor.ExpectTheWorldToAgree();
    }

    private (ICityEntity Street, Vector2 Roof) StreetBehindWorkshop()
    {
        var map = Mayor.Client.Find<CityMapView>();
        return (
            from hidden in Mayor.Entities.Where(entity => entity.IsStreet())
            let pixel = At(hidden.Position.X, hidden.Position.Y)
            where map.GetBuildingAt(pixel) == Workshop
            select (hidden, pixel)).First();
    }
}
