/*
 * Chooses the pictures for a fellowship adventure's map: waypoints, their stumps and checkmarks,
 * and selected paths. The waypoint may be null but its config may not, so an implementation must
 * manage with the config alone.
 */
using Tessary.Client.Game.Fellowships.Adventures;

namespace Tessary.Client.Core.Content.Sprites;

public interface IFellowshipAdventureSpriteResolver
{
    Sprite? GetFellowshipAdventureWaypointIcon(IWaypoint? waypoint, IWaypointConfig waypointConfig);

    /// <summary>Only switches stand on one.</summary>
    Sprite? GetFellowshipAdventureWaypointStumpIcon(IWaypoint? waypoint, IWaypointConfig waypointConfig);

    /// <summary>Flags have none.</summary>
    Sprite? GetFellowshipAdventureCheckmark(IWaypoint? waypoint, IWaypointConfig waypointConfig);

    Sprite? GetFellowshipAdventureSelectedPathIcon(string? pathId, bool isActive);
}
