/*
 * Keeps what an entity is doing and until when, and answers what can be collected and how far
 * along it is. Server records and FakeIdleState go through ApplyState, which sets state, product,
 * workers, end time and queue resources together. Between records, DoNextStateTransition ends
 * overdue states and SwitchToProductionState starts productions locally. End times are points on
 * GameClock.TimeSinceStart, so remaining times are computed on demand instead of being counted
 * down.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Entities;

// The entity's state: what it is doing, and until when.
public partial class CityEntity
{
    // The server finishes buildings up to two seconds early, and its messages and those of the client take time, too.
    private const int LastSeconds = 5;

    /// <summary>
    /// One instance can serve all entities, because ApplyState only reads its record.
    /// </summary>
    private static readonly IdleVO IdleState = new();

    /// <summary>
    /// Written only by a record of an unconnected entity and read only while IsConnected is false,
    /// so an old value does no harm afterwards.
    /// </summary>
    private float remainingConstructionTime;

    public CityEntityState State { get; private set; } = CityEntityState.IDLE;

    public CityEntityState? PreviousState { get; private set; }

    public int NextStateTransitionTime { get; protected set; }

    public IEntityProduct? CurrentProduct { get; private set; }

    public ResourceCollection QueueCollectableResources { get; private set; } = ResourceCollection.EMPTY_COLLECTION;

    public int CurrentWorkingWorkers { get; protected set; }

    public bool IsConnected { get; private set; } = true;

    public bool CanBeCalledOff =>
        State == CityEntityState.CONSTRUCTION && (!IsConnected || GetRemainingTimeUntilStateTransition() > LastSeconds);

    private ICityEntityProduction Production => CityEntityConfig.Production;

    private int ProductTime => CurrentProduct?.ProductionTime ?? 0;

    public bool IsInConstructionOrUpgrading() => State.HasWorkingWorkers;

    public bool IsProducing() => State == CityEntityState.PRODUCING;

    public bool IsAutoProducer() => CurrentProduct is not null &&
        (Production.HasPolicy(ProductionPolicy.AUTOMATIC) || Production.HasPolicy(ProductionPolicy.SWITCHABLE));

    public bool IsQueuedProducer() => Type.UsesProductionQueue;

    /// <summary>
    /// True if the entity is cut off and its paused state maps to IDLE, so that no construction or
    /// production is on hold.
    /// </summary>
    public bool IsUnconnectedAndNotPaused() => !IsConnected && State == CityEntityState.IDLE;

    /// <summary>
    /// A queued producer can be collected from even while unconnected, since its resources are
    /// already finished. The others need a connection and either the minimum time of an automatic
    /// production or the full time of a manual one.
    /// </summary>
    public bool CanCollect() => IsQueuedProducer()
        ? !QueueCollectableResources.IsEmpty() || (State.HasProduction && !IsProducing())
        : IsConnected && (IsMinimumProductionTimeReached() || IsProductionTimeReached());

    public List<Resource> CollectibleResources()
    {
        if (!CanCollect())
            return [];
        return IsQueuedProducer() ? QueueCollectableResources.Values : GetRevenueResources() ?? [];
    }

    /// <summary>
    /// Indexing is possible because GetRevenueResources returns null instead of an empty list.
    /// </summary>
    public Resource? GetRevenueResource() => GetRevenueResources()?[0];

    public List<Resource>? GetRevenueResources() => CurrentProduct?.Revenue.Values is { Count: > 0 } revenue ? revenue : null;

    public float GetProgressStatus()
    {
        var duration = IsInConstructionOrUpgrading() ? CityEntityConfig.ConstructionTime
            : IsProducing() || State == CityEntityState.PRODUCING_COLLECTABLE ? ProductTime
            : 0;
        // With a duration of 100 and 25 seconds remaining, this gives 0.75. The cast prevents an
        // integer division, and a duration of 0 counts as complete.
        return duration > 0 ? 1 - (float)GetRemainingTimeUntilStateTransition() / duration : 1;
    }

    public int GetElapsedProductionTime() => ProductTime - GetRemainingTimeUntilStateTransition();

    public int GetRemainingTimeUntilStateTransition() => Math.Max(0, NextStateTransitionTime - GameClock.TimeSinceStart);

    public float GetRemainingConstructionTimeInSeconds()
    {
        if (!IsInConstructionOrUpgrading())
            return 0;
        return IsConnected ? GetRemainingTimeUntilStateTransition() : remainingConstructionTime;
    }

    public float GetNextTransitionTime() => IsProducing() && IsAutoProducer()
        ? GameClock.TimeSinceStart + GetSecondsUntilMinProductionTimeReached()
        : NextStateTransitionTime;

    /// <summary>
    /// Goes back from the end to the start of the production, then adds the minimum time, capped at
    /// the product's own time. With an end at 1000, a product time of 300 and a minimum of 60,
    /// collecting starts at 760; at 750, the result is 10.
    /// </summary>
    public int GetSecondsUntilMinProductionTimeReached() => IsAutoProducer()
        ? NextStateTransitionTime - ProductTime + Math.Min(Production.MinAutoCollectTime, ProductTime) - GameClock.TimeSinceStart
        : 0;

    /// <summary>
    /// Strictly below 0, because 0 is also the answer for entities that are not automatic
    /// producers. They would otherwise count as collectable.
    /// </summary>
    public bool IsMinimumProductionTimeReached() => GetSecondsUntilMinProductionTimeReached() < 0;

    public bool IsProductionTimeReached() =>
        Production.HasPolicy(ProductionPolicy.MANUAL) && CurrentProduct is not null &&
        GameClock.TimeSinceStart >= NextStateTransitionTime;

    public bool HasValidEarlyCollect() => Production.MinAutoCollectTime > 0 && Production.MinAutoCollectTime < ProductTime;

    public float GetEarlyCollectPercentage() => ProductTime > 0 ? (float)Production.MinAutoCollectTime / ProductTime : 0;

    public bool DoNextStateTransition()
    {
        // The end time must have passed, not just been reached. An unconnected entity is on hold
        // and does not change state.
        if (!IsConnected || GetNextTransitionTime() >= GameClock.TimeSinceStart)
            return false;
        if (IsInConstructionOrUpgrading())
        {
            State = CityEntityState.IDLE;
            CurrentWorkingWorkers = 0;
        }
        else if (!IsProducing())
            return false;
        else if (IsQueuedProducer() || IsAutoProducer())
            State = CityEntityState.PRODUCING_COLLECTABLE;
        else
            State = CityEntityState.PRODUCTION_FINISHED;
        return true;
    }

    /// <summary>
    /// Starts the production without waiting for a record. An unknown option leaves the entity
    /// idle, with CurrentProduct null.
    /// </summary>
    public void SwitchToProductionState(int productOption)
    {
        // The state is checked first, so an entity that is busy keeps its current product.
        if (State != CityEntityState.IDLE || (CurrentProduct = Production.GetProductById(productOption)) is null)
            return;
        PreviousState = State;
        State = CityEntityState.PRODUCING;
        // ProductTime reads CurrentProduct, which therefore has to be set before.
        NextStateTransitionTime = GameClock.TimeSinceStart + ProductTime;
    }

    public void FakeIdleState() => ApplyState(IdleState);

    public void FakeAddToQueueProduction(IEntityProduct slotProduct, IProductionQueueSlot slot)
    {
        // Only the resources change, not the state. That is enough for CanCollect, which accepts a
        // queued producer with resources.
        if (slotProduct.RevenueResource is { } yield)
            QueueCollectableResources += new ResourceCollection(new Resource(yield.Type, slot.Amount));
    }

    /// <summary>
    /// A null record makes the entity idle and connected.
    /// </summary>
    private void ApplyState(AbstractStateVO? record)
    {
        IsConnected = record is not UnconnectedVO;
        if (record is UnconnectedVO unconnected)
        {
            // Unwrapped here so that everything below sees the paused state as if it were the
            // record itself.
            record = unconnected.paused_state;
            remainingConstructionTime = record?.next_state_transition_in ?? 0;
        }

        CurrentProduct = record is AbstractProductionVO { current_product: { } product }
            ? new EntityProduct(product, CityEntityConfig.ExpectedProductionBoost)
            : null;
        PreviousState = State;
        State = CityEntityState.GetStateForVO(record);
        CurrentWorkingWorkers = State.HasWorkingWorkers ? CityEntityConfig.Requirements.Workers : 0;
        NextStateTransitionTime = GameClock.TimeSinceStart + (record?.next_state_transition_in ?? 0);
        // Needs the product and end time set above. A record may arrive when an automatic
        // production has already passed its minimum time.
        if (IsProducing() && IsMinimumProductionTimeReached())
            State = CityEntityState.PRODUCING_COLLECTABLE;

        var ready = IsQueuedProducer() ? (record as WaitingVO)?.resources ?? (record as AbstractProductionVO)?.resources : null;
        QueueCollectableResources = ResourceCollectionBuilder.From(ready);
        // Finished queue resources override the state derived from the record: a running
        // production becomes collectable, anything else counts as finished.
        if (!QueueCollectableResources.IsEmpty())
            State = IsProducing() ? CityEntityState.PRODUCING_COLLECTABLE : CityEntityState.PRODUCTION_FINISHED;
    }
}
