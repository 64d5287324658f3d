/*
 * Replaces a trail by a cobbled street in the advanced world, from the mode signal to the server's
 * answer.
 */
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class StreetReplacementJourneyTests
{
    private const string Trail = "S_Humans_Trail";

    [Fact]
    public void A_better_street_is_drawn_over_a_trail_and_takes_its_place()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var streets = mayor.Get<IOwnStreetDataProvider>();
        var trail = streets.GetPlacedStreets().First(street => street.Entity.ConfigId == Trail).Entity;
        var count = streets.GetStreetCount();
        // The trail passed with the signal marks the cell to build on, so accept can follow
        // without any drawing.
        mayor.Get<CityChangeModeSignal.Trigger>().Fire(CityActionState.PLACE_STREET, trail, mayor.Config("S_Humans_Cobbled"));
        mayor.Player.Click("buttonAccept");
        // The id turns positive once the server has answered. The unchanged count then shows that
        // the street was exchanged and not added.
        mayor.Client.RunUntil(() => streets.GetPlacedStreetAtPosition(trail.Position)!.Id > 0);

        Assert.Equal("S_Humans_Cobbled", mayor.City.GetEntityAtGridPosition(trail.Position)!.ConfigId);
        Assert.Equal(count, streets.GetStreetCount());
        mayor.ExpectTheWorldToAgree();
    }
}
