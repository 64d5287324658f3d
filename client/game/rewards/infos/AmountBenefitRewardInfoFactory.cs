using Tessary.Client.Game.Events;
using Tessary.Client.Game.Model.Army;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Model.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Infos;

public class AmountBenefitRewardInfoFactory(
    RewardPictures pictures, IResourceConfigurationModel resourceConfigs, IResourceModelDataProvider resources,
    IArmyModelGetters army, ITechTreeModelDataProvider techTree, IRewardSelectionKitDataProvider kits,
    IRewardTooltipConfigFactory tooltips, ISpellsModelDataProvider spells, ICurrencyEventDataProvider currencyEvents)
    : LargeIconRewardInfoFactory(pictures, resourceConfigs, resources, army, techTree, kits, tooltips, spells, currencyEvents), IAmountBenefitRewardInfoFactory
{
    protected override BasicRewardInfo GetResourceInfo(Resource resource) =>
        base.GetResourceInfo(resource) with { UpperText = "" };

    protected override BasicRewardInfo GetItemInfo(ReceiveItemReward reward) =>
        base.GetItemInfo(reward) with { UpperText = reward.ItemConfig.FormattedBenefit };

    protected override BasicRewardInfo GetRewardSelectionKitInfo(string id, int amount) =>
        base.GetRewardSelectionKitInfo(id, amount) with { UpperText = "" };

    protected override BasicRewardInfo GetBuildingRewardInfo(ReceiveBuildingReward reward, ICityEntityConfig config) =>
        base.GetBuildingRewardInfo(reward, config) with { UpperText = "" };
}
