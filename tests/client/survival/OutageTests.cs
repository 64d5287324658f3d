/*
 * Checks that neither an outage nor a changed date costs the player a building or a production.
 * Both tests drive a Mayor through commands and let time pass on its host, then judge by what the
 * city holds, after a restart where the case asks for one.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Survival;

/// <summary>What an evening on a poor connection, or on a computer whose clock is put right, must not cost.</summary>
public sealed class OutageTests
{
    /// <summary>
    /// Selling and building both happen while the world is dead, which lasts the given seconds in
    /// all: 0.4 between the two and the rest after.
    /// </summary>
    [Theory]
    [InlineData(3.5), InlineData(5.5)]
    public void A_building_put_where_another_was_sold_stays_however_long_the_world_was_away(double seconds)
    {
        using var mayor = new Mayor(keepsWorld: true);
        mayor.CloseGreetings();
        var old = mayor.First(CityEntityType.RESIDENTIAL);
        var (id, place) = (old.Id, old.Position);

        mayor.Client.KillWorld();
        mayor.Get<CityRemoveBuildingCommand>().Execute(old, true);
        mayor.Client.Host.RunFor(0.4);
        mayor.Place("R_Humans_Residential_1", place.X, place.Y);
        mayor.Client.Host.RunFor(seconds - 0.4);
        mayor.Client.ReviveWorld();
        mayor.Client.Host.RunFor(25);

        mayor.Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        // Single fails if the place is empty or held twice, and the id shows that it is not the
        // old building come back.
        Assert.NotEqual(id, Assert.Single(mayor.Entities, entity => entity.Position.Equals(place)).Id);
    }

    [Theory]
    [InlineData(-2, false), InlineData(-2, true), InlineData(-100_000, false), InlineData(-100_000, true), InlineData(100, true)]
    public void A_workshop_takes_its_time_whatever_becomes_of_the_date(int hours, bool restarts)
    {
        using var mayor = new Mayor();
        var workshop = mayor.First(CityEntityType.WORKSHOP);
        mayor.Wait(workshop.GetRemainingTimeUntilStateTransition() + 1);
        mayor.Collect(workshop);
        // With 100 the work starts under a date that is ahead and is then put right; negative
        // cases only go back. 100,000 hours are more than eleven years.
        if (hours > 0)
            mayor.Client.Host.Clock.ShiftDate(TimeSpan.FromHours(hours));
        mayor.Client.Host.RunFor(1);
        mayor.Get<CityProductionStartProductionCommand>().Execute(workshop, 1);
        mayor.AwaitAnswers();

        mayor.Client.Host.Clock.ShiftDate(TimeSpan.FromHours(-Math.Abs(hours)));
        mayor.Client.Host.RunFor(2);
        if (restarts)
        {
            mayor.Client.Restart();
            mayor.Player.Reach(GameStateId.City);
            // The restarted client has entities of its own, so the old reference would no longer
            // tell its state.
            workshop = mayor.First(CityEntityType.WORKSHOP);
        }

        Assert.InRange(workshop.GetRemainingTimeUntilStateTransition(), 200, 300);
        // Just longer than the most that may be left.
        mayor.Wait(301);
        var had = mayor.Has(ResourceType.SUPPLIES);
        mayor.Collect(workshop);
        mayor.AwaitAnswers();
        Assert.True(mayor.Has(ResourceType.SUPPLIES) > had);
        Assert.Empty(mayor.Client.Problems);
    }
}
