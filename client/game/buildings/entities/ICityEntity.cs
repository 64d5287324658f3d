using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>
/// Something that stands in a city. Times are whole seconds of <see cref="GameClock.TimeSinceStart"/>. Changing an entity fires
/// no signal, so change entities of the player's own city through <see cref="ICityEntitiesModelSetters"/>.
/// </summary>
public interface ICityEntity
{
    /// <summary><see cref="CityEntity.UNDEFINED_ID"/> until the server has given one.</summary>
    int Id { get; }

    /// <summary>During an upgrade this is already the next level.</summary>
    ICityEntityConfig CityEntityConfig { get; }

    string ConfigId { get; }

    CityEntityType Type { get; }

    /// <summary>The top corner of the footprint.</summary>
    GridPosition Position { get; }

    GridPosition PreviousPosition { get; }

    /// <summary>Where the entity stands as far as the server knows; unset for a new one.</summary>
    GridPosition? LastServerPosition { get; set; }

    int Width { get; }

    int Length { get; }

    GridRect GridRect { get; }

    CityEntityState State { get; }

    /// <summary>
    /// The state before the last server update or player action. <see cref="DoNextStateTransition"/> does not change it.
    /// </summary>
    CityEntityState? PreviousState { get; }

    IEntityProduct? CurrentProduct { get; }

    /// <summary>The resources that a building with a production queue holds ready to be collected.</summary>
    ResourceCollection QueueCollectableResources { get; }

    int CurrentWorkingWorkers { get; }

    int AdjacencyCount { get; }

    bool IsConnected { get; }

    /// <summary>
    /// Whether the client has created the entity and the server has not confirmed it yet. Until then the entity has no id, so the
    /// server's record is matched by position.
    /// </summary>
    bool IsNewEntity { get; }

    /// <summary>A request about it is under way. The next server record clears this.</summary>
    bool IsInteractionDisabled { get; set; }

    /// <summary>While there are any, server records leave the entity where the player put it.</summary>
    int PendingMoveRequestCount { get; set; }

    /// <summary>
    /// While the player drags the entity over the map, the position to which it returns if it is not placed. Null at all other
    /// times.
    /// </summary>
    GridPosition? TakenFrom { get; set; }

    bool IsInHand { get; }

    /// <summary>Whether a preview stands on the map in place of the entity. Updates of the entity are then not shown.</summary>
    bool HasStandIn { get; set; }

    /// <summary>A site whose building came from the inventory, and goes back there if it is called off.</summary>
    bool IsUnpacked { get; }

    /// <summary>The level that works now: one less than the configuration's while the builders are at it.</summary>
    int ActiveLevel();

    bool IsStreet();

    /// <summary>A plot that is for sale.</summary>
    bool IsExpansion();

    bool IsSelectable();

    bool IsInConstructionOrUpgrading();

    /// <summary>Running, with nothing to collect yet.</summary>
    bool IsProducing();

    bool IsAutoProducer();

    bool IsQueuedProducer();

    bool IsUnconnectedAndNotPaused();

    bool IsPositionInEntityArea(GridPosition position);

    GridPosition GetCenterPosition();

    /// <summary>Where the server last had it.</summary>
    GridPosition GetOriginalPosition();

    bool IsEntityMoved();

    bool CanCollect();

    /// <summary>Empty while nothing can be collected.</summary>
    List<Resource> CollectibleResources();

    Resource? GetRevenueResource();

    /// <summary>Null if there are none.</summary>
    List<Resource>? GetRevenueResources();

    /// <summary>From 0 to 1, of the construction or production; 1 in any other state.</summary>
    float GetProgressStatus();

    int GetElapsedProductionTime();

    int GetRemainingTimeUntilStateTransition();

    /// <summary>Stands still while the entity is not connected.</summary>
    float GetRemainingConstructionTimeInSeconds();

    /// <summary>When the state ends; for an automatic production, when it becomes collectable.</summary>
    float GetNextTransitionTime();

    /// <summary>Negative once an automatic production can be collected; 0 for every other entity.</summary>
    int GetSecondsUntilMinProductionTimeReached();

    bool IsMinimumProductionTimeReached();

    bool HasValidEarlyCollect();

    /// <summary>The fraction of the production time after which it can be collected.</summary>
    float GetEarlyCollectPercentage();

    void UpdateCityEntity(ICityEntityConfig config, CityMapEntityVO vo);

    void UpdatePosition(GridPosition position);

    /// <summary>Puts the entity back there. While the player drags it, only changes the position to which it returns.</summary>
    void Restore(GridPosition position);

    void SetCurrentPositionAsLastServerPosition();

    /// <summary>
    /// Ends the current state if it was due to end before the current second. Returns whether the state has changed.
    /// </summary>
    bool DoNextStateTransition();

    /// <summary>Only an idle entity starts.</summary>
    void SwitchToProductionState(int productOption);

    void FakeUpgradeEntity(ICityEntityConfig config, bool fakeConstructionState);

    void FakeIdleState();

    void FakeAddToQueueProduction(IEntityProduct slotProduct, IProductionQueueSlot slot);
}
