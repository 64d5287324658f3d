/*
 * Tells locked, open and completed waypoints apart; LOCKED is the default value.
 */
namespace Tessary.Client.Game.Fellowships.Adventures;

public enum WaypointState
{
    LOCKED,
    UNLOCKED,
    COMPLETED,
}
