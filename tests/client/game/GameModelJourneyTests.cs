/*
 * Compares what the client's models predict with what happens when the commands run against the
 * world. Each test reads its expectation from the models first, then executes a command, runs the
 * client until the answer has arrived, and reads the models again. The mayor supplies the city and
 * the services and moves time forward.
 */
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;
using Tessary.Client.Game.Shop.Premium;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>What the models work out must be what the real world then does.</summary>
public sealed class GameModelJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_login_fills_the_models()
    {
        var relics = mayor.Get<IRelicBoostsProvider>().GetBoosts();
        // The name comes from the academy's own first product, so that the spell looked up below
        // is one this city can make.
        var spell =
            mayor.Get<IProductionQueueDataProvider>().GetProducts(mayor.City.GetAcademy()!)[0].RevenueResource!.Type.GetName();

        // Three boosts for each of the orders 1 to 3, already sorted.
        Assert.Equal([1, 1, 1, 2, 2, 2, 3, 3, 3], relics.Select(boost => boost.Order));
        Assert.All(relics, boost => Assert.True(boost.BoostPercentage > 0));
        Assert.True(mayor.Get<IWorkersDataProvider>().GetMaxWorkers() > 1);
        Assert.Equal(mayor.Has(ResourceType.CULTURE), mayor.Get<ICultureModelDataProvider>().AvailableCulture);
        Assert.True(mayor.Get<IKnowledgePointDataProvider>().GetKnowledgePointCap() > 0);
        Assert.Equal(14, mayor.Get<IPremiumCostsCalculator>().GetInstantFinishConstructionCosts(3600));
        Assert.StartsWith("+", mayor.Get<IEffectsModelDataProvider>()
            .GetFormattedEffectValue(mayor.Get<ISpellsModelDataProvider>().GetSpellById(spell)!));
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void Troops_take_as_long_as_the_tooltip_says_and_join_the_army()
    {
        var barracks = mayor.City.GetBarracks()!;
        var (queues, army) = (mayor.Get<IProductionQueueDataProvider>(), mayor.Get<IArmyModelGetters>());
        var product = queues.GetProducts(barracks)[0];
        var unit = army.GetTopUnitConfigByBaseType(product.RevenueResource!.Type.GetName())!;
        // Holds the amount and the time shown to the player. The amount is what gets ordered, the
        // time is what the queue is measured against.
        var order = mayor.Get<IQueueProductionSlotTooltipParameterFactory>()
            .CreateQueueProductionSlotTooltipParameter(unit, barracks.CityEntityConfig);
        var before = Troops();

        mayor.Get<CityProductionStartProductionCommand>().Execute(barracks, product.OptionId, order.Amount!.Value, null);
        // The queue has to be producing and no longer updating before its slots are read.
        mayor.Client.RunUntil(() => queues.GetProductionQueue(barracks) is { IsProducing: true, IsUpdating: false });
        var slot = queues.GetProductionQueue(barracks)!.Slots[^1];
        Assert.Equal((unit, order.Time), (queues.GetUnitForQueueSlot(slot), queues.GetUnitProductionTimeForSlot(slot)));
        // Some time may pass between the start and this reading, so up to 2 less is accepted.
        Assert.InRange(slot.InitialRemainingTime, order.Time - 2, order.Time);

        // Copied before time moves on, because the queue changes as slots finish. The sum covers
        // the whole queue, not just the order made here.
        var orders = queues.GetProductionQueue(barracks)!.Slots.ToList();
        var ordered = orders.Sum(each => each.Amount);
        // Waits for the slots one after another, each with 1 extra so that its end has surely
        // passed.
        orders.ForEach(each => mayor.Wait(each.InitialRemainingTime + 1));
        Assert.False(queues.IsProductionRunning(barracks));
        // The troops are counted after collecting, not when production ends.
        mayor.Collect(barracks);
        Assert.Equal(before + ordered, Troops());
        Assert.Empty(mayor.Client.Problems);

        int Troops() => army.SquadIterator.Sum(squad => squad.UnitsNum);
    }

    [Fact]
    public void A_knowledge_point_costs_what_its_package_said_and_the_next_costs_more()
    {
        var products = mayor.Get<IKnowledgePointProductModelDataProvider>();
        var (package, points, money) =
            (products.GetAllProducts()[0], mayor.Has(ResourceType.KNOWLEDGE_POINTS), mayor.Has(ResourceType.MONEY));
        // Kept before the purchase, because afterwards the same package reports the higher cost,
        // as the last comparisons show.
        var price = package.GetTotalCosts().GetValueFor(ResourceType.MONEY);

        mayor.Get<PurchaseKpProductCommand>().Execute(package);
        // The money is gone as soon as the command returns, whereas the new point is checked once
        // the product list has been renewed.
        Assert.Equal(money - price, mayor.Has(ResourceType.MONEY));
        mayor.Client.RunUntil(() => products.GetAllProducts()[0] != package);

        Assert.Equal(points + 1, mayor.Has(ResourceType.KNOWLEDGE_POINTS));
        Assert.Equal(package.GetTotalCosts(), products.GetAllProducts()[0].GetTotalCosts());
        Assert.True(package.GetTotalCosts().GetValueFor(ResourceType.MONEY) > price);
        // Finally the client's own figures are compared with those of the world.
        mayor.ExpectTheWorldToAgree();
    }
}
