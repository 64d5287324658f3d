/*
 * Stores waypoint configs by id and groups the waypoint ids by path. SetConfigs rebuilds all of it
 * from one list of positions through the manipulator interface, and views read it through the data
 * provider interface. Before SetConfigs has run, and again after Invalidate, lookups give null or
 * empty lists.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureWaypointConfigManipulator
{
    void SetConfigs(List<WaypointPositionVO> positions);
}

public interface IFellowshipAdventureWaypointDataProvider
{
    IWaypointConfig? GetConfig(string id);

    /// <summary>A new list of path ids, in the order of the waypoints. Waypoints without a path add an empty id.</summary>
    List<string> GetPathIds();

    IReadOnlyList<string> GetWaypointsForPathId(string? pathId);
}

/// <summary>The waypoints of the map, as the event's file describes them.</summary>
public sealed class FellowshipAdventureWaypointConfigModel
    : InvalidatableModel, IFellowshipAdventureWaypointConfigManipulator, IFellowshipAdventureWaypointDataProvider
{
    private readonly Dictionary<string, IWaypointConfig> configs = [];
    /// <summary>
    /// Holds each path id once, in order of first appearance. Waypoints a, b and c with the paths
    /// p1, none and p1 give "p1" and "", and waypointsByPath gets p1 with a and c.
    /// </summary>
    private readonly List<string> pathIds = [];
    private readonly Dictionary<string, List<string>> waypointsByPath = [];

    public override void Invalidate()
    {
        configs.Clear();
        pathIds.Clear();
        waypointsByPath.Clear();
    }

    public void SetConfigs(List<WaypointPositionVO> positions)
    {
        // Clearing first makes each call replace the earlier positions instead of adding to them.
        Invalidate();
        foreach (var position in positions)
        {
            var path = position.path ?? "";
            // TryAdd keeps the first config when an id is repeated, where Add would throw.
            configs.TryAdd(position.id, new WaypointConfig(
                position.id, position.theme ?? "", new FellowshipAdventureWaypointType(position.type), ThemeOf(position.theme)));
            if (!pathIds.Contains(path))
                pathIds.Add(path);
            // Waypoints without a path are not grouped, so GetWaypointsForPathId returns an empty
            // list for "".
            if (path == "")
                continue;
            if (!waypointsByPath.TryGetValue(path, out var waypoints))
                waypointsByPath[path] = waypoints = [];
            waypoints.Add(position.id);
        }
    }

    public IWaypointConfig? GetConfig(string id) => configs.GetValueOrDefault(id);

    public List<string> GetPathIds() => [.. pathIds];

    /// <summary>
    /// Returns the stored list itself, unlike GetPathIds, which copies. A list that a caller holds
    /// keeps its old ids after SetConfigs, because new lists are created then.
    /// </summary>
    public IReadOnlyList<string> GetWaypointsForPathId(string? pathId) =>
        pathId is null ? [] : waypointsByPath.GetValueOrDefault(pathId, []);

    private static FellowshipAdventureWaypointTheme ThemeOf(string? theme)
    {
        switch (theme)
        {
            case null or "": return FellowshipAdventureWaypointTheme.NONE;
            case "camp": return FellowshipAdventureWaypointTheme.CAMP;
            case "lake": return FellowshipAdventureWaypointTheme.LAKE;
            case "cloudsandbridge": return FellowshipAdventureWaypointTheme.CLOUDS_BRIDGE;
            case "mountains": return FellowshipAdventureWaypointTheme.MOUNTAINS;
            case "magicswamp": return FellowshipAdventureWaypointTheme.MAGIC_SWAMP;
            // An unknown theme is reported and treated as CAMP, not NONE, because NONE would make
            // IsFlagTypeNode true and remove the state from the marker's sprite name.
            default:
                ErrorTracking.RecordException("NotRecognizedWaypointTheme", $"Could not recognize theme: {theme}");
                return FellowshipAdventureWaypointTheme.CAMP;
        }
    }
}
