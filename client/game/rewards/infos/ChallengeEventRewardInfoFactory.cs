using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Shows the name of a resource below its icon, instead of the amount.</summary>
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
