using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

public sealed class ResearchContribution(ResearchContributionVO vo, IRewardVOConverter rewardConverter) : IResearchContribution
{
    private const int OWNER_RANK = -1;

    public IBasePlayer Player { get; } = new BasePlayer(vo.player ?? new PlayerVO());

    public int Rank => vo.rank;

    public int KnowledgePoints => vo.knowledgePoints;

    public bool IsOwner => vo.rank == OWNER_RANK;

    public IReadOnlyList<IReward>? Rewards { get; } =
        vo.reward?.rewards is { } rewards ? rewardConverter.ConvertRewards(rewards) : null;

    public string RewardIcon => vo.reward?.icon ?? "";
}
