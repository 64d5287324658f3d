using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.City.Views;

/// <summary>Shows a city's buildings and streets on the map.</summary>
/// <typeparam name="T">The rules for the behaviour of this city's entities.</typeparam>
public abstract class AbstractCityMapMediator<T> : SceneObjectWithSignalSubscriber where T : class, IBehaviorRuleConfiguration
{
    private const double BUILDING_LOAD_YIELD_INTERVAL_MS = 200;

    private ICoroutineService routineService = null!;
    private T behaviorRuleConfiguration = null!;
    private Routine? load;
    private bool shouldCancelLoadingImmediately, isLoadingEntities;

    protected ICityMapView MapView { get; private set; } = DummyCityMapView.SINGLE_INSTANCE;

    /// <summary>Removes all entities from the old view, and uses the new one from now on.</summary>
    public void SetCityMapView(ICityMapView newCityMapView)
    {
        MapView.RemoveAllCityEntities();
        newCityMapView.SetBehaviorRuleConfig(behaviorRuleConfiguration);
        MapView = newCityMapView;
    }

    /// <summary>
    /// Creates all views again. The work is spread over several frames, so that the loading screen keeps moving.
    /// </summary>
    public void LoadAllEntitiesAsync()
    {
        if (GetAllCityEntities() is not { } entities)
            return;
        load?.Stop();
        MapView.RemoveAllCityEntities();
        load = routineService.StartCoroutine(LoadEntitiesAsync([.. entities]));
    }

    public void CancelLoadingEntitiesImmediately()
    {
        if (isLoadingEntities)
            shouldCancelLoadingImmediately = true;
        else
            NotifyLoadingCancelled();
    }

    /// <summary>Null when there is nothing to load.</summary>
    protected abstract IReadOnlyCollection<ICityEntity>? GetAllCityEntities();

    protected abstract void NotifyLoadingEntitiesFinished();

    protected abstract void NotifyLoadingCancelled();

    protected abstract void UpdateStreetSprite(ICityEntity street);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        load?.Stop();
    }

    [Inject]
    private void BaseInitialize(ICoroutineService routines)
    {
        routineService = routines;
        behaviorRuleConfiguration = Container.Create<T>();
    }

    private IEnumerator LoadEntitiesAsync(List<ICityEntity> entities)
    {
        shouldCancelLoadingImmediately = false;
        isLoadingEntities = true;
        var sliceStart = Time.Real;
        foreach (var entity in entities)
        {
            if (shouldCancelLoadingImmediately)
            {
                isLoadingEntities = false;
                NotifyLoadingCancelled();
                yield break;
            }

            MapView.AddCityEntity(entity);
            if (entity.IsStreet())
                UpdateStreetSprite(entity);
            if ((Time.Real - sliceStart) * 1000 < BUILDING_LOAD_YIELD_INTERVAL_MS)
                continue;
            yield return null;
            sliceStart = Time.Real;
        }

        isLoadingEntities = false;
        NotifyLoadingEntitiesFinished();
    }
}
