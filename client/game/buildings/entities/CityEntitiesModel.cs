using System.Globalization;
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Buildings.Entities;

public interface ICityEntitiesModel
{
    /// <summary>All entities of the player's city, including plots for sale, in the order in which they were added.</summary>
    IReadOnlyList<ICityEntity> CityEntities { get; }
}

/// <summary>Changes entities before the server has confirmed the change, so that the player sees it immediately.</summary>
public interface ICityEntitiesModelFaker
{
    void FakeUpgradeCityEntity(ICityEntity? cityEntity, int toLevel);

    void FakeEvolveBuilding(ICityEntity? entity, ICityEntityConfig evolvedConfig);

    /// <summary>Fires no signal, because the production queue fires one afterwards.</summary>
    void FakeFinishQueueProduction(ICityEntity entity, IProductionQueueSlot slot, IEntityProduct slotProduct);
}

public interface ICityEntitiesModelSetters
{
    /// <summary>Updates the entity that a server record describes, or adds a new one. Null if the record is ignored.</summary>
    ICityEntity? UpdateCityEntity(CityMapEntityVO vo, bool updateEventRequired);

    /// <summary>Replaces all entities of the city, and fires a single signal for all changes.</summary>
    void CleanAndUpdateEntities(List<CityMapEntityVO>? voList);

    /// <summary>Adds a construction site before the server has confirmed it.</summary>
    ICityEntity CreateNewEntity(ICityEntityConfig entityConfig, GridPosition position);

    /// <summary>Adds a new entity, or puts back a removed one after the server has refused the change.</summary>
    void AddCityEntity(ICityEntity entity);

    /// <summary>Removes an entity. From then on, the server's records about the entity are ignored.</summary>
    void RemoveCityEntity(ICityEntity entity);

    /// <summary>Stops ignoring records about a removed entity. The server's next record then adds the entity again.</summary>
    void TakeBackRemoval(int id);

    /// <summary>Moves, adds and removes plots for sale, so that there is one plot at each of the given positions.</summary>
    void RearrangeExpansions(IReadOnlyList<GridPosition> positions);

    /// <summary>Does not schedule the end of the production. The server's answer does that.</summary>
    void StartProduction(ICityEntity entity, int productOption);

    /// <summary>Ends all constructions and productions whose time is over.</summary>
    void RefreshAllStates();

    void HandleExpiringEffect(IEffect effect);

    void SetEntityInteractionDisabled(ICityEntity cityEntity, bool isDisabled);
}

/// <summary>Holds the entities of the player's city. A timer for each entity ends its construction or production.</summary>
public sealed class CityEntitiesModel(
    ICityEntityConfigsModelDataProvider configs,
    IExpansionModelDataProvider expansions,
    ICoroutineService routines,
    CityEntityUpdatedSignal.Trigger updated,
    CityEntityRemovedSignal.Trigger removed,
    CityEntityConstructionOrUpgradingFinishedSignal.Trigger constructionFinished,
    CityEntitiesCleanAndUpdateSignal.Trigger replaced)
    : InvalidatableModel, ICityEntitiesModel, ICityEntitiesModelSetters, ICityEntitiesModelFaker
{
    // Seconds added to each timer, so that it never fires too early.
    private const float SCHEDULER_DELAY = 0.5f;

    private readonly List<ICityEntity> entities = [];
    private readonly Dictionary<ICityEntity, Routine> pendingChecks = [];

    // The ids of removed entities. Records about them are ignored, because the server may have sent them before it knew of the
    // removal.
    private readonly HashSet<int> removedIds = [];

    public IReadOnlyList<ICityEntity> CityEntities => entities;

    public ICityEntity? UpdateCityEntity(CityMapEntityVO vo, bool updateEventRequired)
    {
        if (removedIds.Contains(vo.id))
            return null;
        var entity = entities.Find(candidate => IsAbout(vo, candidate));
        var config = configs.GetCityEntityConfigForEntityId(vo.cityentity_id, vo.stage);
        var isStateChanged = true;
        if (entity is null)
        {
            if (config is null)
                return null;
            entities.Add(entity = new CityEntity(config, vo));
        }
        else if (config is not null)
        {
            var before = Appearance(entity);
            entity.UpdateCityEntity(config, vo);
            isStateChanged = Appearance(entity) != before;
        }

        ScheduleStateCheck(entity);
        if (updateEventRequired)
            updated.Fire(entity, isStateChanged);
        return entity;
    }

    public void CleanAndUpdateEntities(List<CityMapEntityVO>? voList)
    {
        List<ICityEntity> previous = [.. entities];
        Invalidate();
        foreach (var record in voList ?? [])
            UpdateCityEntity(record, updateEventRequired: false);
        replaced.Fire(previous, [.. entities]);
    }

    public ICityEntity CreateNewEntity(ICityEntityConfig entityConfig, GridPosition position)
    {
        var entity = new CityEntity(entityConfig, position);
        AddCityEntity(entity);
        ScheduleStateCheck(entity);
        return entity;
    }

    public void AddCityEntity(ICityEntity entity)
    {
        TakeBackRemoval(entity.Id);
        if (!entities.Contains(entity))
            entities.Add(entity);
        updated.Fire(entity, true);
    }

    public void RemoveCityEntity(ICityEntity entity)
    {
        if (!entities.Remove(entity))
            return;
        if (!entity.IsNewEntity)
            removedIds.Add(entity.Id);
        StopStateCheck(entity);
        removed.Fire(entity);
    }

    public void TakeBackRemoval(int id) => removedIds.Remove(id);

    public void RearrangeExpansions(IReadOnlyList<GridPosition> positions)
    {
        var plots = entities.FindAll(entity => entity.IsExpansion());
        foreach (var (plot, position) in plots.Zip(positions))
        {
            plot.UpdatePosition(position);
            updated.Fire(plot, false);
        }

        foreach (var plot in plots.Skip(positions.Count))
            RemoveCityEntity(plot);
        if (expansions.ProvinceExpansionConfig is not { } config)
            return;
        foreach (var position in positions.Skip(plots.Count))
            AddCityEntity(new ExpansionEntity(config, position));
    }

    public void StartProduction(ICityEntity entity, int productOption)
    {
        entity.SwitchToProductionState(productOption);
        updated.Fire(entity, true);
    }

    public void RefreshAllStates()
    {
        foreach (var entity in entities.ToArray())
            UpdateState(entity);
    }

    public void HandleExpiringEffect(IEffect effect)
    {
        if (effect.Config.EffectName != EffectActionName.WISHING_WELL)
            return;
        foreach (var entity in entities.FindAll(entity => entity.Id.ToString(CultureInfo.InvariantCulture) == effect.OwnerId))
        {
            entity.FakeIdleState();
            updated.Fire(entity, true);
        }
    }

    public void SetEntityInteractionDisabled(ICityEntity cityEntity, bool isDisabled)
    {
        cityEntity.IsInteractionDisabled = isDisabled;
        updated.Fire(cityEntity, true);
    }

    public void FakeUpgradeCityEntity(ICityEntity? cityEntity, int toLevel)
    {
        if (cityEntity is null || cityEntity.ActiveLevel() >= toLevel ||
            configs.GetCityEntityByLevel(cityEntity.CityEntityConfig, toLevel) is not { } config)
            return;
        cityEntity.FakeUpgradeEntity(config, fakeConstructionState: true);
        updated.Fire(cityEntity, true);
    }

    public void FakeEvolveBuilding(ICityEntity? entity, ICityEntityConfig evolvedConfig)
    {
        if (entity is null)
            return;
        entity.FakeUpgradeEntity(evolvedConfig, fakeConstructionState: false);
        updated.Fire(entity, true);
    }

    public void FakeFinishQueueProduction(ICityEntity entity, IProductionQueueSlot slot, IEntityProduct slotProduct) =>
        entity.FakeAddToQueueProduction(slotProduct, slot);

    public override void Invalidate()
    {
        entities.ForEach(StopStateCheck);
        entities.Clear();
        removedIds.Clear();
    }

    private static bool IsAbout(CityMapEntityVO record, ICityEntity entity) =>
        entity.IsNewEntity ? !entity.IsExpansion() && entity.Position.IsEqualTo(record.x, record.y) : entity.Id == record.id;

    private static (CityEntityState, bool, int) Appearance(ICityEntity entity) =>
        (entity.State, entity.IsConnected, entity.CityEntityConfig.EvolveStage);

    private void ScheduleStateCheck(ICityEntity entity)
    {
        StopStateCheck(entity);
        if (entity.IsInConstructionOrUpgrading() || entity.IsProducing())
        {
            var seconds = Math.Max(0, entity.GetNextTransitionTime() - GameClock.TimeSinceStart);
            pendingChecks[entity] = routines.StartCoroutine(CheckStateAfter(seconds + SCHEDULER_DELAY, entity));
        }
    }

    private void StopStateCheck(ICityEntity entity)
    {
        if (pendingChecks.Remove(entity, out var check))
            routines.StopCoroutine(check);
    }

    private IEnumerator CheckStateAfter(float seconds, ICityEntity entity)
    {
        yield return new WaitForGameClockRealtimeSeconds(seconds);
        pendingChecks.Remove(entity);
        UpdateState(entity);
    }

    private void UpdateState(ICityEntity entity)
    {
        var wasBeingBuilt = entity.IsInConstructionOrUpgrading();
        if (!entities.Contains(entity) || !entity.DoNextStateTransition())
            return;
        updated.Fire(entity, true);
        if (wasBeingBuilt)
            constructionFinished.Fire(entity);
    }
}
