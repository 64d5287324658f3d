/*
 * Places pooled markers over the map for ScoutingView's caller, which decides when to redraw.
 * Markers for scoutable provinces live in a list that is resized and refilled on each update,
 * while the running scout has a single marker of its own. Both kinds go back to the pool under the
 * template name they were taken by.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows markers over provinces that can be scouted now or later, and over the province that is being scouted.</summary>
public sealed class ScoutingView : Component
{
    private const string Marker = "WorldMapInfoGoodScoutable", PROGRESS = "WorldMapInfoGoodScoutProgress";

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IWorldMapObjectPool pool = null!;
    [Inject] private readonly IProvincesTilesSpriteProvider sprites = null!;
    [Inject] private readonly IWorldMapDataProvider worldMap = null!;

    /// <summary>
    /// The marker at an index shows the province at the same index of the last update, so a marker
    /// may change its province from one update to the next.
    /// </summary>
    private readonly List<WorldMapInfoGoodScoutable> scoutableProvincesInfos = [];
    private WorldMapActiveScoutingInfo? scoutingInfo;

    /// <summary>Shows no markers until the area of the player's own city has been loaded.</summary>
    public void UpdateScoutableProvinces(IReadOnlyList<IScoutableProvince> provinces)
    {
        var needed = worldMap.OwnPlayerProvince is null ? 0 : provinces.Count;
        // Surplus markers leave from the end: with five markers and three needed, those at index 4
        // and then 3 are returned.
        while (scoutableProvincesInfos.Count > needed)
        {
            pool.PoolObject(scoutableProvincesInfos[^1].Node, Marker);
            scoutableProvincesInfos.RemoveAt(scoutableProvincesInfos.Count - 1);
        }

        // Stops when the pool has no more to give, which would otherwise loop forever. Zip then
        // ends with the shorter list, and the last provinces stay unmarked.
        while (scoutableProvincesInfos.Count < needed && Take<WorldMapInfoGoodScoutable>(Marker) is { } added)
            scoutableProvincesInfos.Add(added);
        var money = resources.GetResourceByType(ResourceType.MONEY);
        foreach (var (marker, province) in scoutableProvincesInfos.Zip(provinces))
        {
            // The own city cannot be null here: without it needed is 0, the list has been emptied
            // and this loop has no rounds.
            marker.UpdateInfo(province, sprites.GetTileIcon(province.Type), worldMap.OwnPlayerProvince!.CellPosition);
            marker.UpdateCosts(money >= province.Costs, settings);
            marker.Node.Position = province.Position;
        }
    }

    public void ShowActiveScouting(IScoutData scout)
    {
        // Takes a marker only if none is held, so repeated calls update the same one. If the pool
        // had none, the next call tries again.
        scoutingInfo ??= Take<WorldMapActiveScoutingInfo>(PROGRESS);
        if (scoutingInfo is not { } marker)
            return;
        marker.SetIcon(sprites.GetTileIcon(CellTypeHelper.GetCellType(scout.CellPosition)));
        marker.SetTotalTime(scout.TotalTime);
        marker.UpdateTime(scout.RemainingTime.GetRemainingWholeSeconds());
        marker.Node.Position = HexGridUtils.GetCellCoordinatesAt(scout.CellPosition);
    }

    public void ResetActiveScouting()
    {
        pool.PoolObject(scoutingInfo?.Node, PROGRESS);
        scoutingInfo = null;
    }

    /// <summary>
    /// Does nothing when no marker is held, so a late tick after ResetActiveScouting is harmless.
    /// </summary>
    public void UpdateScoutingTime(int seconds) => scoutingInfo?.UpdateTime(seconds);

    private T? Take<T>(string template) where T : Component
    {
        var node = pool.GetObjectForType(template);
        node?.SetParent(Node);
        node?.SetActive(true);
        return node?.Require<T>();
    }
}
