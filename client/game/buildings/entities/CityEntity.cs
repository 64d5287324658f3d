/*
 * Holds an entity's identity, configuration and place on the grid, while the other part of the
 * class handles its state. UpdateCityEntity is the path for server records: it replaces the
 * configuration, takes over id and position, and finally applies the state. Position is where the
 * entity is now and LastServerPosition is where the server has it; the two can differ during a
 * drag or an unanswered move.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Buildings.Entities;

/// <inheritdoc cref="ICityEntity"/>
public partial class CityEntity : ICityEntity
{
    public const int UNDEFINED_ID = -1;

    private int id = UNDEFINED_ID;

    /// <summary>Creates an entity from a record of the server.</summary>
    public CityEntity(ICityEntityConfig config, CityMapEntityVO vo)
    {
        CityEntityConfig = config;
        UpdateCityEntity(config, vo);
        // ApplyState has just stored the initial IDLE here, but a newly created entity had no
        // earlier state.
        PreviousState = null;
    }

    /// <summary>Creates an entity that the server does not know yet. By default, the entity is under construction.</summary>
    public CityEntity(ICityEntityConfig config, GridPosition position, CityEntityState? state = null)
    {
        CityEntityConfig = config;
        Position = position;
        IsNewEntity = true;
        State = state ?? CityEntityState.CONSTRUCTION;
        // End time and workers are set for any state passed in. FakeCityEntity, which passes IDLE,
        // overwrites both afterwards.
        NextStateTransitionTime = GameClock.TimeSinceStart + config.ConstructionTime;
        CurrentWorkingWorkers = config.Requirements.Workers;
    }

    public virtual int Id => id;

    public ICityEntityConfig CityEntityConfig { get; private set; }

    public string ConfigId => CityEntityConfig.Id;

    public CityEntityType Type => CityEntityConfig.Type;

    public GridPosition Position { get; private set; }

    public GridPosition PreviousPosition { get; private set; }

    public GridPosition? LastServerPosition { get; set; }

    public int Width => CityEntityConfig.Width;

    public int Length => CityEntityConfig.Length;

    public GridRect GridRect => new(Position, Width, Length);

    public int AdjacencyCount { get; private set; }

    public bool IsNewEntity { get; private set; }

    public bool IsInteractionDisabled { get; set; }

    public int PendingMoveRequestCount { get; set; }

    public GridPosition? TakenFrom { get; set; }

    public bool IsUnpacked { get; private set; }

    public bool IsInHand => TakenFrom is not null;

    public bool HasStandIn { get; set; }

    public int ActiveLevel() => CityEntityConfig.Level - (IsInConstructionOrUpgrading() ? 1 : 0);

    public bool IsStreet() => Type == CityEntityType.STREET;

    /// <summary>
    /// The id is checked too, so an expansion that has received one from the server no longer
    /// counts as a plot for sale.
    /// </summary>
    public bool IsExpansion() => Id == UNDEFINED_ID && CityEntityConfig is ExpansionConfig;

    public bool IsSelectable() => !IsStreet() && !IsExpansion() && !IsInteractionDisabled;

    public bool IsPositionInEntityArea(GridPosition position) => GridRect.Contains(position);

    /// <summary>
    /// Integer division: a footprint of 4 by 3 gives an offset of 3 and 2 from the top corner.
    /// </summary>
    public GridPosition GetCenterPosition() => Position + new GridPosition(Width / 2 + 1, Length / 2 + 1);

    public GridPosition GetOriginalPosition() => LastServerPosition ?? Position;

    /// <summary>
    /// A pending request counts as a move even if both positions agree, as they do after
    /// SetCurrentPositionAsLastServerPosition.
    /// </summary>
    public bool IsEntityMoved() => !GetOriginalPosition().IsEqualTo(Position.X, Position.Y) || PendingMoveRequestCount > 0;

    public void UpdatePosition(GridPosition position)
    {
        PreviousPosition = Position;
        Position = position;
    }

    public void Restore(GridPosition position)
    {
        // While the entity is in hand, only the place it would return to changes, so it does not
        // jump away from the player.
        if (IsInHand)
            TakenFrom = position;
        else
            UpdatePosition(position);
    }

    public void SetCurrentPositionAsLastServerPosition() => LastServerPosition = Position;

    public void UpdateCityEntity(ICityEntityConfig config, CityMapEntityVO vo)
    {
        // Must come before ApplyState, which reads workers, production boost and type from the
        // configuration.
        CityEntityConfig = config;
        id = vo.id;
        AdjacencyCount = vo.connectionCount;
        IsUnpacked = vo.unpacked;
        IsInteractionDisabled = IsNewEntity = false;
        LastServerPosition = new GridPosition(vo.x, vo.y);
        // With a move still unanswered, the record may hold the old position. It is remembered as
        // the server's, but the entity stays where the player put it.
        if (PendingMoveRequestCount == 0)
            Restore(LastServerPosition.Value);
        ApplyState(vo.state);
    }

    public void FakeUpgradeEntity(ICityEntityConfig config, bool fakeConstructionState)
    {
        CityEntityConfig = config;
        // Going from level 3 to 4 with this state, ActiveLevel still returns 3, as the
        // configuration is one ahead. Without it, an idle entity is at level 4 at once.
        if (fakeConstructionState)
            ApplyState(new UpgradingVO { next_state_transition_in = config.ConstructionTime });
    }

    public override string ToString() => $"CityEntity({Id}) - Config: {ConfigId} - Level: {ActiveLevel()}";
}
