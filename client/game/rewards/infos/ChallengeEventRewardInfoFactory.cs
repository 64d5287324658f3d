using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Resources with their names.</summary>
public interface IChallengeEventRewardInfoFactory : IBasicRewardInfoFactory;

public sealed class ChallengeEventRewardInfoFactory(RewardSources sources)
    : BasicRewardInfoFactory(sources), IChallengeEventRewardInfoFactory
{
    protected override BasicRewardInfo GetResourceInfo(Resource resource) => new()
    {
        Icon = Pictures.Resources.GetSpriteForResource(resource.Type),
        LowerText = Resources.GetResourceNameForResourceType(resource.Type),
        Amount = resource.Value,
    };
}
