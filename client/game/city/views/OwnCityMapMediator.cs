/*
 * Translates signals from the player's own city into calls on the map view. Initialize prepares
 * the landscape and the camera when the scenes are loaded, and starts the creation of views on a
 * separate signal. FollowEntities and FollowStreets then keep the views current. Updates of
 * entities pass through UpdateEntity, which ignores them until the scene has finished loading.
 * Scheduled streets take a path of their own, because they can cover a street that is already
 * placed.
 */
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Memory;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.City.Views;

/// <summary>Updates the map view when something changes in the player's own city.</summary>
public sealed class OwnCityMapMediator : AbstractCityMapMediator<OwnCityBehaviorConfiguration>
{
    [Inject] private readonly ICityEntitiesModelDataProvider entities = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly IOwnStreetDataProvider streets = null!;
    [Inject] private readonly ICityLoadingDataProvider loading = null!;
    [Inject] private readonly ICityMapCameraController camera = null!;
    [Inject] private readonly ICityMapSizeModel mapSize = null!;
    [Inject] private readonly CityEntityViewsAsyncCreateCompletedSignal.Trigger viewsCreated = null!;

    /// <summary>Returns the entity whose footprint is at this position on the screen.</summary>
    public ICityEntity? GetEntityAtMousePosition(Vector2 position) =>
        CityGridProjectionHelper.GetGridPositionForMousePosition(position, camera.GetDepthSortedCameras(), mapSize)
            is { IsSet: true } cell
            ? entities.GetEntityAtGridPosition(cell)
            : null;

    protected override IReadOnlyCollection<ICityEntity> GetAllCityEntities() => entities.CityEntities;

    protected override void NotifyLoadingEntitiesFinished() => viewsCreated.Fire();

    /// <summary>
    /// Fires nothing, so listeners of viewsCreated do not mistake a cancelled loading for a
    /// finished one.
    /// </summary>
    protected override void NotifyLoadingCancelled()
    {
    }

    /// <summary>
    /// The street data chooses the sprite, so it must be up to date before this is called.
    /// </summary>
    protected override void UpdateStreetSprite(ICityEntity street) =>
        MapView.UpdateStreetConnection(street, streets.GetSpriteIndex(street));

    [Inject]
    private void Initialize(
        CityGameStateLoadAllEntitiesCommand loadAll, CityScenesLoadingFinishedSignal scenesLoaded, ILowMemoryDataProvider memory)
    {
        Subscribe(scenesLoaded, isFirstLoading =>
        {
            // Set before LoadMap, which uses the resolution for the landscape. Later loadings of
            // the scenes update the resolution but keep the landscape and the camera.
            MapView.SetAssetResolution(memory.GetAssetResolution());
            if (!isFirstLoading)
                return;
            MapView.LoadMap();

            // Sets the camera's position and zoom now, because they determine the resolution in which pictures are decoded.
            camera.ZoomInToAnimated(city.GetMainHallCenterPosition(), animationTime: 0);
            camera.SetCameraEnabled(false);
        });
        Subscribe(loadAll, () =>
        {
            // Asked again here, so the views of this loading get the resolution that applies now.
            MapView.SetAssetResolution(memory.GetAssetResolution());
            LoadAllEntitiesAsync();
        });
    }

    [Inject]
    private void FollowEntities(
        CityEntityUpdatedSignal updated, CityEntityRemovedSignal removed, RemoveCityEntityViewSignal viewRemoved,
        CityEntityDeselectedSignal deselected, CityEntitiesCleanAndUpdateSignal replaced,
        ProductionQueueUpdatedSignal queueUpdated, EffectsModelUpdatedSignal effectsUpdated, IEffectsModelDataProvider effects)
    {
        Subscribe(updated, (entity, isStateChanged) =>
        {
            // Late answers can still update a building that the player has sold. Its view must not come back.
            if (entity.IsNewEntity || entities.CityEntities.Contains(entity))
                UpdateEntity(entity, isStateChanged);
        });
        Subscribe(removed, RemoveEntity);
        Subscribe(viewRemoved, RemoveEntity);
        Subscribe(deselected, entity => MapView.DeselectEntity(entity));
        // The old views go first, so an entity in both lists gets a new view. The update may pass
        // false, because UpdateCityEntity treats a newly created view as a state change by itself.
        Subscribe(replaced, (before, after) =>
        {
            before.ForEach(RemoveEntity);
            UpdateEntities(after, isStateChanged: false);
        });
        // Production affects how a building behaves, so the entities of the queue are refreshed
        // together with their behaviours.
        Subscribe(queueUpdated, queueId => UpdateEntities(entities.GetEntitiesForQueueId(queueId), isStateChanged: true));

        // The entities that had effects at the last update. Their views must also change when the effects have ended.
        HashSet<int> affected = [];
        Subscribe(effectsUpdated, () =>
        {
            // Keeps the previous set before it is replaced. If entities 1 and 2 had effects and
            // now 2 and 3 have them, then 1, 2 and 3 are updated. Entities that have left the city
            // are skipped.
            var before = affected;
            affected = [.. entities.CityEntities.Select(entity => entity.Id).Where(effects.HasEffectsOnEntity)];
            UpdateEntities(
                [.. entities.CityEntities.Where(entity => affected.Contains(entity.Id) || before.Contains(entity.Id))],
                isStateChanged: true);
        });
    }

    [Inject]
    private void FollowStreets(
        OwnStreetsChangedSignal placedChanged, ScheduledStreetsChangedSignal plannedChanged,
        ScheduledStreetAddedSignal planned, ScheduledStreetRemovedSignal unplanned)
    {
        // Placed and scheduled streets need just a new sprite here, because their views stay the
        // same.
        Subscribe(placedChanged, changed => changed.ForEach(UpdateStreetSprite));
        Subscribe(plannedChanged, changed => changed.ForEach(UpdateStreetSprite));
        Subscribe(planned, OnScheduledStreetAdded);
        Subscribe(unplanned, OnScheduledStreetRemoved);
    }

    private void UpdateEntities(List<ICityEntity> changed, bool isStateChanged)
    {
        foreach (var entity in changed)
            UpdateEntity(entity, isStateChanged);
    }

    private void UpdateEntity(ICityEntity entity, bool isStateChanged)
    {
        if (!loading.IsCitySceneLoadingFinished || entity.HasStandIn)
            return;
        MapView.UpdateCityEntity(entity, isStateChanged);
        // UpdateCityEntity may have created a new view, which needs its connection to the
        // neighbouring streets, so the sprite follows it.
        if (entity.IsStreet())
            UpdateStreetSprite(entity);
    }

    private void RemoveEntity(ICityEntity entity) => MapView.RemoveCityEntity(entity);

    private void OnScheduledStreetAdded(ICityEntity street)
    {
        // The placed street is hidden and not removed, so that its view can return if the plan is
        // cancelled.
        if (streets.GetPlacedStreetAtPosition(street.Position) is { } covered)
            MapView.HideEntity(covered);
        UpdateStreetsAround(street.Position);
        // The view must exist before its sprite can be set.
        MapView.AddCityEntity(street);
        UpdateStreetSprite(street);
    }

    private void OnScheduledStreetRemoved(ICityEntity street)
    {
        // Undoes the hiding in OnScheduledStreetAdded. The scheduled street leaves no dust,
        // because it is a street.
        if (streets.GetPlacedStreetAtPosition(street.Position) is { } covered)
            MapView.ShowEntity(covered);
        UpdateStreetsAround(street.Position);
        MapView.RemoveCityEntity(street);
    }

    /// <summary>
    /// A street's sprite depends on its neighbours, so a change in one cell affects the cells
    /// around it. Cells without a placed street are skipped.
    /// </summary>
    private void UpdateStreetsAround(GridPosition cell)
    {
        foreach (var neighbour in cell.GetNeighbours())
        {
            if (streets.GetPlacedStreetAtPosition(neighbour) is { } street)
                UpdateStreetSprite(street);
        }
    }
}
