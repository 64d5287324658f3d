using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Sends the player's actions in the fellowship adventure to the server, and stores the progress.</summary>
public sealed class FellowshipAdventureController(
    IFellowshipAdventureSetter model, IChestsDataProvider chests, IChestsPayInModelSetter payIns,
    IDefaultRewardVOConverter converter,
    CityStartupProcessedSignal startupProcessed, LogoutSignal logout) : QuorController
{
    // The gates hold back the server's records until the city has started. Before that, the waypoints' chests may be unknown.
    private CityStartupGate<MultiplayerEventVO> overviewGate = null!;
    private CityStartupGate<List<WaypointVO>> waypointsGate = null!;

    public void GetOverview() => MessageBus.SendBackendMessage(new RequestMultiplayerEventServiceGetOverview());

    public void OpenWaypoint(IWaypoint waypoint, IRequestCallback callback)
    {
        payIns.ResetPayinContributors();
        MessageBus.SendBackendMessage(
            new BaseRequestCallback(callback), new RequestMultiplayerEventServiceOpenWaypoint(waypoint.Id));
    }

    public void CollectReward() => MessageBus.SendBackendMessage(new RequestMultiplayerEventServiceCollectStageReward());

    public void SelectPathForFellowship(string pathId) =>
        MessageBus.SendBackendMessage(new RequestMultiplayerEventServiceSelectPath(pathId));

    protected override void SubscribeToBus()
    {
        overviewGate = new CityStartupGate<MultiplayerEventVO>(startupProcessed, logout, ProcessOverview);
        waypointsGate = new CityStartupGate<List<WaypointVO>>(startupProcessed, logout, ProcessWaypoints);
        Subscribe<ResponseMultiplayerEventServiceUpdateOverview>(reply => Pass(overviewGate, reply.ResponseData));
        Subscribe<ResponseMultiplayerEventServiceUpdateWaypoints>(reply => Pass(waypointsGate, reply.ResponseData));
        Subscribe<ResponseMultiplayerEventServiceUpdateContributors>(
            reply => model.SetContributors(reply.ResponseData.contributors, reply.ResponseData.notContributors));
    }

    /// <summary>
    /// A player who leaves the fellowship also leaves its adventure. Removing the adventure's event closes all of its windows.
    /// </summary>
    [Inject]
    private void Listen(
        OwnGuildChangedSignal guildChanged, IOwnGuildDataProvider ownGuild, ISeasonalEventsModelDataProvider events,
        ISeasonalEventsModelSetter eventsSetter) => Subscribe(guildChanged, () =>
    {
        if (!ownGuild.IsInGuild && events.GetActiveSeasonalEventByType(SeasonalEventType.FELLOWSHIP_ADVENTURE) is { } left)
            eventsSetter.RemoveSeasonalEvent(left);
    });

    private static void Pass<T>(CityStartupGate<T> gate, T record)
    {
        gate.DropWaiting();
        gate.Pass(record);
    }

    private static FellowshipAdventureState StateOf(string? state)
    {
        if (state == "rewardCollectible")
            return FellowshipAdventureState.REWARD_COLLECTABLE;
        if (state != "running")
            ErrorTracking.RecordException("InvalidAdventureState", $"Could not convert adventure state: {state}");
        return FellowshipAdventureState.RUNNING;
    }

    private static WaypointState WaypointStateOf(string? state)
    {
        switch (state)
        {
            case "unlocked": return WaypointState.UNLOCKED;
            case "completed": return WaypointState.COMPLETED;
            case "locked": return WaypointState.LOCKED;
            default:
                ErrorTracking.RecordException("UndefinedWaypointState", $"Waypoint state '{state}' is unknown to the client.");
                return WaypointState.LOCKED;
        }
    }

    private void ProcessOverview(MultiplayerEventVO record) => model.SetOverview(
        new FellowshipAdventureOverview(
            record.difficulty,
            [.. (record.stageRewards ?? []).Select(stage => converter.ConvertRewards(stage.rewards))
                .Where(rewards => rewards.Count > 0)],
            StateOf(record.state), record.guildEventRank),
        record.selectedPath);

    private void ProcessWaypoints(List<WaypointVO> records) => model.SetWaypoints(records.ConvertAll(record => new Waypoint(
        record.id, chests.GetChests(record.chestIds ?? []), WaypointStateOf(record.state), record.rankingPoints)));
}
