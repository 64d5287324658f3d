using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Another player's wonder that the player has helped with.</summary>
public interface IAwContribution
{
    int ContributedKPs { get; }

    /// <summary>The id of the wonder in its owner's city.</summary>
    int CityEntityId { get; }

    /// <summary>The id of the wonder's configuration.</summary>
    string AncientWonderId { get; }

    int TotalInvestedKPs { get; }

    int RequiredKPs { get; }

    IPlayer Owner { get; }

    IAwContributionReward? Reward { get; }
}

/// <summary>The reward for the player's rank among the wonder's contributors.</summary>
public interface IAwContributionReward
{
    string Icon { get; }

    IReadOnlyList<IReward> Rewards { get; }
}

public sealed class AwContribution(AncientWonderContributionVO vo, IRewardVOConverter rewardConverter) : IAwContribution
{
    public int ContributedKPs => vo.contributedKPs;

    public int CityEntityId => vo.cityEntityId;

    public string AncientWonderId => vo.ancientWonderId;

    public int TotalInvestedKPs => vo.totalInvestedKPs;

    public int RequiredKPs => vo.requiredKPs;

    public IPlayer Owner { get; } =
        new Player(vo.owner, vo.owner.guild_info is { } fellowship ? new GuildInfo(fellowship) : null);

    public IAwContributionReward? Reward { get; } = vo.reward is { } reward
        ? new AwContributionReward(reward.icon ?? "", rewardConverter.ConvertRewards(reward.rewards))
        : null;
}

public sealed record AwContributionReward(string Icon, IReadOnlyList<IReward> Rewards) : IAwContributionReward;
