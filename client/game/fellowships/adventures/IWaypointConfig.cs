namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed record FellowshipAdventureWaypointType(string Name)
{
    public bool IsSwitch() => Name is "switch_hexagon" or "switch_circle";

    public string? GetCheckmarkName() => IsSwitch() ? "switch" : Name == "flag" ? null : Name;
}

public enum FellowshipAdventureWaypointTheme
{
    NONE,
    CAMP,
    LAKE,
    CLOUDS_BRIDGE,
    MOUNTAINS,
    MAGIC_SWAMP,
}

/// <summary>How a waypoint looks.</summary>
public interface IWaypointConfig
{
    string Id { get; }

    /// <summary>The prefix of the names of the background pictures in the waypoint's window.</summary>
    string WaypointBackgroundAssetId { get; }

    FellowshipAdventureWaypointType Type { get; }

    FellowshipAdventureWaypointTheme Theme { get; }

    /// <summary>
    /// Whether the waypoint's marker looks the same in every state. True for flags and for waypoints without a theme.
    /// </summary>
    bool IsFlagTypeNode();
}

public sealed record WaypointConfig(
    string Id, string WaypointBackgroundAssetId, FellowshipAdventureWaypointType Type, FellowshipAdventureWaypointTheme Theme)
    : IWaypointConfig
{
    public bool IsFlagTypeNode() => Theme == FellowshipAdventureWaypointTheme.NONE || Type.Name == "flag";
}
