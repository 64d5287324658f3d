using Tessary.Client.Game.Events;
using Tessary.Client.Game.Model.Army;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Model.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Infos;

public sealed class EventQuestRewardInfoFactory(
    RewardPictures pictures, IResourceConfigurationModel resourceConfigs, IResourceModelDataProvider resources,
    IArmyModelGetters army, ITechTreeModelDataProvider techTree, IRewardSelectionKitDataProvider kits,
    IRewardTooltipConfigFactory tooltips, IEventQuestRewardDataProvider eventRewards)
    : BasicRewardInfoFactory(pictures, resourceConfigs, resources, army, techTree, kits, tooltips), IEventQuestRewardInfoFactory
{
    protected override BasicRewardInfo GetResourceInfo(Resource resource)
    {
        var info = base.GetResourceInfo(resource);
        return eventRewards.IsBonusActive()
            ? info with { Amount = resource.Value + eventRewards.GetBonusResources(resource).Sum(bonus => bonus.Value) }
            : info;
    }
}
