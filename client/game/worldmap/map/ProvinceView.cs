/*
 * Holds what the cells of the map have in common: placing a pooled view, choosing its sprites and
 * borrowing a panel from the pool. Show drives the work and calls the members that subclasses
 * override, in a fixed order: tile, NeedsPanel, panel parent, FillPanel. ResetView ends the cycle
 * by returning the panel, while the view's own node is left to others.
 */
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public interface IProvinceView
{
    Node Node { get; }

    /// <summary>The name of the view's template, under which the pool stores the view.</summary>
    string TemplateName { get; }

    /// <summary>Removes the panel with the province's data.</summary>
    void ResetView();
}

/// <summary>One cell of the map: a tile, and perhaps a panel with information.</summary>
/// <typeparam name="TPanel">The component on the panel's template.</typeparam>
public abstract class ProvinceView<T, TPanel> : SceneObjectWithSignalSubscriber, IProvinceView
    where T : class, IWorldMapProvince where TPanel : Component
{
    [Wired] private readonly SpriteRenderer spriteRenderer = null!, land = null!;

    [Inject] private readonly IWorldMapObjectPool worldMapObjectPool = null!;

    public abstract string TemplateName { get; }

    protected T Province { get; private set; } = null!;

    protected TPanel? Panel { get; private set; }

    [field: Inject]
    protected IProvincesTilesSpriteProvider Sprites { get; private set; } = null!;

    protected abstract string PanelName { get; }

    protected virtual bool NeedsPanel => true;

    /// <summary>
    /// Call ResetView before showing a view again, because Show replaces Panel without giving the
    /// old one back.
    /// </summary>
    public virtual void Show(T province, WorldMapViewData panelParents)
    {
        // Comes first, since FindTile, NeedsPanel and FillPanel of the subclasses read Province.
        Province = province;
        Node.LocalPosition = province.Position;
        Node.SetActive(true);
        spriteRenderer.Sprite = FindTile();
        land.Node.SetActive(province.IsScouted);
        if (province.IsScouted)
            land.Sprite = Sprites.GetTileSprite(CellTypeHelper.GetLandTile(province.CellPosition));
        // If the pool has no such panel, the cell simply stays without one.
        if (!NeedsPanel || worldMapObjectPool.GetObjectForType(PanelName) is not { } node)
            return;
        Panel = node.Require<TPanel>();
        node.SetParent(ParentOfPanel(panelParents));
        node.Position = province.Position;
        FillPanel(Panel);
        // Activated only after filling, so that the data of the panel's last province does not
        // show.
        node.SetActive(true);
    }

    public virtual void ResetView()
    {
        // Panel is cleared afterwards, so a second call hands the pool null and not the same node
        // twice.
        worldMapObjectPool.PoolObject(Panel.OrNull()?.Node, PanelName);
        Panel = null;
    }

    protected virtual Node ParentOfPanel(WorldMapViewData parents) => parents.ProvincesInfoParent;

    protected abstract string GetTileName();

    protected virtual Sprite? FindTile() => Sprites.GetTileSprite(GetTileName());

    protected abstract void FillPanel(TPanel panel);
}
