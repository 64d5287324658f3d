namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IWaypoint
{
    WaypointState State { get; }
}
