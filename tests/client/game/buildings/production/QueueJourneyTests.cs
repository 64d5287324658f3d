/*
 * Plays the barracks, academy and portal through their windows, with real clicks on a rendered
 * client and a simulated world behind it. A typical test calls OpenEmptied to get an open window
 * with an empty queue, fills the queue with Order and then cancels, hurries or waits. The returned
 * queue is the client's live model, so the tests watch its slots change instead of fetching it
 * again. Most steps need Player.Until, because a click takes effect only after the world has
 * answered. Several tests end by checking that the client reported no problems.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class QueueJourneyTests() : WindowJourney(StartingWorld.Advanced)
{
    [Fact]
    public void Barracks_train_batches_that_can_be_cancelled_and_hurried()
    {
        var queue = OpenEmptied(CityEntityType.BARRACK, DialogConstants.CityEntityBarrack);
        var supplies = Mayor.Has(ResourceType.SUPPLIES);
        // Order takes the place in the window, counted from zero, whereas ProductId counts from
        // one. Places 0 and 2 therefore become products 1 and 3.
        Order(0, queue);
        Order(2, queue);
        Assert.Equal(Mayor.Get<IUnitsTrainingModelDataProvider>().FullTrainingSize, queue.Slots[0].Amount);
        Click(All<TrainUnitsSlotView>()[1]);
        Photograph("barracks");
        Host.Tap(All<QueueSlotView>()[4].Node);
        // Tapping this place in the queue has to clear the selection made by the click above.
        Assert.Empty(All<HighlightedProductionSlotView>());

        Cancel(0);
        Player.Until(() => queue.Slots is [{ ProductId: 3 }]);

        // Price and balance are read before the click, as the button belongs to an order that is
        // about to vanish.
        var (diamonds, price) = (Diamonds, int.Parse(Label(Player.Reachable("instantFinishButton").Node, "label")));
        Player.Click("instantFinishButton");
        ConfirmDiamonds();
        Player.Until(() => queue.Slots.Count == 0);
        Assert.Equal(diamonds - price, Diamonds);
        Assert.True(Mayor.Has(ResourceType.SUPPLIES) < supplies);
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void When_an_order_ends_in_the_open_window_cancelling_takes_the_one_that_was_clicked_or_none()
    {
        var queue = OpenEmptied(CityEntityType.BARRACK, DialogConstants.CityEntityBarrack);
        // Three different products, so that the ProductId tells at the end which order was left.
        Array.ForEach([0, 1, 2], product => Order(product, queue));

        // The remaining time dates from the last update, so the time passed since then has to be
        // subtracted. The wait stops five seconds before the first order ends, when hurrying is no
        // longer offered.
        Mayor.Wait(queue.ActiveSlotRemainingTime - queue.TimePassedSinceLastUpdate - 5);
        Assert.False(Player.CanUse("instantFinishButton"));
        // The click on the second order is followed at once by the end of the first. From then on
        // place 1 means product 3, so a cancellation that went by place alone would hit the wrong
        // order.
        Cancel(1);
        Mayor.Wait(6);
        Player.Until(() => queue.Slots.Count == 2);
        Host.RunFor(1);
        Cancel(0);

        Player.Until(() => queue.Slots.Count == 1);
        // Product 3 was never clicked and has to survive, whichever of the other two was cancelled
        // or finished.
        Assert.Equal(3, queue.Slots[0].ProductId);
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void A_double_click_hurries_one_order_and_cancels_one()
    {
        var queue = OpenEmptied(CityEntityType.BARRACK, DialogConstants.CityEntityBarrack);
        Array.ForEach([0, 0, 0, 0], product => Order(product, queue));
        // Without the confirmation a click spends diamonds directly, so nothing but the button
        // itself can stop the second tap.
        Mayor.Get<SettingsUpdateShowPremiumConfirmationSettingCommand>().Execute(false);

        DoubleClick(Player.Reachable("instantFinishButton").Node);
        Assert.Equal(3, queue.Slots.Count);
        DoubleClick(All<QueueSlotView>()[1].Node.GetInChildren<Button>()!.Node);
        Assert.Equal(2, queue.Slots.Count);

        void DoubleClick(Node button)
        {
            // The spot is remembered before the first tap, since the button may move or disappear
            // once the order is gone. Both taps then land on the same place, 0.3 seconds apart.
            var place = button.WorldRect.Center;
            Host.Tap(place);
            Host.RunFor(0.3);
            Host.Tap(place);
            Host.RunFor(1);
        }
    }

    [Fact]
    public void Without_a_street_an_order_stands_still()
    {
        var queue = OpenEmptied(CityEntityType.BARRACK, DialogConstants.CityEntityBarrack);
        Order(0, queue);
        Mayor.Get<CloseAllDialogsCommand>().Execute();
        var barracks = Mayor.First(CityEntityType.BARRACK);
        // The streets are removed in the world, behind the client's back. Connections has to be
        // renewed after the removal, or the barracks would still count as connected.
        Mayor.Client.World.Visit(Mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            turn.City.Buildings.RemoveAll(building => building.Blueprint.Role == Role.Street);
            Connections.Renew(turn.City);
        });
        Player.Until(() => !barracks.IsConnected);

        // Long enough to end the order under normal conditions, so the slot that is still there
        // shows that the time didn't count.
        Mayor.Wait(queue.ActiveSlotRemainingTime + 1);
        Host.RunFor(1);

        Assert.Single(queue.Slots);
        Assert.True(barracks.QueueCollectableResources.IsEmpty());
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void The_academy_takes_one_spell_an_order_until_its_queue_is_full()
    {
        var queue = OpenEmptied(CityEntityType.ACADEMY, DialogConstants.CityEntityAcademy);

        Click(All<ProduceSpellSlotView>()[0].Node.GetAllInChildren<Button>().First(button => button.Node.Name == "infoButton"));
        Player.See(DialogConstants.SpellInfoPopup);
        Photograph("spell");
        Mayor.Get<CloseCurrentDialogCommand>().Execute();
        Player.See(DialogConstants.CityEntityAcademy);
        // Alternates between the first two spells until the queue reports itself full, which takes
        // three orders. Order waits for each new slot, so the count has changed before the next
        // turn.
        while (!queue.IsFull)
            Order(queue.Slots.Count % 2, queue);

        Click(All<ProduceSpellSlotView>()[0]);
        Photograph("academy");
        Assert.Equal([1, 1, 1], queue.Slots.Select(slot => slot.Amount));
        Assert.False(All<HighlightedProductionSlotView>()[0].ProduceButton.IsButtonActive);
        Mayor.Get<CloseAllDialogsCommand>().Execute();
        Host.RunFor(1);
        // The click on a spell may have left a tooltip behind, and closing the windows has to
        // remove that as well.
        Assert.Empty(All<BrixTooltipComponent>());
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void A_refused_order_leaves_the_tab_usable()
    {
        var queue = OpenEmptied(CityEntityType.BARRACK, DialogConstants.CityEntityBarrack);
        Mayor.Faults.Refuse(
            "CityProductionService.startProductions", new SoftGameExceptionVO { title = "No", message = "Not now." });

        // Clicked by hand because Order would wait for a new slot, and a refused order never
        // brings one.
        Click(All<TrainUnitsSlotView>()[0]);
        Player.Click("produceButton");
        Player.Until(() => Player.Reads("Not now."));
        Host.RunFor(1);
        Mayor.Get<CloseCurrentDialogCommand>().Execute();
        Player.See(DialogConstants.CityEntityBarrack);

        // This is the real check: Order returns only if a slot arrives, the queue has stopped
        // updating and no spinner blocks the window.
        Order(0, queue);
    }

    [Fact]
    public void The_army_tab_lists_the_squads_and_explains_a_unit()
    {
        OpenEmptied(CityEntityType.BARRACK, DialogConstants.CityEntityBarrack);
        Player.ClickTab("Army");
        Photograph("army");
        var rows = All<RecruitUnitRowView>().ConvertAll(row => row.Node.GetAllInChildren<UnitSlotView>().ToList());
        Assert.Equal(
            [
                ["Militia", "Huntress", "Hedge Wizard", "Shield Knight", "Crossbowman"],
                ["Sellsword", "Caravan Archer", "Orc Shaman", "Ironbelly", "Dwarven Marksman"],
                ["Bellflower Fencer", "Acorn Archer", "Dew Enchantress", "Toadstool Guard", "Sunflower Sniper"],
            ],
            rows.Select(row => row.Select(slot => Label(slot.Node, "headline"))));

        // The third unit of the first row is the Hedge Wizard, whose popup has to show the two
        // classes expected below.
        Click(rows[0][2]);

        Player.See(DialogConstants.UnitInfoPopup);
        Photograph("unit");
        Assert.Equal(["Mage", "Heavy Melee"], All<UnitClassView>().Select(view => Label(view.Node, "label")));
    }

    [Fact]
    public void A_sold_armory_takes_its_share_out_of_the_next_batch()
    {
        var armories = Mayor.Get<IArmoryBonusDataProvider>();
        var armory = Mayor.City.GetEntitiesOfType(CityEntityType.ARMORY).First(each => !each.IsInConstructionOrUpgrading());
        // Each armory level adds 6 to the training size, which the check after the sale builds on.
        Assert.Equal(6 * armories.GetCombinedArmoryLevels(), armories.GetArmoryTrainingSizeIncrease());

        Mayor.Get<CityRemoveBuildingCommand>().Execute(armory, true);
        var queue = OpenEmptied(CityEntityType.BARRACK, DialogConstants.CityEntityBarrack);
        Order(0, queue);

        var basic = Mayor.Get<IUnitsTrainingModelDataProvider>().BarracksTrainingSize;
        // The sold armory no longer counts, so the batch is the basic size plus 6 for each active
        // level of the armory that is left.
        Assert.Equal(basic + 6 * Mayor.First(CityEntityType.ARMORY).ActiveLevel(), queue.Slots[0].Amount);
    }

    [Fact]
    public void What_a_full_store_has_no_room_for_waits_in_the_portal_until_it_is_discarded()
    {
        var (copper, granite) = (
            ResourceType.GetResourceTypeForString("copper")!, ResourceType.GetResourceTypeForString("granite")!);
        var portal = Mayor.City.GetEntitiesOfType(CityEntityType.PORTAL)
            .First(each => each.CityEntityConfig.BaseEntityName.EndsWith("DwarfPortal"));
        foreach (var product in portal.CityEntityConfig.Production.Products)
        {
            Mayor.Get<CityProductionStartProductionCommand>()
                .Execute(portal, product.OptionId, product.RevenueResource!.Value, null);
            Mayor.AwaitAnswers();
        }

        var (had, room) = (Mayor.Has(granite), 5);
        // Fills the copper store to 495 of 500, which leaves room for just 5 of the coming yield.
        Grant(copper, 500 - room - Mayor.Has(copper));
        Mayor.Wait(12 * 3600);
        Mayor.CloseGreetings();
        // Keeps the amounts from before the collection, since the portal's own stock is reduced by
        // it and both remainders are measured against these.
        var ready = new ResourceCollection(portal.QueueCollectableResources);
        Mayor.Collect(portal);
        Host.RunFor(1);
        Assert.Equal((500, had + ready.GetValueFor(granite)), (Mayor.Has(copper), Mayor.Has(granite)));
        // Copper keeps what exceeded the room of 5, while granite had space enough and is handed
        // over completely.
        Assert.Equal(
            (ready.GetValueFor(copper) - room, 0),
            (portal.QueueCollectableResources.GetValueFor(copper), portal.QueueCollectableResources.GetValueFor(granite)));

        Mayor.Client.Find<CityMapView>().ExecuteSelectBehavior(portal);
        Player.See(DialogConstants.FullStoragePopup);
        Player.Click("discardProductionButton");
        AwaitNoWindow();
        Mayor.AwaitAnswers();
        Assert.True(portal.QueueCollectableResources.IsEmpty());
        // Discarding empties the portal without adding to the store, so copper stays at its limit.
        Assert.Equal(500, Mayor.Has(copper));
        Assert.Empty(Mayor.Client.Problems);
    }

    private IProductionQueue OpenEmptied(CityEntityType type, DialogBase window)
    {
        // Two days are meant to outlast the orders that the starting city already has in training.
        // Their units are collected below, before the window opens.
        Mayor.Wait(2 * 86_400);
        var building = Mayor.First(type);
        Mayor.Get<RefreshCityCommand>().Execute();
        Host.RunFor(1);
        if (building.CanCollect())
            Mayor.Collect(building);
        Select(building, window);
        // The pattern doesn't match null either, so this also waits for a queue that hasn't
        // arrived yet. That is why the line below may rule null out.
        Player.Until(() => Mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(building) is { Slots.Count: 0 });
        return Mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(building)!;
    }

    /// <summary>
    /// Orders the product at the given place, counted from zero, and returns once the window is
    /// ready for the next click. The queue needs a free slot, because the wait is for exactly one
    /// more.
    /// </summary>
    private void Order(int product, IProductionQueue queue)
    {
        var before = queue.Slots.Count;
        Click(All<BaseProductionSlotView>()[product]);
        Player.Click("produceButton");
        Player.Until(() => queue.Slots.Count == before + 1 && !queue.IsUpdating && All<BlockingSpinner>().Count == 0);
    }

    /// <summary>
    /// Only clicks the button at that place, counted from zero. The caller has to wait for the
    /// queue to change.
    /// </summary>
    private void Cancel(int place) => Click(All<QueueSlotView>()[place].Node.GetInChildren<SimpleButtonComponent>()!);
}
