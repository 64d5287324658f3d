#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// SeasonalEventsService: the seasonal events.
public sealed record RequestSeasonalEventsServiceConfirmEventEnded(int seasonalEventId) : ServerRequest<VoidResponse>;
public sealed record RequestSeasonalEventsServiceConfirmEventStarted(int seasonalEventId) : ServerRequest<VoidResponse>;
public sealed record RequestSeasonalEventsServiceGetSeasonalEvent(int seasonalEventId)
    : ServerRequest<ResponseSeasonalEventsServiceGetSeasonalEvent>;
public sealed class ResponseSeasonalEventsServiceGetSeasonalEvent : ServerResponse<AbstractSeasonalEventVO>;
public sealed record RequestSeasonalEventsServiceRequestEventsUpdate : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseSeasonalEventsServiceGetEvents : ServerResponse<List<AbstractSeasonalEventVO>>;

// MultiplayerEventService: the fellowship adventure, played by the members of a fellowship together.
public sealed record RequestMultiplayerEventServiceCollectStageReward : ServerRequest<VoidResponse>;
public sealed record RequestMultiplayerEventServiceGetOverview : ServerRequest<VoidResponse>;
public sealed record RequestMultiplayerEventServiceOpenWaypoint(string waypointId) : ServerRequest<VoidResponse>;
public sealed record RequestMultiplayerEventServiceSelectPath(string path) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseMultiplayerEventServiceGetMultiplayerEventReward : ServerResponse<List<RewardVO>>;
public sealed class ResponseMultiplayerEventServiceUnlockStageReward : ServerResponse<SuccessVO>;
public sealed class ResponseMultiplayerEventServiceUpdateContributors : ServerResponse<MultiplayerEventContributionVO>;
public sealed class ResponseMultiplayerEventServiceUpdateOverview : ServerResponse<MultiplayerEventVO>;
public sealed class ResponseMultiplayerEventServiceUpdateWaypoints : ServerResponse<List<WaypointVO>>;

// EventLeagueService: the leagues into which an event ranks its players.
public sealed record RequestEventLeagueServiceGetEventLeagueProgress : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseEventLeagueServiceSendEventLeagueEndReward : ServerResponse<EventLeagueEndRewardVO>;
public sealed class ResponseEventLeagueServiceUpdateEventLeagueProgress : ServerResponse<EventLeagueProgressVO>;

// RoyalPassService: the prizes of an event. Royal prizes are only for players who have bought the royal pass.
public sealed record RequestRoyalPassServiceClaimAllRewards : ServerRequest<ResponseRoyalPassServiceClaimAllRewards>;
public sealed class ResponseRoyalPassServiceClaimAllRewards : ServerResponse<List<RewardVO>>;
public sealed record RequestRoyalPassServiceClaimNextGrandPrize : ServerRequest<ResponseRoyalPassServiceClaimNextGrandPrize>;
public sealed class ResponseRoyalPassServiceClaimNextGrandPrize : ServerResponse<List<RewardVO>>;
public sealed record RequestRoyalPassServiceClaimNextRoyalPrize : ServerRequest<ResponseRoyalPassServiceClaimNextRoyalPrize>;
public sealed class ResponseRoyalPassServiceClaimNextRoyalPrize : ServerResponse<List<RewardVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseRoyalPassServiceSendRoyalPassEndRewards : ServerResponse<List<RewardVO>>;

// SeasonPassService: the season pass with its levels and quests.
public sealed record RequestSeasonPassServiceBuyMissingLevelXp : ServerRequest<VoidResponse>;
public sealed record RequestSeasonPassServiceClaimReward(int level, int rewardIndex = 0)
    : ServerRequest<ResponseSeasonPassServiceClaimReward>;
public sealed class ResponseSeasonPassServiceClaimReward : ServerResponse<List<RewardVO>>;
public sealed record RequestSeasonPassServiceRerollQuest(int questId) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseSeasonPassServiceGetSeasonPassEndReward : ServerResponse<List<RewardVO>>;
public sealed class ResponseSeasonPassServiceGetSeasonPassReward : ServerResponse<List<RewardVO>>;
