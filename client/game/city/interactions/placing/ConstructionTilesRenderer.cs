using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>Shows markers on the four cells around the last street that the player has drawn.</summary>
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
