using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Tests.Game;

public sealed class StreetModelTests : CityTest
{
    private readonly List<string> heard = [];
    private readonly ICityEntityConfig trail, rail;

    public StreetModelTests()
    {
        (trail, rail) = (Define("Trail", "street"), Define("Rail", "street"));
        Inner<ConnectionStrategyConfigModel>()
            .SetConnectionStrategies([new(new ConnectionStrategyVO { id = "dwarfs", connectors = [rail.Id] })]);
        Client.Get<OwnStreetsChangedSignal>().Listen(streets => heard.Add(Cells(streets)));
        Client.Get<ScheduledStreetRemovedSignal>().Listen(street => heard.Add($"removed {street.Position}"));
    }

    private OwnStreetModel Placed => Inner<OwnStreetModel>();

    private ScheduledStreetsModel Planned => Inner<ScheduledStreetsModel>();

    private IOwnStreetDataProvider Streets => Client.Get<IOwnStreetDataProvider>();

    [Fact]
    public void A_street_joins_placed_and_planned_neighbours_of_its_own_strategy()
    {
        Lay(trail, 5, 4);
        Lay(rail, 4, 5);
        Lay(trail, 7, 5);
        var middle = Lay(trail, 5, 5);
        Assert.Equal(("5,5 4,5 5,4", 1), (heard[^1], Streets.GetSpriteIndex(middle)));

        Planned.ScheduledStreet(new FakeCityEntity(trail, new(6, 5)));
        Planned.ScheduledStreet(new FakeCityEntity(trail, new(4, 5)));
        Assert.Equal(1 + 2 + 8, Streets.GetSpriteIndex(middle));
        Assert.Same(trail, Streets.GetAnyStreetAtPosition(new(4, 5))!.CityEntityConfig);
        Assert.Same(rail, Streets.GetPlacedStreetAtPosition(new(4, 5))!.CityEntityConfig);
    }

    [Fact]
    public void Plans_are_taken_back_one_by_one_or_all_together_and_do_not_outlive_the_session()
    {
        foreach (var x in (int[])[1, 2, 3])
            Planned.ScheduledStreet(new FakeCityEntity(trail, new(x, 0)));
        Planned.RevertLastStreet();
        Assert.Equal(
            (new(2, 0), new(1, 0)), (Streets.GetCurrentScheduledStreetPosition(), Streets.GetPreviousScheduledStreetPosition()));

        Planned.RevertAllStreets();
        Planned.RevertLastStreet();
        Assert.Equal(["removed 3,0", "removed 1,0", "removed 2,0"], heard);

        Planned.ScheduledStreet(new FakeCityEntity(trail, new(1, 1)));
        LogOut();
        Assert.False(Streets.GetCurrentScheduledStreetPosition().IsSet);
    }

    [Fact]
    public void A_street_that_another_is_dragged_over_comes_back()
    {
        var (dragged, covered) = (Lay(trail, 0, 0), Lay(rail, 1, 0));
        foreach (var x in (int[])[1, 2])
        {
            dragged.UpdatePosition(new(x, 0));
            Placed.UpdateStreet(dragged);
            Assert.Same(x == 1 ? dragged : covered, Streets.GetPlacedStreetAtPosition(new(1, 0)));
            Assert.Equal(x, Streets.GetStreetCount());
        }
    }

    [Fact]
    public void A_walker_turns_back_only_at_a_dead_end()
    {
        var walk = new InhabitantsStreetsProvider(Streets);
        Assert.Null(walk.GetRandomStreet());
        foreach (var x in (int[])[0, 1, 2])
            Lay(trail, x, 0);
        Lay(rail, 1, 1);

        List<IStreetGridData> path = [.. Streets.GetPlacedStreets().Take(2)];
        while (path.Count < 9)
            path.Add(walk.GetNextStreet(path[^1], path[^2])!);

        Assert.Equal([0, 1, 2, 1, 0, 1, 2, 1, 0], path.Select(tile => tile.Position.X));
    }

    private static string Cells(List<ICityEntity> streets) => string.Join(' ', streets.Select(street => street.Position));

    private ICityEntity Lay(ICityEntityConfig config, int x, int y)
    {
        var street = Build(config, x, y);
        Placed.UpdateStreet(street);
        return street;
    }
}
