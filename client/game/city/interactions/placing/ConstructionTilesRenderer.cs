using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>
/// The four markers around the end of a street that the player is drawing. A direction is the step from the street's end to a
/// marker.
/// </summary>
public sealed class ConstructionTilesRenderer
{
    private static readonly (string Name, GridPosition Step)[] Directions =
        [("East", new(1, 0)), ("West", new(-1, 0)), ("North", new(0, -1)), ("South", new(0, 1))];

    private readonly Dictionary<GridPosition, CityMapStreetConstructionPanelView> tiles = [];

    public ConstructionTilesRenderer(Template template, Node parent)
    {
        foreach (var (name, step) in Directions)
        {
            var node = template.Instantiate(parent);
            node.Name = name;
            tiles[step] = node.Require<CityMapStreetConstructionPanelView>();
        }
    }

    public void Show(GridPosition end, GridPosition direction, bool isPlus, bool isGreen) =>
        tiles[direction].Show(end + direction, direction, isPlus, isGreen);

    public void Hide(GridPosition direction) => tiles[direction].Node.SetActive(false);

    public void Destroy()
    {
        foreach (var tile in tiles.Values)
            tile.Node.Destroy();
        tiles.Clear();
    }
}
