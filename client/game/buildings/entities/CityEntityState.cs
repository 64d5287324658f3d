/*
 * Defines the fixed set of entity states and maps server records to them. The private constructor
 * keeps other instances from being created, so states can be compared by reference with ==. The
 * two flags let callers ask about groups of states instead of listing them.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>What an entity is doing.</summary>
public sealed class CityEntityState
{
    public static readonly CityEntityState IDLE = new("Idle");
    public static readonly CityEntityState CONSTRUCTION = new("Construction") { HasWorkingWorkers = true };
    public static readonly CityEntityState UPGRADING = new("Upgrading") { HasWorkingWorkers = true };
    public static readonly CityEntityState PRODUCING = new("Producing") { HasProduction = true };
    public static readonly CityEntityState PRODUCTION_FINISHED = new("Production_finished") { HasProduction = true };

    /// <summary>The server never sends this state. The client determines it.</summary>
    public static readonly CityEntityState PRODUCING_COLLECTABLE =
        new("Producing_And_Is_Already_Collectable") { HasProduction = true };

    private CityEntityState(string name) => Name = name;

    public string Name { get; }

    public bool HasWorkingWorkers { get; private init; }

    /// <summary>Whether a production is running or waits to be collected.</summary>
    public bool HasProduction { get; private init; }

    /// <summary>
    /// An unconnected record yields the state it has paused, so a paused upgrade gives UPGRADING;
    /// the connection itself is tracked by CityEntity. Null and record types without a case become
    /// IDLE.
    /// </summary>
    public static CityEntityState GetStateForVO(AbstractStateVO? vo) => vo switch
    {
        UnconnectedVO unconnected => GetStateForVO(unconnected.paused_state),
        ConstructionVO => CONSTRUCTION,
        UpgradingVO => UPGRADING,
        ProducingVO => PRODUCING,
        ProductionFinishedVO => PRODUCTION_FINISHED,
        _ => IDLE,
    };

    public override string ToString() => Name;
}
