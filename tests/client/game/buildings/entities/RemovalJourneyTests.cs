/*
 * Plays removals through a whole client and a simulated world, in the gap between what the client
 * shows at once and what the world answers. A test holds an answer back or changes the world
 * behind the client's back, runs a command, and then lets the answers arrive. Most then check that
 * one entity or none is left and that client and world agree.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>What leaves the city before the world agrees is there once or not at all.</summary>
public sealed class RemovalJourneyTests
{
    [Fact]
    public void Late_news_of_a_sold_site_says_nothing_of_the_one_that_took_its_place()
    {
        using var mayor = new Mayor();
        var sold = mayor.Place("R_Humans_Residential_1", 15, 11);
        mayor.AwaitAnswers();
        var news = mayor.Faults.Hold("CityMapService.update");
        mayor.Get<RefreshCityCommand>().Execute();
        // The refresh must be on its way before the sale, or its answer would not be late news
        // about the sold site.
        mayor.Client.RunUntil(() => news.Reached.IsCompleted);

        mayor.Get<CityRemoveBuildingCommand>().Execute(sold, true);
        var next = mayor.Place("R_Humans_Residential_1", 15, 11);
        news.Release();
        mayor.AwaitAnswers();

        // Comparing by cell catches both faults: the sold house coming back beside the new one,
        // and the new one being lost.
        Assert.Equal([next], mayor.Entities.Where(entity => entity.Position == next.Position));
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_building_that_is_sold_while_its_order_is_unanswered_does_not_come_back()
    {
        using var mayor = new Mayor();
        var workshop = mayor.First(CityEntityType.WORKSHOP);
        // One second beyond the remaining time, since a state changes only after its due second.
        // Collecting then frees the workshop for a new order.
        mayor.Wait(workshop.GetRemainingTimeUntilStateTransition() + 1);
        mayor.Collect(workshop);
        var answer = mayor.Faults.Hold("CityProductionService.startProductions");
        mayor.Get<CityProductionStartProductionCommand>().Execute(workshop, 1);
        mayor.Client.RunUntil(() => answer.Reached.IsCompleted);

        mayor.Get<CityRemoveBuildingCommand>().Execute(workshop, true);
        answer.Release();
        // Interaction is freed when the order's answer has been handled. The extra run after it
        // gives a wrongly restored building time to get a view.
        mayor.Client.RunUntil(() => !workshop.IsInteractionDisabled);
        mayor.Client.Host.RunFor(1);

        Assert.Null(mayor.Client.Find<CityMapView>().GetView(workshop));
    }

    [Fact]
    public void A_building_that_was_sold_in_another_window_keeps_no_builder_busy()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (house, builders) = (mayor.First(CityEntityType.RESIDENTIAL), mayor.Get<IWorkersDataProvider>());
        var free = builders.GetFreeWorkers();
        // The sale happens in the world only, so the client still shows the house and accepts the
        // upgrade.
        mayor.Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => Construction.Sell(turn.City, house.Id));

        mayor.Get<CityUpgradeBuildingCommand>().Execute(house);
        // The upgrade takes a builder at once, before any answer; the world's refusal must give
        // that builder back along with removing the house.
        Assert.Equal(free - 1, builders.GetFreeWorkers());
        mayor.Client.RunUntil(() => !mayor.Entities.Contains(house));

        Assert.Equal(free, builders.GetFreeWorkers());
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_building_whose_teleport_is_refused_stands_there_once()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var spell = mayor.Get<ISpellsModelDataProvider>().GetSpellById("spell_teleport_1")!;
        var house = mayor.First(CityEntityType.RESIDENTIAL);
        // Takes every teleport spell away in the world, so that the cast below is refused.
        mayor.Client.World.Grant(
            mayor.Get<IOwnPlayerModelDataProvider>().Id, ResourceType.TELEPORT_SPELL.GetName(),
            -mayor.Has(ResourceType.TELEPORT_SPELL));

        mayor.Get<CastSpellOnBuildingCommand>().Execute(spell, house);
        // The house leaves the city as soon as the spell is cast and comes back only through the
        // refusal.
        Assert.DoesNotContain(house, mayor.Entities);
        mayor.Client.RunUntil(() => mayor.Entities.Contains(house));
        // Running on lets later news arrive, which could add the house a second time.
        mayor.Client.Host.RunFor(2);

        Assert.Equal([house], mayor.Entities.Where(entity => entity.Id == house.Id));
        mayor.ExpectTheWorldToAgree();
    }
}
