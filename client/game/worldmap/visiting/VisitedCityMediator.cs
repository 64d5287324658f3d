/*
 * Loads and draws the entities of the visited city, and lowers the graphics if memory runs out.
 * The start signal sets the level and begins the loading, which ends in
 * NotifyLoadingEntitiesFinished or NotifyLoadingCancelled. A low-memory signal during loading
 * cancels it, and the cancel handler then either tries again in the lowest resolution or gives up
 * with a popup. The fields level and isLoading carry the state between these callbacks.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Memory;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>
/// Sent once a loading has ended for good, with the level reached by then.
/// </summary>
public sealed class VisitingMemoryEvent(VisitingLowMemoryEscalationLevel level)
    : CustomEvent("VisitedNeighbourCity", ("GraphicLevel", level switch
    {
        VisitingLowMemoryEscalationLevel.LoadUsualCity => "HighEndCity",
        VisitingLowMemoryEscalationLevel.ForceLowEndGraphics => "LowEndCity",
        VisitingLowMemoryEscalationLevel.CancelLoading => "CancelledLoading",
        _ => "",
    }));

/// <summary>Draws the visited city. If memory runs low, first uses simpler pictures, and then cancels the visit.</summary>
public sealed class VisitedCityMediator : AbstractCityMapMediator<VisitingCityBehaviourConfiguration>
{
    [Inject] private readonly IVisitedPlayersCityDataProvider visitedCity = null!;
    [Inject] private readonly IVisitingStreetDataProvider streets = null!;
    [Inject] private readonly VisitedCityBuildingsLoadedSignal.Trigger buildingsLoaded = null!;
    [Inject] private readonly UnloadAllCityAssetsCommand unloadAssets = null!;
    [Inject] private readonly ReturnToPreviousGameStateCommand goBack = null!;
    [Inject] private readonly OpenGenericErrorPopupCommand openErrorPopup = null!;
    [Inject] private readonly ILowMemoryDataProvider memory = null!;
    [Inject] private readonly ICityMapCameraController camera = null!;
    [Inject] private readonly ICityMapSizeModel mapSize = null!;

    /// <summary>
    /// Set anew by each start signal, and raised by one with each cancelled loading.
    /// </summary>
    private VisitingLowMemoryEscalationLevel level;
    /// <summary>
    /// Stays true during the second attempt, so that another low-memory signal can cancel that one
    /// as well.
    /// </summary>
    private bool isLoading;

    /// <summary>
    /// Gives null if the position yields no set cell, and also if no entity covers the cell.
    /// </summary>
    public ICityEntity? GetEntityAtMousePosition(Vector2 position) =>
        CityGridProjectionHelper.GetGridPositionForMousePosition(position, camera.GetDepthSortedCameras(), mapSize)
            is { IsSet: true } cell
            ? visitedCity.GetEntityAtGridPosition(cell)
            : null;

    protected override IReadOnlyCollection<ICityEntity>? GetAllCityEntities() => visitedCity.GetVisitedCity()?.CityEntities;

    protected override void NotifyLoadingEntitiesFinished()
    {
        // Clears isLoading before the signal fires, so that low memory from here on no longer
        // cancels anything.
        EndLoading();
        buildingsLoaded.Fire();
    }

    protected override void NotifyLoadingCancelled()
    {
        // The postfix increment keeps the level that failed in before, while level moves on.
        // Example: a cancel at LoadUsualCity leaves before at 0 and level at 1, so the retry uses
        // the lowest resolution. A second cancel finds before at 1 and raises level to 2, which is
        // tracked as "CancelledLoading".
        var before = level++;
        if (before == VisitingLowMemoryEscalationLevel.LoadUsualCity)
        {
            ErrorTracking.Log("Cancelled loading of the visited city - switching to low end graphics");
            // The drawn entities go before their assets are unloaded, and both before the retry,
            // so that the large pictures do not take up memory next to the small ones.
            MapView.RemoveAllCityEntities();
            unloadAssets.Execute();
            StartLoading();
        }
        else if (before == VisitingLowMemoryEscalationLevel.ForceLowEndGraphics)
        {
            EndLoading();
            ErrorTracking.Log("Cancelled loading of the visited city - going back");
            // Leaving the visit is up to the popup's button, which executes goBack. The signal for
            // loaded buildings is not fired on this path.
            openErrorPopup.Execute(new VisitingNotPossibleErrorPopupParam(goBack));
        }
    }

    protected override void UpdateStreetSprite(ICityEntity street) =>
        MapView.UpdateStreetConnection(street, streets.GetSpriteIndex(street));

    [Inject]
    private void Initialize(
        VisitedCityStartLoadingBuildingsCommand startLoading, CityEntityDeselectedSignal deselected, LowMemorySignal lowMemory)
    {
        Subscribe(startLoading, () =>
        {
            // The memory provider may start above the first level. With a value of 1, loading
            // begins in the lowest resolution, and the first cancel already ends it.
            level = (VisitingLowMemoryEscalationLevel)memory.GetVisitedCityStartLoadingLevel();
            isLoading = true;
            StartLoading();
        });
        Subscribe(deselected, entity => MapView.DeselectEntity(entity));
        Subscribe(lowMemory, () =>
        {
            if (!isLoading)
                return;
            ErrorTracking.Log("Received Low Memory Signal while loading visited city");
            CancelLoadingEntitiesImmediately();
        });
    }

    private void StartLoading()
    {
        // Set before the entities are requested, so that a retry loads them in the lowered
        // resolution.
        MapView.SetAssetResolution(
            level == VisitingLowMemoryEscalationLevel.LoadUsualCity ? AssetResolution.Highest : AssetResolution.Lowest);
        LoadAllEntitiesAsync();
    }

    /// <summary>
    /// Runs on success and on the final cancel, but not before the retry, so the event carries the
    /// level at which the loading really ended.
    /// </summary>
    private void EndLoading()
    {
        isLoading = false;
        EventTracking.LogCustomEvent(new VisitingMemoryEvent(level));
    }
}
