/*
 * Sorts waypoints by type name: both switch types share one checkmark name, and flags have none.
 */
namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed record FellowshipAdventureWaypointType(string Name)
{
    public bool IsSwitch() => Name is "switch_hexagon" or "switch_circle";

    public string? GetCheckmarkName() => IsSwitch() ? "switch" : Name == "flag" ? null : Name;
}
