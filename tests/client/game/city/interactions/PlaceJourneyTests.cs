/*
 * Plays the placing, drawing, selling and expanding of a city on a headless client, through
 * presses, taps, keys and buttons. A test first enters a mode, by Enter, Preview, a signal or the
 * menu, then acts on cells and reads the mode, the selection, the map and the accept button. Where
 * the server takes part, the client has to run until the answer is in before coins, ids or
 * requests are checked. The Mayor that holds client and world comes from TouchTest and is new for
 * each case, so no test sees the city another one left.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Interactions;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Tests.Game;

public sealed class PlaceJourneyTests : TouchTest
{
    private const string Residence = "R_Humans_Residential_1", Trail = "S_Humans_Trail";

    private IOwnStreetDataProvider Streets => Mayor.Get<IOwnStreetDataProvider>();

    [Fact]
    public void A_preview_is_carried_by_its_roof_and_comes_to_a_click_but_not_to_a_pan()
    {
        // The press lands 0.9 above the centre of the view, on the picture and not on the ground
        // cell. Adding the distance between two cells to that pixel moves the preview by the same
        // three cells, from y = 8 to y = 11, without a jump to the pointer.
        var preview = Preview(Residence, 25, 8);
        var roof = Camera.WorldToScreen(View(preview)!.Center + new Vector2(0, 0.9f));
        Host.Press(roof);
        Host.Move(roof + At(25, 11) - At(25, 8));
        Host.Release();
        Assert.Equal(new GridPosition(25, 11), preview.Position);

        // The point midway between the centres of (26, 5) and (27, 6) is the middle of a two by
        // two footprint with its origin at (26, 5), so the preview centres itself on the click.
        Host.Tap((At(26, 5) + At(27, 6)) / 2);
        Assert.Equal(new GridPosition(26, 5), preview.Position);

        // This drag begins away from the preview, so it moves the camera and must leave the
        // preview at (26, 5).
        Drag((20, 12), (20, 9));
        Assert.Equal(new GridPosition(26, 5), preview.Position);
    }

    [Fact]
    public void A_preview_is_accepted_only_where_it_fits()
    {
        // At (18, 8) the preview overlaps the workshop at (18, 7). Enter has to respect the same
        // check as the button, so the mode stays as it was.
        var preview = Preview(Residence, 18, 8);
        Assert.False(CanAccept);
        Photograph("placing-blocked");
        Host.PressKey(Key.Enter);
        Assert.Equal(CityActionState.CREATE_ENTITY, Mode);

        // The preview is grabbed at (19, 9), one cell in from its origin, and shifted by (5, -1),
        // which takes the origin from (18, 8) to (23, 7).
        Drag((19, 9), (24, 8));
        Assert.Equal(new GridPosition(23, 7), preview.Position);
        Photograph("placing");
        // Listening starts after the drag, so the list holds just the sounds that follow the click
        // on accept.
        var heard = new List<string>();
        Host.Stage.Get<AudioMixer>().Started += sound => heard.Add(sound.Name);
        Mayor.Player.Click("buttonAccept");
        Assert.Equal(["common/ui/building_placed"], heard);
        Mayor.AwaitAnswers();

        // The preview has lost its view by now, so the new building is looked up by its cell and
        // not through the preview object.
        Assert.Equal((CityActionState.DEFAULT, null, Residence), (Mode, View(preview), On(23, 7)?.ConfigId));
        Assert.False(Mayor.Player.Shows("buttonAccept"));
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void The_build_menu_leads_to_a_new_building()
    {
        var count = Mayor.Entities.Count;
        Mayor.Player.Click("buildButton");
        Mayor.Player.See(DialogConstants.Building);
        Mayor.Player.Click("buyButton");
        // The second lets the mode start and select its preview; the drag below reads Selected for
        // its starting cell.
        Host.RunFor(1);
        Drag((Selected!.Position.X, Selected.Position.Y), (25, 6));
        Host.PressKey(Key.Enter);
        Mayor.AwaitAnswers();

        Assert.Equal((count + 1, CityEntityState.CONSTRUCTION), (Mayor.Entities.Count, On(25, 6)?.State));
        Mayor.ExpectTheWorldToAgree();
    }

    /// <summary>
    /// The flag on the expired offer decides the outcome: true returns the city to the default
    /// mode, false leaves the placing undisturbed.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Placing_ends_with_an_offer_that_had_changed_the_prices(bool changedPrices)
    {
        Enter(CityActionState.CREATE_ENTITY, Residence);
        var offer = Actor.Of<IOffer>().Answer("IsValueManipulationOffer", changedPrices).As<IOffer>();
        Mayor.Get<ShopOffersExpiredSignal.Trigger>().Fire(offer);
        Assert.Equal(changedPrices ? CityActionState.DEFAULT : CityActionState.CREATE_ENTITY, Mode);
    }

    [Fact]
    public void Leaving_while_the_camera_flies_and_the_bar_loads_leaves_nothing_behind()
    {
        // The signal is fired directly, without the second that Enter lets pass afterwards, so the
        // mode is left while its start is still under way. A preview that arrived late would raise
        // the number of views counted here.
        var views = Host.Stage.Scenes.FindAll<CityEntityView>().Count();
        Mayor.Get<CityChangeModeSignal.Trigger>().Fire(CityActionState.CREATE_ENTITY, Mayor.Config(Residence));
        Enter(CityActionState.DEFAULT);

        Assert.Equal((views, null), (Host.Stage.Scenes.FindAll<CityEntityView>().Count(), Selected));
        Assert.False(Mayor.Player.Shows("buttonAccept"));
    }

    [Fact]
    public void Streets_are_drawn_taken_back_and_sent_together()
    {
        // Both are read before drawing, because the last check expects the coins to have fallen by
        // six times this price.
        var (coins, price) =
            (Mayor.Has(ResourceType.MONEY), Mayor.Config(Trail).Requirements.Costs.GetValueFor(ResourceType.MONEY));
        Preview(Trail, 23, 7);
        Host.PressKey(Key.Enter);
        // The path runs out to (28, 7) and back to (26, 7), which takes back the streets at x = 27
        // and 28, then climbs to (26, 9). Together with (23, 7), set by the first Enter, six
        // streets remain.
        Drag((24, 7), (28, 7), (26, 7), (26, 9));
        Assert.Equal(
            "23,7 24,7 25,7 26,7 26,8 26,9", string.Join(' ', Streets.GetScheduledStreets().Select(each => each.Position)));
        Mayor.Client.RunUntil(() => Mayor.Player.Reads($"{6 * price}"));
        Photograph("streets");

        // The first Enter turned the preview into the start of a chain; this one sends the chain.
        // Waiting for a positive id on its last street lets the answer arrive before coins and
        // requests are compared.
        Host.PressKey(Key.Enter);
        Mayor.Client.RunUntil(() => On(26, 9)?.Id > 0);
        Assert.Equal((coins - 6 * price, 1), (Mayor.Has(ResourceType.MONEY), Sent("CityMapService.replaceBuildings")));
        Assert.Empty(Host.Stage.Scenes.FindAll<CityMapStreetConstructionPanelView>());
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_click_beyond_the_edge_brings_a_new_building_as_near_as_the_land_allows()
    {
        // The land ends at x = 29 and the residence is two cells wide. A click at x = 30 therefore
        // puts the origin at 28, so that it covers 28 and 29.
        Enter(CityActionState.CREATE_ENTITY, Residence);
        Tap(30, 6);
        Assert.Equal(new GridPosition(28, 6), Selected!.Position);
        Assert.True(CanAccept);
    }

    [Fact]
    public void A_chain_that_is_too_dear_cannot_be_accepted_and_goes_with_its_mode()
    {
        // The purse is set to exactly two trails, so the second can still be paid for and the
        // third cannot.
        var price = Mayor.Config(Trail).Requirements.Costs.GetResource(ResourceType.MONEY)!;
        Mayor.Get<IResourcesModelSetters>().UpdateResource(price * 2);
        Preview(Trail, 23, 7);
        Host.PressKey(Key.Enter);
        // A trail already runs along x = 22, so this tap schedules nothing. The count of two comes
        // from (23, 7) and (24, 7).
        Tap(22, 7);
        Tap(24, 7);
        Assert.Equal((2, true), (Streets.GetScheduledStreetCount(), CanAccept));
        Tap(25, 7);
        Assert.False(CanAccept);
        Photograph("streets-too-dear");

        // Scheduled streets live no longer than their mode: after the change none is scheduled and
        // the cell at (23, 7) is empty again.
        Enter(CityActionState.SELL_ENTITY);
        Assert.Equal((0, null), (Streets.GetScheduledStreetCount(), On(23, 7)));
    }

    [Fact]
    public void A_logout_in_the_middle_of_drawing_leaves_the_next_session_a_working_map()
    {
        Preview(Trail, 23, 7);
        Host.PressKey(Key.Enter);
        // Hold keeps the button down, so the logout falls in the middle of a gesture. The button
        // is released once the old city is empty and before the new one is awaited, and that late
        // release must schedule nothing in the next session.
        Hold((24, 7), (25, 7));
        Mayor.Get<RelogCommand>().Execute();
        Mayor.Client.RunUntil(() => Mayor.Entities.Count == 0);
        Host.Release();
        Mayor.Client.RunUntil(() => Mayor.Entities.Count > 0);
        Mayor.Client.RunUntil(GameStateId.City);
        Assert.Equal((CityActionState.DEFAULT, 0), (Mode, Streets.GetScheduledStreetCount()));
        Assert.False(Mayor.Player.Shows("buttonAccept"));

        // Entering a mode and cancelling it shows that the controls answer in the new session too.
        Enter(CityActionState.CREATE_ENTITY, Residence);
        Mayor.Player.Click("buttonCancel");
        Assert.Equal(CityActionState.DEFAULT, Mode);
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void A_click_on_a_roof_offers_that_building_for_sale_and_spares_the_street_behind_it()
    {
        Enter(CityActionState.SELL_ENTITY);
        var map = Mayor.Client.Find<CityMapView>();
        // Finds a pixel whose ground belongs to a street but which the picture of the workshop
        // covers. Nine points are tried in each street cell, at 0.1, 0.5 and 0.9 along both sides,
        // and First throws if the workshop hides none of them.
        var (street, place) = (
            from hidden in Mayor.Entities.Where(entity => entity.IsStreet())
            from across in new[] { 0.1f, 0.5f, 0.9f }
            from along in new[] { 0.1f, 0.5f, 0.9f }
            let point = SceneProjectionHelper.GetWorldPosition(hidden.Position.X + across, hidden.Position.Y + along)
            let pixel = Camera.WorldToScreen(point)
            where map.GetBuildingAt(pixel) == Workshop
            select (hidden, pixel)).First();

        Host.Tap(place);
        Host.RunFor(1);

        Assert.True(Mayor.Player.Shows("confirmButton"));
        // The click was on the street's ground, yet the sale was offered for what is drawn there,
        // so the street must still stand.
        Assert.Equal(street, On(street.Position.X, street.Position.Y));
    }

    [Fact]
    public void A_drag_that_ends_on_a_building_offers_it_for_sale()
    {
        Enter(CityActionState.SELL_ENTITY);
        Drag((18, 7), (20, 9));
        Host.RunFor(1);
        Assert.True(Mayor.Player.Shows("confirmButton"));
    }

    [Fact]
    public void Dragging_along_streets_sells_each_and_spares_the_main_hall()
    {
        // The drag below covers y = 14 to y = 11 on the trail at x = 22, which is four cells,
        // hence four times the sale price.
        var coins = Mayor.Has(ResourceType.MONEY) + 4 * Mayor.Config(Trail).SaleResources.GetValueFor(ResourceType.MONEY);
        Enter(CityActionState.SELL_ENTITY);
        Tap(19, 5);
        Assert.Null(Mayor.Player.Window);
        // Holding the first removal open shows that sales go out one after another: one request is
        // seen until it is released, and the coins for four arrive after that.
        var first = Mayor.Faults.Hold("CityMapService.removeBuilding");
        Drag((22, 14), (22, 11));
        Photograph("selling");
        Mayor.Client.RunUntil(() => first.Reached.IsCompleted);
        Assert.Equal(1, Sent("CityMapService.removeBuilding"));
        first.Release();
        Mayor.Client.RunUntil(() => Mayor.Has(ResourceType.MONEY) == coins);
        // (22, 12) was crossed and is gone, while (22, 10) lies just past the end of the drag and
        // stays.
        Assert.Equal((null, true), (On(22, 12), On(22, 10)!.IsStreet()));
        Mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_plot_is_chosen_dropped_chosen_and_bought()
    {
        var offer = Mayor.Get<IExpansionModelDataProvider>().PremiumExpansionConfig!;
        // The plot is an entity on the map beyond the last column of land, x = 29. Its node stays
        // inactive until the expansion mode shows it.
        var plot = On(30, 10)!;
        Assert.False(View(plot)!.Node.ActiveSelf);
        Mayor.Get<CityChangeModeSignalExpansion.Trigger>().Fire(
            CityActionState.EXPANSION, offer, cell => Mayor.Get<BuyExpansionCommand>().Execute(cell, offer, true));
        Assert.True(View(plot)!.Node.ActiveSelf);

        // Escape gives up the chosen plot but not the mode, so a second tap can choose it again
        // before accept buys it.
        Tap(30, 10);
        Host.PressKey(Key.Escape);
        Assert.Equal((CityActionState.EXPANSION, null, false), (Mode, Selected, Mayor.Player.Shows("buttonAccept")));
        Tap(30, 10);
        Photograph("expansion");
        Mayor.Player.Click("buttonAccept");
        // The plot leaves the map when the purchase has gone through; by then the mode has ended
        // and the house is drawn fully opaque.
        Mayor.Client.RunUntil(() => On(30, 10) is null);
        Assert.Equal((CityActionState.DEFAULT, 1), (Mode, View(House)!.GetAlpha()));

        // In move mode the buy button appears once a plot is tapped, and it opens a dialog instead
        // of buying at once.
        Enter(CityActionState.MOVE_ENTITY);
        Assert.False(Mayor.Player.Shows("buttonBuyExpansion"));
        Tap(30, 8);
        Photograph("plot-while-moving");
        Mayor.Player.Click("buttonBuyExpansion");
        Mayor.Player.See(DialogConstants.BuildExpansion);
        Mayor.ExpectTheWorldToAgree();
    }
}
