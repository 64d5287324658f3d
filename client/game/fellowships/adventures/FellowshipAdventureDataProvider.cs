using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureDataProvider
{
    /// <summary>The number of the current stage. The first stage is 1.</summary>
    int Difficulty { get; }

    IReadOnlyList<IReadOnlyList<IReward>> StageRewards { get; }

    FellowshipAdventureState State { get; }

    int GuildRank { get; }

    bool IsEndlessMode { get; }

    IWaypoint? GetWaypoint(string id);

    bool IsActive();

    /// <summary>Whether the player has quests of a fellowship adventure.</summary>
    bool AreFellowshipAdventureQuestsRunning();

    /// <summary>The resource that each chest of the waypoint requires. Null for a chest without known costs.</summary>
    IReadOnlyList<ResourceType?> GetWaypointResourceTypes(IWaypoint waypoint);

    /// <summary>
    /// Returns how much each member has paid into the waypoint's chests. Works only for the waypoint that the player opened last.
    /// </summary>
    IReadOnlyList<WaypointContributor>? GetWaypointContributors(IWaypoint waypoint);

    List<string> GetWaypointIds();

    /// <summary>The names of the members who have helped in the current stage. Null until the server has sent them.</summary>
    IReadOnlyList<string>? GetContributors();

    IReadOnlyList<string>? GetNonContributors();

    List<IQuest> GetFellowshipAdventureQuests();

    bool IsFellowshipAdventureQuest(IQuest quest);

    /// <summary>The waypoints of the path that the fellowship's leaders recommend.</summary>
    IReadOnlyList<string> GetSelectedPath();

    string? GetSelectedPathId();
}

public sealed class FellowshipAdventureDataProvider(
    FellowshipAdventureModel model, ISeasonalEventsModelDataProvider events, IChestsDataProvider chests,
    IQuestModelDataProvider quests, IFellowshipAdventureWaypointDataProvider waypointConfigs) : IFellowshipAdventureDataProvider
{
    public int Difficulty => model.Overview?.Difficulty ?? 1;

    public IReadOnlyList<IReadOnlyList<IReward>> StageRewards => model.Overview?.StageRewards ?? [];

    public FellowshipAdventureState State => model.Overview?.State ?? FellowshipAdventureState.RUNNING;

    public int GuildRank => model.Overview?.GuildEventRank ?? 0;

    public bool IsEndlessMode => Difficulty >= FellowshipAdventureConstants.ENDLESS_PIT_DIFFICULTY;

    public IWaypoint? GetWaypoint(string id) => model.GetWaypoint(id);

    public bool IsActive() => events.IsSeasonalEventActiveByType(SeasonalEventType.FELLOWSHIP_ADVENTURE);

    public bool AreFellowshipAdventureQuestsRunning() => quests.GetQuests().Exists(IsFellowshipAdventureQuest);

    public IReadOnlyList<ResourceType?> GetWaypointResourceTypes(IWaypoint waypoint) => [.. waypoint.Chests.Select(ResourceOf)];

    public IReadOnlyList<WaypointContributor>? GetWaypointContributors(IWaypoint waypoint)
    {
        const int Most = FellowshipAdventureConstants.MAX_CHESTS_PER_WAYPOINT;
        if (waypoint.Chests.Count > Most)
            ErrorTracking.RecordException("TooManyContributions", $"Contributions are exceeding the limit of {Most}");
        return chests.ChestPayInPlayerContributions is { Count: > 0 } contributions
            ? [.. contributions.Select(each => new WaypointContributor(each.Player, AmountsOf(each)))]
            : null;

        int[] AmountsOf(ChestPayInPlayerContribution contribution)
        {
            var amounts = new int[Most];
            for (var i = 0; i < waypoint.Chests.Count && waypoint.Chests.Count <= Most; i++)
                amounts[i] = contribution.Contributions.GetValueOrDefault(waypoint.Chests[i].Id);
            return amounts;
        }
    }

    public List<string> GetWaypointIds() => [.. model.WaypointIds];

    public IReadOnlyList<string>? GetContributors() => model.Contributors;

    public IReadOnlyList<string>? GetNonContributors() => model.NonContributors;

    public List<IQuest> GetFellowshipAdventureQuests() => quests.GetQuests().FindAll(IsFellowshipAdventureQuest);

    public bool IsFellowshipAdventureQuest(IQuest quest) => quest.IsRepeatable;

    public IReadOnlyList<string> GetSelectedPath() => waypointConfigs.GetWaypointsForPathId(model.SelectedPath);

    public string? GetSelectedPathId() => model.SelectedPath;

    private ResourceType? ResourceOf(ChestConfig chest)
    {
        if (chests.GetChestCost(chest.Id)?.Costs.FirstOrDefault() is { } cost)
            return cost.Type;
        ErrorTracking.RecordException(
            "WaypointIncludedUnknownChestCosts",
            $"Chest with Id {chest.Id} is unknown to the client. No costs were found in static data");
        return null;
    }
}
