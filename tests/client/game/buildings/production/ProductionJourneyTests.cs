/*
 * Drives productions from start to collection against a simulated world, without opening a window.
 * Commands change the client's city at once, AwaitAnswers lets the world reply, and only then are
 * states, stocks and request counts compared. Starting, collecting, cancelling, hurrying and
 * discarding are covered for workshops, and collecting and reordering for the barracks. Two tests
 * look at the traffic itself: one at an answer that arrives out of order, one at the number of
 * requests a whole city needs.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class ProductionJourneyTests
{
    [Fact]
    public void A_workshop_finishes_by_itself_is_collected_restarted_cancelled_and_hurried()
    {
        using var mayor = new Mayor();
        var workshop = mayor.First(CityEntityType.WORKSHOP);
        var (start, supplies) = (mayor.Get<CityProductionStartProductionCommand>(), mayor.Has(ResourceType.SUPPLIES));
        Assert.False(mayor.Get<ICityEntityProductionDataProvider>().IsPossibleToCollect(workshop));

        // The extra second puts the clock past the transition, not exactly on it.
        mayor.Wait(workshop.GetRemainingTimeUntilStateTransition() + 1);
        Assert.Equal(CityEntityState.PRODUCTION_FINISHED, workshop.State);
        Assert.True(mayor.Get<ICityEntityProductionDataProvider>().IsPossibleToCollect(workshop));
        var made = workshop.GetRevenueResource()!.Value;
        mayor.Collect(workshop);
        Assert.Equal(CityEntityState.IDLE, workshop.State);
        // The gain may lie above the plain revenue, up to double it, so the test doesn't depend on
        // the exact bonus of the starting city.
        Assert.InRange(mayor.Has(ResourceType.SUPPLIES) - supplies, made, made * 2);

        start.Execute(workshop, 2);
        // Checked before AwaitAnswers on purpose: the workshop has to show option 2 as soon as the
        // command has run.
        Assert.Equal((CityEntityState.PRODUCING, 2), (workshop.State, workshop.CurrentProduct?.OptionId));
        mayor.AwaitAnswers();
        mayor.Get<CityProductionCancelProductionCommand>().Execute(workshop, 0);
        mayor.AwaitAnswers();
        Assert.Equal(CityEntityState.IDLE, workshop.State);

        var diamonds = mayor.Has(ResourceType.PREMIUM);
        start.Execute(workshop, 3);
        mayor.AwaitAnswers();
        mayor.Get<CityFinishProductionCommand>().Execute(workshop);
        mayor.AwaitAnswers();
        Assert.True(workshop.CanCollect());
        // Only a decrease is asserted, so the price of hurrying may change without breaking the
        // test.
        Assert.True(mayor.Has(ResourceType.PREMIUM) < diamonds);

        mayor.Get<CityProductionDiscardProductionCommand>().Execute(workshop);
        mayor.AwaitAnswers();
        Assert.Equal(CityEntityState.IDLE, workshop.State);
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void The_barracks_hand_over_their_recruits_and_take_a_new_order()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var barracks = mayor.City.GetBarracks()!;
        Assert.False(barracks.CanCollect());

        mayor.Wait(barracks.GetRemainingTimeUntilStateTransition() + 1);
        Assert.True(barracks.CanCollect());
        mayor.Collect(barracks);
        // Both values matter here: an idle building that could still be collected would hand out
        // its recruits twice.
        Assert.Equal((CityEntityState.IDLE, false), (barracks.State, barracks.CanCollect()));

        mayor.Get<CityProductionStartProductionCommand>().Execute(barracks, 1, 2, null);
        mayor.AwaitAnswers();
        Assert.True(barracks.IsProducing());
        Assert.Empty(mayor.Client.Problems);
    }

    [Fact]
    public void An_answer_that_comes_late_does_not_bring_back_the_stock_of_its_time()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        // ToArray fixes the two houses now. A lazy query would be evaluated again after the first
        // pickup and yield other houses.
        var houses = mayor.City.GetEntitiesOfType(CityEntityType.RESIDENTIAL).Where(entity => entity.CanCollect()).Take(2)
            .ToArray();
        var answer = mayor.Faults.Hold("CityProductionService.pickupProduction");
        Collect(houses[0]);
        // The first pickup must have reached the world before the second is sent, so that the held
        // answer describes the older stock.
        mayor.Client.RunUntil(() => answer.Reached.IsCompleted);
        Collect(houses[1]);
        // The second house is usable again once its own answer is in, which makes the held answer
        // the last to arrive.
        mayor.Client.RunUntil(() => !houses[1].IsInteractionDisabled);

        answer.Release();

        mayor.AwaitAnswers();
        mayor.ExpectTheWorldToAgree();

        void Collect(ICityEntity house)
        {
            // Execute only gathers the house for the sweep; the finishing command sends the
            // request. Each call here is therefore a sweep of its own.
            mayor.Get<CityProductionPickupCommand>().Execute(house);
            mayor.Get<CityProductionFinishPickupCommand>().Execute();
        }
    }

    [Fact]
    public void One_sweep_collects_a_large_city_and_one_command_sets_all_its_workshops_to_work()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var workshops = mayor.City.GetEntitiesOfType(CityEntityType.WORKSHOP).FindAll(entity => entity.IsConnected);
        // Waits just until the earliest running workshop is due; the RunUntil below covers
        // whatever the client still needs to notice it.
        mayor.Wait(workshops.Where(entity => entity.IsProducing()).Min(entity => entity.GetRemainingTimeUntilStateTransition()));
        mayor.Client.RunUntil(() => workshops.Exists(entity => entity.CanCollect()));
        // The array keeps the workshops that were ready before the sweep. Evaluated later, the
        // same query would find none of them.
        var ready = workshops.Where(entity => entity.CanCollect()).ToArray();

        mayor.Collect(ready);
        Assert.Equal(1, mayor.Faults.Seen("CityProductionService.pickupProduction"));
        var idle = workshops.FindAll(entity => entity.State == CityEntityState.IDLE);
        // Workshops that stood idle before the sweep may be in the list too, so the test asks only
        // that no collected one is missing from it.
        Assert.Empty(ready.Except(idle));

        // One workshop stands for its kind: the command is given only the first, yet each idle
        // connected workshop has to start option 1, in a single request.
        mayor.Get<CityProductionStartUnifiedProductionCommand>().Execute(ready[0], 1);
        mayor.AwaitAnswers();
        Assert.All(idle, entity => Assert.Equal((true, 1), (entity.IsProducing(), entity.CurrentProduct?.OptionId)));
        Assert.Equal(1, mayor.Faults.Seen("CityProductionService.startProductions"));
        Assert.Empty(mayor.Client.Problems);
    }
}
