/*
 * Taps, holds and sweeps over the finished city to check what gets selected and what gets
 * collected. The tests that collect first let an hour pass, so that the house and the workshop
 * have something ready, and then watch the bubbles over them, the mode and the number of pickup
 * requests. Cells are turned into pixels through the current camera, so a tap still meets its cell
 * after the camera has moved.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Interactions;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

/// <summary>No window opens on a selected building here, so that the map stays within reach.</summary>
public sealed class SelectAndCollectJourneyTests()
    : TouchTest(container => container.Bind<CityEntityTypeToDialogMapping>().ToInstance(new CityEntityTypeToDialogMapping()))
{
    private const string Pickup = "CityProductionService.pickupProduction";

    [Fact]
    public void A_click_on_a_roof_chooses_that_building_and_one_beside_it_chooses_nothing()
    {
        // This pixel is on the workshop's picture, but the lookup by ground cell finds something
        // else there. The tap must go by the picture.
        var roof = Camera.WorldToScreen(View(Workshop)!.Center + new Vector2(0.05f, 0.55f));
        Assert.NotSame(Workshop, Mayor.Client.Find<OwnCityMapMediator>().GetEntityAtMousePosition(roof));
        var map = Mayor.Client.Find<CityMapView>();

        // The reverse case: this point is close to the workshop's centre, yet no building's
        // picture covers it.
        Assert.Null(map.GetBuildingAt(Camera.WorldToScreen(View(Workshop)!.Center + new Vector2(-0.95f, -0.45f))));
        Host.Tap(roof);

        Assert.Same(Workshop, Selected);
    }

    [Fact]
    public void A_tap_selects_a_building_and_one_on_a_street_deselects_while_a_drag_only_pans()
    {
        Tap(19, 5);
        Assert.Same(Mayor.City.GetMainHall(), Selected);
        Tap(16, 10);
        Assert.Same(House, Selected);
        Photograph("selected");

        // A drag over free land moves the camera and keeps the selection, whereas the tap on the
        // trail at (22, 8) clears it.
        var before = Camera.Node.Position;
        Drag((26, 8), (27, 10));
        Assert.NotEqual(before, Camera.Node.Position);
        Assert.Same(House, Selected);

        Tap(22, 8);
        Assert.Null(Selected);
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void Constraints_hold_until_the_mode_changes()
    {
        // After the hour the house is ready to collect, so the later CanCollect check proves that
        // the tap on it was ignored.
        Mayor.Wait(3600);
        Mayor.Client.Find<CityMapInteractionController>()
            .SetSelectionRestrictions(new(true, false, false, false, Mayor.City.GetMainHall()));
        // The hall is the one building allowed. The tap on the house neither selects nor collects,
        // the tap on free land does not deselect, and two seconds of holding the hall start no
        // other mode.
        Tap(19, 5);
        Tap(16, 10);
        Tap(26, 8);
        Hold((19, 5));
        Host.RunFor(2);
        Host.Release();
        Assert.Equal((Mayor.City.GetMainHall(), CityActionState.DEFAULT, true), (Selected, Mode, House.CanCollect()));

        // Entering the mode that is already active still counts as a change and lifts the
        // restrictions, so free land deselects again.
        Enter(CityActionState.DEFAULT);
        Tap(26, 8);
        Assert.Null(Selected);
    }

    [Fact]
    public void One_sweep_collects_all_that_it_crosses_in_one_request()
    {
        Mayor.Wait(3600);
        // The camera's position is kept because a sweep that begins on a ready building must
        // collect and not pan.
        var (coins, supplies, before) = (Mayor.Has(ResourceType.MONEY), Mayor.Has(ResourceType.SUPPLIES), Camera.Node.Position);
        Assert.All([House, Workshop], building => Assert.True(View(building)!.Bubble!.IsClickable));
        Photograph("bubbles");

        // The sweep crosses both buildings and comes back. While the button is down the icons
        // vanish but nothing is sent; the release sends one request for both, however often each
        // was crossed.
        Hold((15, 10), (21, 6), (15, 10));
        Assert.Equal((CityActionState.AUTO_COLLECT, 0), (Mode, Sent(Pickup)));
        Assert.All([House, Workshop], building => Assert.Null(View(building)!.Bubble!.Icon));
        Photograph("collecting");
        Host.Release();
        Mayor.AwaitAnswers();

        Assert.Equal((CityActionState.DEFAULT, 1, before), (Mode, Sent(Pickup), Camera.Node.Position));
        Assert.True(Mayor.Has(ResourceType.MONEY) > coins && Mayor.Has(ResourceType.SUPPLIES) > supplies);
        Mayor.Client.RunUntil(() => View(Workshop)!.Bubble!.Icon is not null);
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_press_on_a_bubble_collects_even_if_the_gesture_is_cut_short()
    {
        Mayor.Wait(3600);
        Host.RunFor(0.5);
        Host.Press(Camera.WorldToScreen(View(Workshop)!.Bubble!.Node.Position));
        // Switching the input off takes the place of the release, which never comes. The pickup
        // must go out all the same and the mode must not stay in collecting.
        Mayor.Get<IInputController>().SetActive(false, this);
        Mayor.Client.RunUntil(() => Sent(Pickup) == 1);
        Assert.Equal((CityActionState.DEFAULT, CityEntityState.IDLE), (Mode, Workshop.State));
    }

    [Fact]
    public void A_yield_that_only_the_server_knows_is_shown_when_the_answer_for_that_building_comes()
    {
        Mayor.Wait(3600);
        // The behaviour shows no yield by itself and waits for the response signal of its own
        // building.
        Mayor.Client.Container.Create<CollectProductionWithResponseBehavior>().Execute(View(Workshop)!);
        var answer = Mayor.Get<CityPickedUpResponseSignal.Trigger>();
        // 77 belongs to the house and is ignored, 88 is the first answer for the workshop and is
        // shown, and 99 comes after the waiting has ended.
        answer.Fire(House.Id, new ResourceCollection(new Resource(ResourceType.MONEY, 77)));
        answer.Fire(Workshop.Id, new ResourceCollection(new Resource(ResourceType.MONEY, 88)));
        answer.Fire(Workshop.Id, new ResourceCollection(new Resource(ResourceType.MONEY, 99)));

        Assert.Equal(["+88"], new[] { "+77", "+88", "+99" }.Where(Mayor.Player.Reads));
    }

    [Fact]
    public void With_the_storage_full_a_tap_warns_and_selects_instead()
    {
        Mayor.Wait(3600);
        // Supplies are filled to their cap, so the workshop's yield would not fit. The production
        // stays ready, as CanCollect shows, and the tap selects the workshop instead.
        var cap = Mayor.Get<IResourceModelDataProvider>().GetCapForResource(ResourceType.SUPPLIES)!;
        Mayor.Get<IResourcesModelSetters>().UpdateResource(cap);
        Assert.False(View(Workshop)!.Bubble!.IsClickable);

        Tap(19, 8);
        Assert.Equal((Workshop, true), (Selected, Workshop.CanCollect()));
        Assert.True(Mayor.Player.Reads("Not enough storage capacity"));
        Photograph("storage-full");

        // Emptying the storage makes the bubble clickable again at once, with no time passed and
        // no change of mode.
        Mayor.Get<IResourcesModelSetters>().UpdateResource(cap with { Value = 0 });
        Assert.True(View(Workshop)!.Bubble!.IsClickable);
    }
}
