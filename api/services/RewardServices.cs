#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// ChestsService: the chests of timed events.
public sealed record RequestChestsServiceGetEventChestRotation(int seasonalEventId)
    : ServerRequest<ResponseChestsServiceGetEventChestRotation>;
public sealed class ResponseChestsServiceGetEventChestRotation : ServerResponse<List<ChestRotationVO>>;
public sealed record RequestChestsServiceOpenChest(string chestId) : ServerRequest<ResponseChestsServiceOpenChest>;
public sealed class ResponseChestsServiceOpenChest : ServerResponse<List<RewardVO>>;
public sealed record RequestChestsServiceOpenChestAndCollect(string chestId, int seasonalEventId)
    : ServerRequest<ResponseChestsServiceOpenChestAndCollect>;
public sealed class ResponseChestsServiceOpenChestAndCollect : ServerResponse<ChestRewardGroupVO>;
public sealed record RequestChestsServicePayIn(string chestId, int amountToPayIn) : ServerRequest<ResponseChestsServicePayIn>;
public sealed class ResponseChestsServicePayIn : ServerResponse<List<RewardVO>>;
public sealed record RequestChestsServicePayInWithPremium(string chestId, int amountToPayIn, int premiumCosts)
    : ServerRequest<ResponseChestsServicePayInWithPremium>;
public sealed class ResponseChestsServicePayInWithPremium : ServerResponse<List<RewardVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseChestsServiceUpdateChestContributions : ServerResponse<List<ChestPayInPlayerContributionVO>>;
public sealed class ResponseChestsServiceUpdateChestPayInProgress : ServerResponse<List<ChestPayInProgressVO>>;
public sealed class ResponseChestsServiceUpdateUnavailableChests : ServerResponse<List<string>>;

// EpisodicRewardsService: the exclusive reward of the day during an event.
public sealed record RequestEpisodicRewardsServiceGetRewards : ServerRequest<ResponseEpisodicRewardsServiceGetRewards>;
public sealed class ResponseEpisodicRewardsServiceGetRewards : ServerResponse<List<RewardVO>>;

// QuestService: quests.
public sealed record RequestQuestServiceAbortQuest(int questId) : ServerRequest<VoidResponse>;
public sealed record RequestQuestServiceAdvanceQuest(int questId) : ServerRequest<ResponseQuestServiceAdvanceQuest>;
public sealed class ResponseQuestServiceAdvanceQuest : ServerResponse<List<QuestRewardVO>>;
public sealed record RequestQuestServiceGetUpdates : ServerRequest<VoidResponse>;
public sealed class ResponseQuestServiceGetUpdates : ServerResponse<List<QuestVO>>;
public sealed record RequestQuestServiceMarkSeen(int questId) : ServerRequest<VoidResponse>;

// QuestMilestoneService: rewards for finishing a certain number of quests in an event.
public sealed record RequestQuestMilestoneServiceCollectReward : ServerRequest<ResponseQuestMilestoneServiceCollectReward>;
public sealed class ResponseQuestMilestoneServiceCollectReward : ServerResponse<List<RewardVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseQuestMilestoneServiceUpdateQuestMilestone : ServerResponse<QuestMilestoneProgressVO>;

// RewardSelectionKitService: opening a selection kit. The player picks one of several rewards from the kit.
public sealed record RequestRewardSelectionKitServiceChooseOne(int inventoryItemId, int rewardIndex)
    : ServerRequest<ResponseRewardSelectionKitServiceChooseOne>;
public sealed class ResponseRewardSelectionKitServiceChooseOne : ServerResponse<List<RewardVO>>;
