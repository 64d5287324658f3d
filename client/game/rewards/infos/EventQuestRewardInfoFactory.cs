using Tessary.Client.Game.Events;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Describes rewards of quests. The amounts include the extra event currency from an active effect.</summary>
public interface IEventQuestRewardInfoFactory : IBasicRewardInfoFactory;

public sealed class EventQuestRewardInfoFactory(RewardSources sources, IEventQuestRewardDataProvider eventRewards)
    : BasicRewardInfoFactory(sources), IEventQuestRewardInfoFactory
{
    protected override BasicRewardInfo GetResourceInfo(Resource resource)
    {
        var info = base.GetResourceInfo(resource);
        return eventRewards.IsBonusActive()
            ? info with { Amount = resource.Value + eventRewards.GetBonusResources(resource).Sum(bonus => bonus.Value) }
            : info;
    }
}
