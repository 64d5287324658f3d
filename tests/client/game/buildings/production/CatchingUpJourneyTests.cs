/*
 * Lets the world run ahead of the client and then checks that the client catches up within the
 * same session. Each test passes world time with Wait and then uses RunUntil to pump the client
 * until its state matches, so the assertions after it look at a client that has caught up.
 */
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>What the world finishes while nobody looks has to reach the client without a new login.</summary>
public sealed class CatchingUpJourneyTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_home_that_was_finished_and_filled_its_purse_during_a_long_absence_is_shown_so(bool areRepliesLost)
    {
        using var mayor = new Mayor();
        var house = mayor.Place("R_Humans_Residential_1", 15, 11);
        mayor.AwaitAnswers();
        if (areRepliesLost)
        {
            mayor.Faults.DropReply("CityMapService.update");
            mayor.Faults.DropReply("CityResourcesService.getResources");
        }

        // These 10800 seconds have to cover the construction of the house placed above as well as
        // its first production, because the expected state is a finished one.
        mayor.Wait(3 * 3600);

        mayor.Client.RunUntil(() => house.State == CityEntityState.PRODUCTION_FINISHED);
        Assert.True(house.CanCollect());
    }

    [Fact]
    public void The_training_size_follows_the_armories_and_is_what_the_barracks_accept()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var training = mayor.Get<IUnitsTrainingModelDataProvider>();
        var armory = mayor.City.GetEntitiesOfType(CityEntityType.ARMORY).Single(each => each.IsInConstructionOrUpgrading());
        var (barracks, before) = (mayor.City.GetBarracks()!, training.FullTrainingSize);

        mayor.Wait(armory.GetRemainingTimeUntilStateTransition() + 1);
        // One finished upgrade adds one armory level, which is worth 6 units of training size.
        mayor.Client.RunUntil(() => training.FullTrainingSize == before + 6);

        mayor.Get<CityProductionStartProductionCommand>().Execute(barracks, 1, before + 6, null);
        mayor.AwaitAnswers();
        // The new order joins the end of the queue, so the last slot is the one to compare,
        // whatever was in training before.
        Assert.Equal(before + 6, mayor.Get<IProductionQueueDataProvider>().GetProductionQueue(barracks)!.Slots[^1].Amount);
        Assert.Empty(mayor.Client.Problems);
    }
}
