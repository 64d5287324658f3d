using Tessary.Client.Game.Events;
using Tessary.Client.Game.Model.Army;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Model.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Infos;

public sealed class ChallengeEventRewardInfoFactory(
    RewardPictures pictures, IResourceConfigurationModel resourceConfigs, IResourceModelDataProvider resources,
    IArmyModelGetters army, ITechTreeModelDataProvider techTree, IRewardSelectionKitDataProvider kits,
    IRewardTooltipConfigFactory tooltips)
    : BasicRewardInfoFactory(pictures, resourceConfigs, resources, army, techTree, kits, tooltips), IChallengeEventRewardInfoFactory
{
    protected override BasicRewardInfo GetResourceInfo(Resource resource) => new()
    {
        Icon = Pictures.Resources.GetSpriteForResource(resource.Type),
        LowerText = Resources.GetResourceNameForResourceType(resource.Type),
        Amount = resource.Value,
    };
}
