using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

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
