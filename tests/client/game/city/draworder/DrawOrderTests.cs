using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.DrawOrder;

namespace Tessary.Client.Tests.Game;

public sealed class DrawOrderTests : CityTest
{
    private static readonly View Low = new(new Vector2(4, 3)), Tall = new(new Vector2(4, 12));

    private readonly TopologicalDrawOrderHelper order = new();

    [Fact]
    public void A_building_is_drawn_after_those_it_hides_whatever_their_shape()
    {
        var (hut, wall) = (Define("Hut"), Define("Wall", with: vo => (vo.width, vo.length) = (1, 9)));
        ICityEntity[] backToFront = [Build(hut, 0, 6), Build(wall, 2, 0), Build(hut, 3, 0)];
        foreach (var entity in Enumerable.Reverse(backToFront))
            order.AddOrUpdateEntity(entity, Low);

        Assert.Equal([0, 1, 2], Sorted(backToFront));
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void Buildings_that_do_not_meet_keep_their_order_until_one_grows_or_moves()
    {
        var hut = Define("Hut");
        var (front, back) = (Build(hut, 8, 8), Build(hut));
        order.AddOrUpdateEntity(front, Low);
        order.AddOrUpdateEntity(back, Low);
        Assert.Equal([0, 1], Sorted(front, back));

        order.AddOrUpdateEntity(front, Low);
        Assert.False(order.IsDirty);
        order.AddOrUpdateEntity(front, Tall);
        Assert.Equal([1, 0], Sorted(front, back));

        back.UpdatePosition(new(10, 8));
        order.AddOrUpdateEntity(back, Low);
        Assert.Equal([0, 1], Sorted(front, back));
    }

    [Fact]
    public void Asking_too_early_and_cycles_are_reported_and_plots_are_never_sorted()
    {
        var (sorter, hut) = (new TopologicalSorter(), Define("Hut"));
        foreach (var (x, y, width, length) in new[] { (0, 1, 2, 2), (2, 0, 1, 2), (-2, 2, 5, 2) })
            sorter.AddIsometricEntity(new IsometricEntity(Build(hut), x, y, width, length, 9));
        sorter.GetOrderForEntity(Entities.CityEntities[0]);
        sorter.Sort();
        Assert.Equal(["TopologicalSorterGetOrderWhileDirty", "TopologicalSorterFoundCycle"], Client.Tracker.ErrorNames);

        order.AddOrUpdateEntity(Build(Define("Plot", "tileset_victory")), Low);
        Assert.False(order.IsDirty);
    }

    [Fact]
    public void The_rotating_buffer_tells_equal_keys_apart()
    {
        var (helper, hut) = (new GridPositionBasedDrawOrderHelper(), Build(Define("Hut"), 3, 5));

        Assert.Equal((242 * 32778, 242 * 32778 + 2), (helper.GetDrawOrderForEntity(hut), helper.GetDrawOrderForEntity(hut)));
    }

    private int[] Sorted(params ICityEntity[] entities)
    {
        order.Sort();
        return Array.ConvertAll(entities, order.GetDrawOrderForEntity);
    }

    private sealed record View(Vector2 SpriteSize) : IDrawnEntityView;
}
