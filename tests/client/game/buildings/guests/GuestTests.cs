/*
 * Plays the guest portal through the real window and against a simulated world: ordering,
 * cancelling, paying with diamonds and collecting. Each test opens a Visit, whose Mayor runs
 * commands and reads stocks and whose Player clicks and looks at the screen. Portal finds the
 * building and Choose clicks a product in its open window. Commands and clicks are answered later,
 * so stocks and queues are read only after waiting.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

/// <summary>The portal of guests, and the settlement that pays for what comes through it.</summary>
public sealed class GuestTests
{
    private static readonly ResourceType Copper = ResourceType.GetResourceTypeForString("copper")!;
    private static readonly ResourceType Ore = ResourceType.GetResourceTypeForString("ore")!;

    [Fact]
    public void A_portal_takes_an_order_for_what_the_settlement_has_made_and_returns_it_when_that_is_cancelled()
    {
        using var visit = new Visit();
        var (mayor, player) = (visit.Mayor, visit.Player);
        var portal = Portal(visit);
        var ore = mayor.Has(Ore);

        visit.Open(portal);
        Assert.Equal(["Production", "Overview", "Upgrade"], visit.Tabs);
        // The portal's queue may be missing at first, so nothing is chosen before it is there.
        player.Until(() => mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(portal) is not null);
        Choose(visit, 0);
        visit.Photograph("portal-chosen");
        player.Click("produceButton");
        mayor.AwaitAnswers();
        var queue = mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(portal)!;
        // The first product brings 20 and costs 12 ore, taken when the order is placed. Cancelling
        // slot 0 below must give back all 12.
        Assert.Equal((20, ore - 12), (queue.ActiveSlot!.Amount, mayor.Has(Ore)));
        visit.Photograph("portal-producing");

        mayor.Get<CityProductionCancelProductionCommand>().Execute(portal, 0);
        mayor.AwaitAnswers();
        Assert.Equal(ore, mayor.Has(Ore));

        visit.ClickTab("Overview");
        Assert.True(player.Reads("Settlement Production:"));
        visit.Photograph("portal-overview");
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void What_was_chosen_for_diamonds_stays_chosen_until_it_is_paid_for()
    {
        using var visit = new Visit();
        var (mayor, player) = (visit.Mayor, visit.Player);
        var portal = Portal(visit);
        // Without supplies the order can only be paid for with diamonds, and without diamonds the
        // accepted question leads to the shop instead of to an order.
        mayor.Grant(ResourceType.SUPPLIES, -mayor.Has(ResourceType.SUPPLIES));
        mayor.Grant(ResourceType.PREMIUM, -mayor.Has(ResourceType.PREMIUM));
        visit.Open(portal);
        player.Until(() => mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(portal) is not null);
        Choose(visit, 0);

        player.Click("premiumButton");
        visit.Photograph("portal-question");
        // Declining must leave the product chosen, since the button is clicked again without a new
        // choice.
        player.Click("cancel");
        player.Click("premiumButton");
        player.Click("accept");
        player.See(DialogConstants.ShopWindow);
        mayor.Client.Host.RunFor(1);
        visit.Photograph("portal-shop");
        // The tooltip is hidden while the shop covers the window and has to return once Escape has
        // closed the shop.
        Assert.False(mayor.Client.Find<BrixTooltipComponent>().Canvas.Enabled);
        player.Press(Key.Escape);
        mayor.Grant(ResourceType.PREMIUM, 1000);
        visit.Photograph("portal-back");
        Assert.True(mayor.Client.Find<BrixTooltipComponent>().Canvas.Enabled);
        // The purchase uses the choice made before the detour through the shop; Choose is not
        // called again.
        visit.Buy("premiumButton");

        player.Until(() => mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(portal)!.ActiveSlot is not null);
        Assert.False(player.Shows("premiumButton"));
    }

    [Fact]
    public void What_came_through_the_portal_is_collected_whole()
    {
        using var visit = new Visit();
        var mayor = visit.Mayor;
        var (portal, copper) = (Portal(visit), mayor.Has(Copper));
        // Orders directly by command, with 20 as the amount that must arrive in the stock in full.
        mayor.Get<CityProductionStartProductionCommand>().Execute(portal, 1, 20, null);
        mayor.AwaitAnswers();
        mayor.Wait(3 * 3600);
        // The finished production has to be settled with the world before it can be collected,
        // hence a wait for answers on both sides of Collect.
        mayor.AwaitAnswers();
        mayor.Collect(portal);
        mayor.AwaitAnswers();
        Assert.Equal(copper + 20, mayor.Has(Copper));
    }

    private static ICityEntity Portal(Visit visit) =>
        visit.Find(CityEntityType.PORTAL, each => each.CityEntityConfig.BaseEntityName.EndsWith("DwarfPortal"));

    /// <summary>
    /// The index counts from zero through the slots of the production row. The portal's window must
    /// be open and its queue present, or there is no row or slot to click.
    /// </summary>
    private static void Choose(Visit visit, int product) => visit.Mayor.Client.Host.Click(
        visit.Mayor.Client.Find<ProductionRowView>().Node.GetAllInChildren<BaseProductionSlotView>()
            .ElementAt(product).ProductButton.Node);
}
