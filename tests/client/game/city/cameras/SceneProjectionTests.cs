using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Tests.Game;

public sealed class SceneProjectionTests
{
    [Theory]
    [InlineData(1, 0, 0.516188, -0.258094)]
    [InlineData(0, 1, -0.516188, -0.258094)]
    [InlineData(10, 5, 2.580940, -3.871410)]
    public void A_cell_lies_at_its_top_corner_and_is_found_at_its_centre(int x, int y, double worldX, double worldY)
    {
        var corner = SceneProjectionHelper.GetWorldPosition(new GridPosition(x, y));
        Assert.Equal(worldX, corner.X, 1e-5);
        Assert.Equal(worldY, corner.Y, 1e-5);
        Assert.Equal(new GridPosition(x, y), CellAt(x + 0.5f, y + 0.5f));
    }

    [Fact]
    public void Cells_round_toward_zero() => Assert.Equal(new GridPosition(0, -1), CellAt(-0.4f, -1.6f));

    private static GridPosition CellAt(float x, float y) =>
        SceneProjectionHelper.GetGridPosition(SceneProjectionHelper.GetWorldPosition(x, y));
}
