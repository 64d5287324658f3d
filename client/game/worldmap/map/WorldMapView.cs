using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>The parent nodes of the information panels on the map.</summary>
public sealed record WorldMapViewData(Node DiscoveredCitiesInfoParent, Node ProvincesInfoParent);

/// <summary>Draws a tile for each cell, and decorations on the edges between cells. All nodes come from a pool.</summary>
public sealed class WorldMapView : Component
{
    private const int MAX_NUMBER_OF_ACTIVE_PROVINCES = 3000;
    private const string DECORATION = "WorldMapTileDecoration";

    // Tiles and decorations further down on the map are drawn over those further up.
    private const float DepthPerUnit = 1e-5f, DecorationDepth = -1;

    [Wired] private readonly Node worldMapGridTransform = null!;
    [Wired] private readonly Node discoveredCitiesInfoParent = null!, provincesInfoParent = null!;

    [Inject] private readonly IWorldMapDataProvider worldMap = null!;
    [Inject] private readonly IProvincesTilesSpriteProvider sprites = null!;
    [Inject] private readonly IWorldMapObjectPool pool = null!;
    [Inject] private readonly ProvinceViewFactory provinceViews = null!;

    private readonly HashSet<string> drawnAreaIds = [];
    private readonly Dictionary<OffsetCoordinate, IProvinceView> activeProvinces = [];
    private readonly Dictionary<OffsetCoordinate, Node?[]> activeProvinceDecorations = [];
    private readonly Dictionary<(OffsetCoordinate Cell, bool IsScouted), CellDecoration[]> knownDecorations = [];
    private readonly Dictionary<OffsetCoordinate, IWorldMapProvince> neighbourProvincesToUpdate = [];

    private CellDecorator Decorator => field ??= new CellDecorator(worldMap);

    private WorldMapViewData PanelParents => field ??= new WorldMapViewData(discoveredCitiesInfoParent, provincesInfoParent);

    /// <summary>Draws the areas that are not on the map yet.</summary>
    /// <param name="isPartialAreaSet">
    /// True if these are only the areas with new data. They are drawn again even if they are already on the map.
    /// </param>
    public void UpdateMapAreas(IReadOnlyList<IWorldMapArea> areas, bool isPartialAreaSet)
    {
        neighbourProvincesToUpdate.Clear();
        if (!isPartialAreaSet && activeProvinces.Count > MAX_NUMBER_OF_ACTIVE_PROVINCES)
            PoolOldProvinces();
        foreach (var area in areas)
        {
            if (drawnAreaIds.Add(area.Id) || isPartialAreaSet)
                DrawAreaProvinces(area);
        }

        foreach (var province in neighbourProvincesToUpdate.Values)
            DrawTileDecorations(province, isKnownOutdated: true);
    }

    public void CreateProvinceView(IWorldMapProvince province)
    {
        CreateView(province);
        if (province.IsScouted)
            DrawTileDecorations(province);
    }

    public IProvinceView? GetProvinceView(IWorldMapProvince province) => activeProvinces.GetValueOrDefault(province.CellPosition);

    /// <summary>Removes all tiles and decorations from the map, and returns them to the pool.</summary>
    public void PoolOldProvinces()
    {
        foreach (var decoration in activeProvinceDecorations.Values.SelectMany(static edges => edges))
            pool.PoolObject(decoration, DECORATION);
        foreach (var view in activeProvinces.Values)
            PoolTile(view);
        activeProvinces.Clear();
        activeProvinceDecorations.Clear();
        drawnAreaIds.Clear();
    }

    protected override void OnDestroy() => pool?.ClearPool();

    private void DrawAreaProvinces(IWorldMapArea area)
    {
        var provinces = worldMap.GetProvincesForAreaAt(area.CellPosition);
        foreach (var province in provinces)
        {
            CreateView(province);
            DrawTileDecorations(province);
        }

        // Updates the cells below too, because the decorations on a cell's upper edges depend on the cells above.
        foreach (var province in provinces)
        {
            if (!province.IsScouted)
                continue;
            foreach (var neighbour in worldMap.GetSouthernNeighbourProvinces(province))
                neighbourProvincesToUpdate[neighbour.CellPosition] = neighbour;
        }
    }

    private void CreateView(IWorldMapProvince province)
    {
        if (activeProvinces.Remove(province.CellPosition, out var former))
            PoolTile(former);
        var view = provinceViews.CreateProvinceView(province, PanelParents);
        view.Node.SetParent(worldMapGridTransform);
        view.Node.LocalDepth = province.Position.Y * DepthPerUnit;
        activeProvinces[province.CellPosition] = view;
    }

    private void DrawTileDecorations(IWorldMapProvince province, bool isKnownOutdated = false)
    {
        var key = (province.CellPosition, province.IsScouted);
        if (isKnownOutdated || !knownDecorations.TryGetValue(key, out var decorations))
            knownDecorations[key] = decorations = Decorator.CreateCellDecorations(province);
        if (!activeProvinceDecorations.TryGetValue(province.CellPosition, out var nodes))
        {
            // The province may not be drawn at the moment. In that case, it has no decorations to update.
            if (isKnownOutdated)
                return;
            activeProvinceDecorations[province.CellPosition] = nodes = new Node?[decorations.Length];
        }

        for (var edge = 0; edge < decorations.Length; edge++)
        {
            var (spriteName, position) = decorations[edge];
            if ((nodes[edge] ??= TakeDecoration(position)) is not { } node || node.Name == spriteName)
                continue;
            node.Name = spriteName;
            node.Require<SpriteRenderer>().Sprite = sprites.GetTileBorder(spriteName);
        }
    }

    private Node? TakeDecoration(Vector2 position)
    {
        if (pool.GetObjectForType(DECORATION) is not { } node)
            return null;
        node.SetParent(worldMapGridTransform);
        node.LocalPosition = position;
        node.LocalDepth = DecorationDepth + position.Y * DepthPerUnit;
        node.SetActive(true);
        return node;
    }

    private void PoolTile(IProvinceView view)
    {
        view.ResetView();
        pool.PoolObject(view.Node, view.TemplateName);
    }
}
