/*
 * Holds the adventure's current data in memory: overview, selected path, waypoints and
 * contributors. Writers go through the setter interface, and each setter replaces its values
 * completely before it fires its signal, so listeners that read the model see the new state.
 * Everything stays null or empty until the first setter call and again after Invalidate.
 */
namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureSetter
{
    /// <summary>Stores both values, and then fires <see cref="FellowshipAdventureOverviewUpdatedSignal"/>.</summary>
    void SetOverview(FellowshipAdventureOverview overview, string? selectedPath);

    void SetWaypoints(IEnumerable<IWaypoint> waypoints);

    void SetContributors(IReadOnlyList<string>? contributors, IReadOnlyList<string>? nonContributors);
}

public sealed class FellowshipAdventureModel(
    WaypointsUpdatedSignal.Trigger waypointsUpdated, FellowshipAdventureOverviewUpdatedSignal.Trigger overviewUpdated,
    FellowshipContributorDataReceivedSignal.Trigger contributorsReceived) : InvalidatableModel, IFellowshipAdventureSetter
{
    /// <summary>
    /// Keyed by waypoint ID and kept in the order of arrival, which is also the order of
    /// WaypointIds.
    /// </summary>
    private readonly OrderedDictionary<string, IWaypoint> waypoints = [];

    public FellowshipAdventureOverview? Overview { get; private set; }

    public string? SelectedPath { get; private set; }

    public IReadOnlyList<string>? Contributors { get; private set; }

    public IReadOnlyList<string>? NonContributors { get; private set; }

    public IEnumerable<string> WaypointIds => waypoints.Keys;

    public IWaypoint? GetWaypoint(string id) => waypoints.GetValueOrDefault(id);

    /// <summary>
    /// Fires none of the model's signals, so listeners are not told about the reset from here.
    /// </summary>
    public override void Invalidate()
    {
        waypoints.Clear();
        Overview = null;
        SelectedPath = null;
        Contributors = null;
        NonContributors = null;
    }

    public void SetOverview(FellowshipAdventureOverview overview, string? selectedPath)
    {
        SelectedPath = selectedPath;
        Overview = overview;
        overviewUpdated.Fire();
    }

    public void SetWaypoints(IEnumerable<IWaypoint> waypoints)
    {
        // The old entries go first, so the argument must not be a lazy query over this same
        // dictionary. If an ID occurs twice, the later waypoint replaces the earlier one.
        this.waypoints.Clear();
        foreach (var waypoint in waypoints)
            this.waypoints[waypoint.Id] = waypoint;
        waypointsUpdated.Fire();
    }

    public void SetContributors(IReadOnlyList<string>? contributors, IReadOnlyList<string>? nonContributors)
    {
        Contributors = contributors;
        NonContributors = nonContributors;
        contributorsReceived.Fire();
    }
}
