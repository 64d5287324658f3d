using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>
/// Something that stands in a city. Changes to an entity fire no signal, so change the player's own city through
/// <see cref="ICityEntitiesModelSetters"/>.
/// </summary>
public interface ICityEntity
{
    /// <summary><see cref="CityEntity.UNDEFINED_ID"/> until the server has assigned an id.</summary>
    int Id { get; }

    /// <summary>During an upgrade, this is already the configuration of the next level.</summary>
    ICityEntityConfig CityEntityConfig { get; }

    string ConfigId { get; }

    CityEntityType Type { get; }

    /// <summary>The top corner of the footprint.</summary>
    GridPosition Position { get; }

    GridPosition PreviousPosition { get; }

    /// <summary>The entity's position as known to the server. Null for a new entity.</summary>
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

    /// <summary>The resources from the production queue that the player can collect now.</summary>
    ResourceCollection QueueCollectableResources { get; }

    int CurrentWorkingWorkers { get; }

    int AdjacencyCount { get; }

    bool IsConnected { get; }

    /// <summary>Whether the server still has to confirm the entity. Until then, the entity has no id.</summary>
    bool IsNewEntity { get; }

    /// <summary>Set while a request about the entity is under way. The next record from the server clears it.</summary>
    bool IsInteractionDisabled { get; set; }

    /// <summary>The number of unanswered move requests. Above 0, records from the server do not move the entity.</summary>
    int PendingMoveRequestCount { get; set; }

    /// <summary>
    /// The position to which a dragged entity returns if the player cancels the drag. Null if the entity is not dragged.
    /// </summary>
    GridPosition? TakenFrom { get; set; }

    bool IsInHand { get; }

    /// <summary>Whether a preview stands on the map in place of the entity. Updates of the entity are then not shown.</summary>
    bool HasStandIn { get; set; }

    /// <summary>
    /// Whether this is a construction site for a building from the inventory. If the construction is cancelled, the building
    /// returns to the inventory.
    /// </summary>
    bool IsUnpacked { get; }

    /// <summary>
    /// Whether a sale would cancel the construction of a new building. False during the last seconds, because the server may have
    /// finished the building already.
    /// </summary>
    bool CanBeCalledOff { get; }

    /// <summary>The level that is in use. During construction or an upgrade, it is one below the configuration's level.</summary>
    int ActiveLevel();

    bool IsStreet();

    /// <summary>Whether the entity is a plot of land for sale.</summary>
    bool IsExpansion();

    bool IsSelectable();

    bool IsInConstructionOrUpgrading();

    /// <summary>Whether a production is running and nothing can be collected yet.</summary>
    bool IsProducing();

    bool IsAutoProducer();

    bool IsQueuedProducer();

    bool IsUnconnectedAndNotPaused();

    bool IsPositionInEntityArea(GridPosition position);

    GridPosition GetCenterPosition();

    /// <summary>Returns <see cref="LastServerPosition"/>, or the current position of a new entity.</summary>
    GridPosition GetOriginalPosition();

    bool IsEntityMoved();

    bool CanCollect();

    /// <summary>Empty while nothing can be collected.</summary>
    List<Resource> CollectibleResources();

    Resource? GetRevenueResource();

    /// <summary>Returns the resources of the current product. Null if there are none.</summary>
    List<Resource>? GetRevenueResources();

    /// <summary>The progress of the construction or production, from 0 to 1. Returns 1 in any other state.</summary>
    float GetProgressStatus();

    int GetElapsedProductionTime();

    int GetRemainingTimeUntilStateTransition();

    /// <summary>While the entity is not connected to a street, this time does not decrease.</summary>
    float GetRemainingConstructionTimeInSeconds();

    /// <summary>
    /// When the current state ends, in seconds of <see cref="GameClock.TimeSinceStart"/>. For an automatic production, when it
    /// can first be collected.
    /// </summary>
    float GetNextTransitionTime();

    /// <summary>The seconds until an automatic production can be collected, negative afterwards. 0 for other entities.</summary>
    int GetSecondsUntilMinProductionTimeReached();

    bool IsMinimumProductionTimeReached();

    bool HasValidEarlyCollect();

    /// <summary>The fraction of the production time after which the product can be collected.</summary>
    float GetEarlyCollectPercentage();

    void UpdateCityEntity(ICityEntityConfig config, CityMapEntityVO vo);

    void UpdatePosition(GridPosition position);

    /// <summary>Moves the entity back to an earlier position, without interrupting the player's drag.</summary>
    void Restore(GridPosition position);

    void SetCurrentPositionAsLastServerPosition();

    /// <summary>Ends the current state if its end time has passed. Returns whether the state has changed.</summary>
    bool DoNextStateTransition();

    /// <summary>Starts a production. Does nothing if the entity is not idle.</summary>
    void SwitchToProductionState(int productOption);

    void FakeUpgradeEntity(ICityEntityConfig config, bool fakeConstructionState);

    void FakeIdleState();

    void FakeAddToQueueProduction(IEntityProduct slotProduct, IProductionQueueSlot slot);
}
