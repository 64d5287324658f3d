using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>What one player gave to a wonder's research, the player's rank among all contributors, and the reward.</summary>
public interface IResearchContribution
{
    IBasePlayer Player { get; }

    int Rank { get; }

    int KnowledgePoints { get; }

    bool IsOwner { get; }

    /// <summary>Null for a rank without a reward.</summary>
    IReadOnlyList<IReward>? Rewards { get; }

    /// <summary>The name of the picture of a chest, which stands for the reward. Empty if there is no reward.</summary>
    string RewardIcon { get; }
}

public sealed class ResearchContribution(ResearchContributionVO vo, IRewardVOConverter rewardConverter) : IResearchContribution
{
    private const int OwnerRank = -1;

    public IBasePlayer Player { get; } = new BasePlayer(vo.player ?? new PlayerVO());

    public int Rank => vo.rank;

    public int KnowledgePoints => vo.knowledgePoints;

    public bool IsOwner => vo.rank == OwnerRank;

    public IReadOnlyList<IReward>? Rewards { get; } =
        vo.reward?.rewards is { } rewards ? rewardConverter.ConvertRewards(rewards) : null;

    public string RewardIcon => vo.reward?.icon ?? "";
}
