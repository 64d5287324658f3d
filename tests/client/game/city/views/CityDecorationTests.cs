using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Tests.Game;

public sealed class CityDecorationTests
{
    private static readonly DecorationLibrary
        High = new() { Sprites = [new() { Id = "fir", Weight = 2 }, new() { Id = "oak" }] },
        Low = new() { Sprites = [new() { Id = "bush" }, new() { Weight = 1 }] };

    [Theory]
    [InlineData(5, 10, true, false)]
    [InlineData(10, 15, true, false)]
    [InlineData(15, 10, false, true)]
    [InlineData(10, 5, false, true)]
    [InlineData(5, 5, false, false)]
    [InlineData(0, 10, false, false)]
    public void Each_locked_block_knows_where_it_touches_the_city(int x, int y, bool isLeft, bool isRight)
    {
        var region = Regions().Single(each => each.Location == new GridPosition(x, y));

        Assert.Equal((false, isLeft, isRight), (
            region.IsTouchingImportantAreaTop, region.IsTouchingImportantAreaTopLeft, region.IsTouchingImportantAreaTopRight));
        Assert.Equal(x == 0, region.IsTouchingBorder);
        Assert.Equal((x, y) != (5, 5), region.IsLow);
    }

    [Fact]
    public void A_city_always_has_the_same_woods_and_no_other_has_them()
    {
        using var host = new HeadlessHost();
        var decorations = new CityDecorations(High, Low);
        var own = decorations.Grow(Regions(), 1000, arePlotsBare: false).ToList();

        Assert.Equal(24, Regions().Count);
        Assert.Equal(own, decorations.Grow(Regions(), 1000, arePlotsBare: false));
        Assert.NotEqual(own, decorations.Grow(Regions(), 1001, arePlotsBare: false));
        Assert.Equal(decorations.Grow(Regions(), 0, false), decorations.Grow(Regions(), 1, false));
        Assert.NotEmpty(decorations.Grow([new(new GridPosition(100, 0), default, false, false, false, false)], 100_000, false));

        var bare = decorations.Grow(Regions(), 1000, arePlotsBare: true).ToList();
        Assert.Subset(own.ToHashSet(), bare.ToHashSet());
        Assert.InRange(bare.Count, 1, own.Count - 1);
    }

    private static List<CityDecorationRegion> Regions()
    {
        var unlocked = Actor.Of<IUnlockedAreasModel>().Answer(
            nameof(IUnlockedAreasModel.IsGridPositionWithinUnlockedAreas),
            arguments => arguments[0] is GridPosition { X: >= 10 and < 15, Y: >= 10 and < 15 });
        var size = Actor.Of<ICityMapSizeModel>().Answer("GetWidth", 25).Answer("GetHeight", 25);
        var plots = Actor.Of<IExpansionModelDataProvider>().Answer(
            "GetExpansionLocations", new List<GridPosition> { new(5, 10), new(10, 5), new(10, 15), new(15, 10) });
        return new CityDecorationLocationCalculator(size.As<ICityMapSizeModel>(), plots.As<IExpansionModelDataProvider>())
            .GetSurroundingDecorationLocations(unlocked.As<IUnlockedAreasModel>());
    }
}
