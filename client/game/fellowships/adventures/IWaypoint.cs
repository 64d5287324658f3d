using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Fellowships.Adventures;

public enum WaypointState
{
    LOCKED,
    UNLOCKED,
    COMPLETED,
}

/// <summary>A place on the adventure's map with up to three chests, which the fellowship's members fill together.</summary>
public interface IWaypoint
{
    /// <summary>Also the name of the waypoint's marker on the map.</summary>
    string Id { get; }

    IReadOnlyList<ChestConfig> Chests { get; }

    WaypointState State { get; }

    int RankingPoints { get; }
}

public sealed record Waypoint(string Id, IReadOnlyList<ChestConfig> Chests, WaypointState State, int RankingPoints) : IWaypoint;
