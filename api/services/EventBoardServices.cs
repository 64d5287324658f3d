#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// MergeEventService: the board of an event in which the player merges equal pieces.
public sealed record RequestMergeEventServiceCompleteOrder(string chestId)
    : ServerRequest<ResponseMergeEventServiceCompleteOrder>;
public sealed class ResponseMergeEventServiceCompleteOrder : ServerResponse<List<RewardVO>>;
public sealed record RequestMergeEventServiceDiscard(int position) : ServerRequest<VoidResponse>;
public sealed record RequestMergeEventServiceDiscardOrder(string chestId) : ServerRequest<VoidResponse>;
public sealed record RequestMergeEventServiceGenerate(List<string> chestIds) : ServerRequest<VoidResponse>;
public sealed record RequestMergeEventServiceGetOrders : ServerRequest<ResponseMergeEventServiceGetOrders>;
public sealed class ResponseMergeEventServiceGetOrders : ServerResponse<List<MergeEventOrderVO>>;
public sealed record RequestMergeEventServiceGetOverview : ServerRequest<VoidResponse>;
public sealed record RequestMergeEventServiceInstantSkipOrderCooldown(int slotId) : ServerRequest<VoidResponse>;
public sealed record RequestMergeEventServiceMove(int fromPosition, int toPosition) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseMergeEventServiceInitializeBoard : ServerResponse<MergeEventVO>;
public sealed class ResponseMergeEventServiceUpdateBoard : ServerResponse<MergeEventVO>;

// TileEventService: the board of an event in which the player clears cells and finds rewards.
public sealed record RequestTileEventServiceCollectReward(int x, int y) : ServerRequest<ResponseTileEventServiceCollectReward>;
public sealed class ResponseTileEventServiceCollectReward : ServerResponse<TileEventCellRewardVO>;
public sealed record RequestTileEventServiceGetTileEvent : ServerRequest<ResponseTileEventServiceGetTileEvent>;
public sealed class ResponseTileEventServiceGetTileEvent : ServerResponse<TileEventVO>;
public sealed record RequestTileEventServiceUseTool(string toolId, int x, int y) : ServerRequest<ResponseTileEventServiceUseTool>;
public sealed class ResponseTileEventServiceUseTool : ServerResponse<SuccessVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseTileEventServiceAddColumn : ServerResponse<List<TileEventCellVO>>;
public sealed class ResponseTileEventServiceAutoCollectRewards : ServerResponse<ChestRewardGroupVO>;
public sealed class ResponseTileEventServiceUpdateCells : ServerResponse<List<TileEventCellVO>>;
public sealed class ResponseTileEventServiceUpdateRevealChargePositions : ServerResponse<List<PositionVO>>;

// ShuffleEventService: the board of an event in which the player opens packages and shuffles them.
public sealed record RequestShuffleEventServiceGetOverview : ServerRequest<ResponseShuffleEventServiceGetOverview>;
public sealed class ResponseShuffleEventServiceGetOverview : ServerResponse<ShuffleEventVO>;
public sealed record RequestShuffleEventServiceOpenPackage(int positionId)
    : ServerRequest<ResponseShuffleEventServiceOpenPackage>;
public sealed class ResponseShuffleEventServiceOpenPackage : ServerResponse<ChestRewardGroupVO>;
public sealed record RequestShuffleEventServiceShuffle : ServerRequest<ResponseShuffleEventServiceShuffle>;
public sealed class ResponseShuffleEventServiceShuffle : ServerResponse<ShuffleEventVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseShuffleEventServiceUpdateShuffleEvent : ServerResponse<ShuffleEventVO>;

// ChallengeEventService: the rewards that the player earns in a challenge.
public sealed class ResponseChallengeEventServiceGetMilestoneRewards : ServerResponse<List<RewardVO>>;
