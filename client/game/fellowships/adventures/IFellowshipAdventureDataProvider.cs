using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureDataProvider
{
    /// <summary>The stage, counted from 1; 1 until the server has told.</summary>
    int Difficulty { get; }

    IReadOnlyList<IReadOnlyList<IReward>> StageRewards { get; }

    FellowshipAdventureState State { get; }

    int GuildRank { get; }

    bool IsEndlessMode { get; }

    IWaypoint? GetWaypoint(string id);

    bool IsActive();

    /// <summary>Whether the player has any quest of an adventure.</summary>
    bool AreFellowshipAdventureQuestsRunning();

    /// <summary>What each of its chests takes; null, and reported, for an unknown one.</summary>
    IReadOnlyList<ResourceType?> GetWaypointResourceTypes(IWaypoint waypoint);

    /// <summary>Null until somebody has given anything.</summary>
    IReadOnlyList<WaypointContributor>? GetWaypointContributors(IWaypoint waypoint);

    List<string> GetWaypointIds();

    /// <summary>The names of those who helped in the current stage; none until the server has told.</summary>
    IReadOnlyList<string>? GetContributors();

    IReadOnlyList<string>? GetNonContributors();

    List<IQuest> GetFellowshipAdventureQuests();

    bool IsFellowshipAdventureQuest(IQuest quest);

    /// <summary>The waypoints of the path that the fellowship's leaders recommend.</summary>
    IReadOnlyList<string> GetSelectedPath();

    string? GetSelectedPathId();
}
